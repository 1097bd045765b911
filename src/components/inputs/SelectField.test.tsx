/*
 * Drives `SelectField` as a user would: press the placeholder, type in the search box, choose a
 * radio. Timers are faked, so `settle` has to follow each step that takes time before the result
 * is looked at.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SelectField } from './SelectField';

// The first drawing loads much of the toolkit, which takes long on a busy machine.
jest.setTimeout(30_000);
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
/**
 * The async variant also lets promises resolve between timers. 500 ms is longer than the 400 ms
 * that `useListSearch` waits by default.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(500));

const options = (count: number) =>
  Array.from({ length: count }, (_, place) => ({ name: `Cidade ${place + 1}`, value: place + 1 }));

test('options without names are found and marked by what they show', async () => {
  const list = ['AC', 'AL', 'AM', 'AP', 'BA', 'CE', 'DF', 'ES', 'GO', 'MA', 'MG'].map(value => ({ value }));
  render(<SelectField list={list} onSelect={jest.fn()} placeholder="Estado" />);
  fireEvent.press(screen.getByText('Estado'));
  await settle();
  // Neither a choice nor any option's `name` is given here; comparing the two would find undefined
  // equal to undefined and mark every option.
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  fireEvent.changeText(screen.getByPlaceholderText('Pesquisar...'), 'MG');
  await settle();
  expect(screen.getAllByRole('radio')[0]).toHaveTextContent('MG');
});

test('a long list can be searched, and a short list that replaces it shows all its options', async () => {
  const onSelect = jest.fn();
  const field = (count: number) => (
    <SelectField list={options(count)} onSelect={onSelect} placeholder="Selecione sua cidade" />
  );
  // 11 options bring a search box and the 10 below don't, so the two drawings lie on either side
  // of that limit.
  render(field(11));
  fireEvent.press(screen.getByText('Selecione sua cidade'));
  await settle();
  fireEvent.changeText(screen.getByPlaceholderText('Pesquisar...'), 'Cidade 11');
  await settle();
  fireEvent.press(screen.getAllByRole('radio')[0]);
  expect(onSelect).toHaveBeenCalledWith({ name: 'Cidade 11', value: 11 });
  await settle();
  expect(screen.queryByRole('radio')).toBeNull();

  // "Cidade 11" was typed before the list shrank. It must not go on filtering, since the short
  // list has no box in which to clear it.
  screen.rerender(field(10));
  fireEvent.press(screen.getByText('Selecione sua cidade'));
  await settle();
  expect(screen.queryByPlaceholderText('Pesquisar...')).toBeNull();
  expect(screen.getAllByRole('radio')).toHaveLength(10);
});

/*
 * Checks how a lazily loaded component behaves when its code fails to load, and when the code
 * arrives at an awkward moment.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Activity, Component, type ReactNode } from 'react';
import { Text } from 'react-native';
import { lazily } from './lazily';

/**
 * Shows the message of an error thrown below it. The message stays in its state, so only a newly
 * mounted boundary draws its children again.
 */
class Boundary extends Component<{ children: ReactNode }> {
  state = { message: '' };
  static getDerivedStateFromError = ({ message }: Error) => ({ message });
  render = () => (this.state.message ? <Text>{this.state.message}</Text> : this.props.children);
}

const Page = () => <Text>Página</Text>;
const Waiting = () => <Text>Carregando</Text>;

test('code that fails to load twice gives the error to the boundary; opening the page again fetches it again', async () => {
  const fetchCode = jest.fn(async () => Page);
  // Two failures are queued and the first must not reach the screen; the third call succeeds with
  // `Page`.
  fetchCode.mockRejectedValueOnce(new Error('Sem rede')).mockRejectedValueOnce(new Error('Sem rede ainda'));
  const Lazy = lazily(fetchCode, Waiting);
  // React logs every error that a boundary catches.
  jest.spyOn(console, 'error').mockReturnValueOnce();

  const first = render(<Lazy />, { wrapper: Boundary });
  expect(screen.getByText('Carregando')).toBeTruthy();
  // The longer timeout, instead of the library's usual second, leaves time for the second attempt.
  expect(await screen.findByText('Sem rede ainda', {}, { timeout: 3000 })).toBeTruthy();
  first.unmount();

  render(<Lazy />, { wrapper: Boundary });
  expect(await screen.findByText('Página')).toBeTruthy();
});

test('code that arrives after the first drawing, but before its effects run, is shown', async () => {
  const Lazy = lazily(async () => Page, Waiting);
  const child = <Lazy />;
  // A hidden `Activity` draws its children without running their effects.
  const { rerender } = render(<Activity mode="hidden">{child}</Activity>);
  // The code arrives here, while the hidden child has been drawn but its effects haven't run.
  await act(Lazy.load);
  // The same element is reused, so no changed props make React draw it again.
  rerender(<Activity mode="visible">{child}</Activity>);
  expect(await screen.findByText('Página')).toBeTruthy();
});

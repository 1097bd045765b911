/*
 * Checks how the bank form treats saved account data when it is closed and opened again within the
 * same refund context.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { setItem } from '../../../platform/keyValueStore';
import { localServices } from '../../../testing/localServices';
import { openScreen } from '../../../testing/openScreen';
import { BankForm } from './BankForm';
import { RefundContextProvider } from './RefundContext';

const services = localServices();

/**
 * Assigned while `Flow` renders, so that the test can open and close the form from outside.
 */
let show: (isOpen: boolean) => void;
function Flow() {
  const [isOpen, setOpen] = useState(true);
  show = setOpen;
  return <RefundContextProvider>{isOpen && <BankForm />}</RefundContextProvider>;
}
/**
 * Closing and opening need an `act` each: in a single one React would batch both updates and the
 * form would never unmount. The provider stays mounted, so typed data survive.
 */
const reopen = async () => {
  act(() => show(false));
  act(() => show(true));
  return (await screen.findByLabelText('Banco')).props.value;
};

// The fault hits one request only: the first load leaves the bank empty, the second brings 'Banco
// Azul'. After typing, 'Banco Verde' must survive the next opening.
test('saved data that couldn’t be loaded are loaded when the form reopens, but don’t replace typed data', async () => {
  await setItem('@Saluvia: user_id', '112');
  services.current.state.pixKeys[112] = { nm_bank: 'Banco Azul', pix_key: 'ana@saluvia.test', tp_pix_key: 1 };
  services.current.addFault({ service: 'drugstore', path: 'store/pix-info', times: 1 });
  openScreen(Flow);
  expect((await screen.findByLabelText('Banco')).props.value).toBe('');
  expect(await reopen()).toBe('Banco Azul');
  fireEvent.changeText(screen.getByLabelText('Banco'), 'Banco Verde');
  expect(await reopen()).toBe('Banco Verde');
});

/*
 * Asks for consent to WhatsApp notices, with the phone number filled in from the device's storage.
 * The store's `openWppModal` says that the question is due, and a local flag opens the window a
 * little later. Accepting, refusing and closing all end by resetting the store's flag, which in
 * turn closes the window through the effect.
 */
import { useEffect, useState } from 'react';
import { InfoModal } from '../../components/dialogs/InfoModal';
import { Icon } from '../../components/Icon';
import { FormInput } from '../../components/inputs/FormInput';
import { appTheme } from '../../components/theme';
import { getItem } from '../../platform/keyValueStore';
import { saveWhatsappChoice } from '../../services/account';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as AppActions } from '../../store/app';
import { useOneAtATime } from '../../utils/useOneAtATime';
import { validPhone } from '../../utils/validators';

/** Asks whether notices may come by WhatsApp. The home sets `openWppModal` when the services want to know. */
export function WppModal() {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector(state => state.app.openWppModal);
  // Separate from `isDue` because the window follows it with a delay.
  const [isOpen, setOpen] = useState(false);
  const [phone, setPhone] = useState('');
  const [isSending, run] = useOneAtATime();
  // Recomputed with each keystroke; it greys the main button and marks the field.
  const isWrong = !validPhone(phone);

  // Runs once, on mount. A missing number becomes empty text, so that the field always has a
  // string as its value.
  useEffect(() => {
    getItem('@Saluvia: user_nt').then(stored => setPhone(stored ?? ''));
  }, []);
  // When `isDue` turns true the window opens after 500 ms. If it turns false sooner, or the
  // component goes away, the cleanup cancels the timer so that the window does not open late.
  useEffect(() => {
    // Does the closing: when `close` resets the store's flag, the effect runs again and stops on
    // the next line.
    setOpen(false);
    if (!isDue) return;
    const timer = setTimeout(() => setOpen(true), 500);
    return () => clearTimeout(timer);
  }, [isDue]);

  const close = () => dispatch(AppActions.setOpenWppModal(false));
  // Null stands for a refusal, a string for consent with that number.
  const answer = (number: string | null) =>
    run(async () => {
      // A failed save is swallowed so that `close` still runs; the buyer is not kept in the window
      // by a lost connection.
      await saveWhatsappChoice(number).catch(() => undefined);
      close();
    });
  return (
    <InfoModal
      open={isOpen}
      onRequestClose={close}
      title="Receba as notificações via Whatsapp!"
      message="Ao aceitar, você está de acordo em receber notificações via Whatsapp"
      loading={isSending}
      mainButtonColor={isWrong ? appTheme.dimGray : appTheme.greenWhatsapp}
      mainButtonText="Eu autorizo!"
      mainButtonOnPress={() => answer(phone)}
      underlineButtonText="Não quero receber notificações via Whatsapp"
      underlineButtonOnPress={() => answer(null)}
    >
      <Icon family="FontAwesome" name="whatsapp" size={100} color={appTheme.greenWhatsapp} />
      {!isSending && (
        <FormInput
          phone
          label="Confirme seu número:"
          placeholder="Número de telefone"
          value={phone}
          changeValue={setPhone}
          hasError={isWrong}
        />
      )}
    </InfoModal>
  );
}

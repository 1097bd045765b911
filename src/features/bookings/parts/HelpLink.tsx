/*
 * Shows a question with a link beside it, and keeps whether the help dialog is open. The contact
 * data passes from the caller to the dialog as it is, while the text of the dialog's button is
 * looked up by `kind`.
 */
import { useState } from 'react';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { BookingHelp, BookingKind } from '../../../types/bookings';
import { Help } from './Help';
import { howTexts } from './howTexts';

type Props = BookingHelp & { kind: BookingKind; label: string };

/** "Dúvidas?" and the link that opens the help page of a kind of booking. */
export function HelpLink({ kind, label, nu_whatsapp, help_url }: Props) {
  // The dialog is rendered even while closed; only its `visible` follows this state.
  const [isHelping, setHelping] = useState(false);
  return (
    <View row alignItems="center" gap={4}>
      <Text>Dúvidas?</Text>
      <TouchableOpacity minHeight={24} justifyContent="center" onPress={() => setHelping(true)}>
        <Text bold color={appTheme.electricBlue}>
          {label}
        </Text>
      </TouchableOpacity>
      <Help
        wpp={nu_whatsapp}
        link={help_url}
        visible={isHelping}
        onRequestClose={() => setHelping(false)}
        howText={howTexts[kind]}
      />
    </View>
  );
}

/*
 * Keeps the whole form in one `lead` object and fills the shared `PartnerDialog` with its fields.
 * `input` and `choice` build the props that tie a text field or a select field to one key of that
 * object, and both write through `change`. The main button has `findLeadMistake` check the form,
 * and only a form without a mistake is turned into a request by `leadRequest` and sent through
 * `useLead`.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PersonIllustration } from '../../../components/illustrations/PersonIllustration';
import { SelectField } from '../../../components/inputs/SelectField';
import { TextField } from '../../../components/inputs/TextField';
import { appTheme } from '../../../components/theme';
import { showAlert } from '../../../platform/alert';
import { sendCompanyLead } from '../../../services/partnerLeads';
import { employeeBands, emptyLead, findLeadMistake, type LeadForm, leadRequest, states } from './leadRules';
import { PartnerDialog } from './PartnerDialog';
import { useLead } from './useLead';

type Props = { isOpen: boolean; onClose: () => void; userId: string };

/**
 * Wraps each text in the object shape that `SelectField` lists. The two lists are fixed, so they
 * are built once here and not on each render.
 */
const asOptions = (values: string[]) => values.map(value => ({ value }));
const stateOptions = asOptions(states);
const bandOptions = asOptions(employeeBands);

/** A form for the data of a company that could become a partner. */
export function NotPartner({ isOpen, onClose, userId }: Props) {
  // Held outside the dialog's content, so what was typed is still there after closing and
  // reopening, as long as the parent keeps this component mounted.
  const [lead, setLead] = useState(emptyLead);
  // On narrow phones the longest hint needs smaller letters.
  const hint = [styles.hint, useWindowDimensions().width < 390 && { fontSize: 11.25 }];
  const { isSending, send } = useLead(
    {
      refusalTitle: 'Espere um pouco',
      thanks: 'Entraremos em contato com sua empresa para que ela possa ter os benefícios Saluvia!',
    },
    onClose,
  );

  // Merges into the current state and not into the `lead` of this render, so two changes in quick
  // succession don't undo each other.
  const change = (field: keyof LeadForm) => (text: string) =>
    setLead(current => ({ ...current, [field]: text }));
  // A key may be absent, as `message` can be, and the empty text then keeps the field controlled.
  // The hint style applies only while the field is empty, so typed text returns to the normal
  // letter size. At a width of 389 the hint measures 11.25, at 390 it measures 12.5.
  const input = (field: keyof LeadForm) => ({
    value: lead[field] ?? '',
    onChangeText: change(field),
    style: [styles.field, !lead[field] && hint],
  });
  // Limited to the two keys that are picked from a list. The value is stored as text just like
  // typed input, so the check and the request treat both alike.
  const choice = (field: 'state' | 'numemployees') => ({
    selected: lead[field],
    onSelect: ({ value }: { value: string }) => change(field)(value),
    icon: 'keyboard-arrow-down' as const,
    style: styles.choice,
    fontStyle: !lead[field] && hint,
  });

  // The first argument of `send` is a function, so the request is built only when `send` calls it,
  // from the same `lead` that has just been checked.
  const onPressButton = () => {
    const mistake = findLeadMistake(lead);
    if (mistake) showAlert('Espere um pouco', mistake);
    else send(() => sendCompanyLead(leadRequest(lead, userId)));
  };

  // The message field sets `style` after the spread, which would drop the style from `input`; it
  // therefore repeats that style and adds its own last.
  return (
    <PartnerDialog
      isOpen={isOpen}
      onClose={onClose}
      picture={
        <View style={{ alignItems: 'center' }}>
          <PersonIllustration width={130} height={130} />
        </View>
      }
      title="Sua empresa/plano ainda não possui"
      brand="Saluvia?"
      text="Mas você pode nos informar os dados do RH ou responsável por benefícios da sua empresa/plano para que possamos entrar em contato!"
      label="Dados da empresa:"
      buttonText="Quero Saluvia na minha vida!"
      isSending={isSending}
      onPressButton={onPressButton}
    >
      <TextField placeholder="Nome da empresa" autoCapitalize="words" {...input('company')} />
      <TextField
        placeholder="Nome completo do responsável por benefícios"
        autoCapitalize="words"
        {...input('name')}
      />
      <TextField
        placeholder="Cargo do responsável por benefícios"
        autoCapitalize="none"
        {...input('jobtitle')}
      />
      <TextField
        placeholder="E-mail do responsável por benefícios"
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        {...input('email')}
      />
      <TextField
        placeholder="Telefone do responsável por benefícios (Opcional)"
        mask="phone"
        autoCorrect={false}
        {...input('phone')}
      />
      <SelectField placeholder="Estado da empresa" list={stateOptions} {...choice('state')} />
      <SelectField placeholder="N˚ de funcionários" list={bandOptions} {...choice('numemployees')} />
      <TextField
        placeholder="mensagem (Opcional)"
        multiline
        autoCapitalize="none"
        {...input('message')}
        style={[input('message').style, styles.message]}
      />
    </PartnerDialog>
  );
}

/**
 * Later entries win when styles are combined: `message` comes after `field`, so its height of 100
 * and padding of 15 replace 50 and 0.
 */
const styles = StyleSheet.create({
  /** Keeps the same height with a hint and with text. */
  field: { marginTop: 0, minHeight: 50, paddingVertical: 0 },
  hint: { fontSize: 12.5, color: appTheme.dimGray },
  choice: { marginTop: 0, marginBottom: 16 },
  message: { minHeight: 100, paddingVertical: 15, textAlignVertical: 'top' },
});

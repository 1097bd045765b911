/*
 * Asks for the reasons of a cancellation in a bottom sheet and, if the order offers it, for the
 * way of the refund. The caller opens and closes the sheet through `reference`. The reasons are
 * loaded by `useCancelReasons`, and a failed load can be repeated by the button or by opening the
 * sheet again. On confirmation `lackOf` checks the entries: a gap is shown as an alert, otherwise
 * `onConfirm` gets them. The request itself is the caller's, who reports its progress back through
 * `loading`.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, TextInput } from 'react-native';
import { GradientButton } from '../../../components/buttons/GradientButton';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { BottomSheet, type SheetHandle } from '../../../components/dialogs/BottomSheet';
import { CheckMark } from '../../../components/inputs/ComponentCheckbox';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { showAlert } from '../../../platform/alert';
import { getItem } from '../../../platform/keyValueStore';
import type { CancelReason, Order } from '../../../types/orders';
import { lackOf, offersRefund, refundMethods, takesNote, toggleReason } from './cancelRules';
import { useCancelReasons } from './useCancelReasons';

type Props = {
  /**
   * Receives the small handle built below, not that of the inner sheet, because opening has to do
   * more than show it.
   */
  reference: Ref<SheetHandle>;
  /** The sheet stays open until the caller closes it. Key and name are null without a refund by Pix. */
  onConfirm: (
    reasons: CancelReason[],
    note: string,
    refundMethodId: number,
    pixKey: string | null,
    holderName: string | null,
  ) => void;
  onClose?: () => void;
  /**
   * Replaces the form by a waiting screen. The entries live in the state of this component, not in
   * the fields, so they are back if the form returns after a failure.
   */
  loading?: boolean;
  loadingMessage?: string;
  /**
   * Used only to decide whether a refund is offered. Without it, the empty object is what
   * `offersRefund` judges.
   */
  order?: Partial<Order>;
};

/** Asks why an order is cancelled, and how it is refunded. What the user has entered stays when the sheet closes. */
export function CancelOrderSheet({
  reference,
  onConfirm,
  onClose,
  loading,
  loadingMessage,
  order = {},
}: Props) {
  const sheet = useRef<SheetHandle>(null);
  const { reasons, isLoading, hasFailed, reload } = useCancelReasons();
  // Holds whole reasons, as `onConfirm` passes them on. The rows compare them by their text, so
  // ticks survive a reload that brings new objects, and two reasons with the same text would
  // appear ticked together.
  const [ticked, setTicked] = useState<CancelReason[]>([]);
  const [note, setNote] = useState('');
  // Starts with the first method, so one is chosen from the outset. The list must not be empty,
  // since `method.id` is read below.
  const [method, setMethod] = useState(refundMethods[0]);
  const [pixKey, setPixKey] = useState('');
  const [holderName, setHolderName] = useState('');
  // Suggests the stored name as the account holder. The store answers later, when the user may
  // already have typed: that text wins, and a missing name leaves the field empty.
  useEffect(() => {
    getItem('@Saluvia: user_name').then(name => setHolderName(typed => typed || name || ''));
  }, []);

  // The dependencies matter: with a handle from before the failure, `open` would still see
  // `hasFailed` as false and wouldn't load the reasons again.
  useImperativeHandle(
    reference,
    () => ({
      open: () => {
        // Reasons that have loaded are kept; only a failed load is repeated.
        if (hasFailed) reload();
        sheet.current?.open();
      },
      close: () => sheet.current?.close(),
    }),
    [hasFailed, reload],
  );

  const hasChoice = offersRefund(order);
  // The method alone isn't enough, because it has a value even when the order offers no choice and
  // the user has seen none.
  const isByPix = hasChoice && method.id === 1;
  // The name and the key are checked only for a refund by Pix. For another method `refund` is
  // undefined, so text left in the hidden fields can't block the user.
  const confirm = () => {
    const lack = lackOf({ ticked, note, refund: isByPix ? { pixKey, holderName } : undefined });
    if (lack) return showAlert('Atenção', lack);
    // Without a choice of refund the last three arguments are 0, null and null. With Pix they are
    // 1, the key and the name; with another method, its id and two nulls.
    onConfirm(ticked, note, hasChoice ? method.id : 0, isByPix ? pixKey : null, isByPix ? holderName : null);
  };

  return (
    <BottomSheet ref={sheet} onClose={onClose} label="Cancelar pedido">
      {loading ? (
        <LoadingScreen message={loadingMessage} />
      ) : (
        <KeyboardAwareScrollView contentContainerStyle={styles.form}>
          <Text big bold center accessibilityRole="header">
            Qual o motivo do cancelamento?
          </Text>
          {isLoading && <ActivityIndicator size="large" accessibilityLabel="Carregando" />}
          {hasFailed && (
            <View accessibilityLiveRegion="polite">
              <Text center>Não foi possível carregar os motivos.</Text>
              <UnderlineBtn btnLabel="Tentar de novo" onPress={reload} />
            </View>
          )}
          {reasons.map(reason => (
            <Row
              key={reason.id}
              label={reason.nm_action_message}
              isTicked={ticked.some(({ nm_action_message: name }) => name === reason.nm_action_message)}
              onPress={() => setTicked(toggleReason(ticked, reason))}
            />
          ))}
          {takesNote(ticked) && (
            <Field label="Motivo do cancelamento" value={note} onChangeText={setNote} multiline />
          )}
          {hasChoice && (
            <>
              <Text middle bold center mt={10} accessibilityRole="header">
                Escolha o método de reembolso
              </Text>
              {refundMethods.map(each => (
                <Row
                  key={each.id}
                  role="radio"
                  label={each.nm_action_message}
                  isTicked={each.id === method.id}
                  onPress={() => setMethod(each)}
                />
              ))}
            </>
          )}
          {isByPix && (
            <>
              <Field label="Digite o nome do titular" value={holderName} onChangeText={setHolderName} />
              <Field
                label="Digite a chave PIX"
                value={pixKey}
                onChangeText={setPixKey}
                autoCapitalize="none"
                autoCorrect={false}
              />
            </>
          )}
          <GradientButton text="Cancelar pedido" onPress={confirm} />
          <UnderlineBtn btnLabel="Voltar" onPress={() => sheet.current?.close()} />
        </KeyboardAwareScrollView>
      )}
    </BottomSheet>
  );
}

type RowProps = { label: string; isTicked: boolean; onPress: () => void; role?: 'checkbox' | 'radio' };

/**
 * The whole row is one target, so the state is announced on it, and the mark merely displays it.
 * Reasons are checkboxes, as several may be ticked; refund methods pass "radio", as one replaces
 * the other.
 */
const Row = ({ label, isTicked, onPress, role = 'checkbox' }: RowProps) => (
  <TouchableOpacity
    onPress={onPress}
    accessibilityRole={role}
    accessibilityLabel={label}
    accessibilityState={{ checked: isTicked }}
    aria-checked={isTicked}
    style={styles.row}
  >
    <Text flex={1}>{label}</Text>
    <CheckMark checked={isTicked} />
  </TouchableOpacity>
);

/**
 * The label also serves as placeholder, which vanishes once there is text, while screen readers
 * keep the label. `input` comes last, so its props win: a `style` passed here would replace the
 * field's look, not add to it.
 */
const Field = ({ label, ...input }: React.ComponentProps<typeof TextInput> & { label: string }) => (
  <TextInput
    accessibilityLabel={label}
    placeholder={label}
    placeholderTextColor={appTheme.dimGray}
    style={styles.field}
    {...input}
  />
);

/**
 * Rows and fields have a minimum height instead of a fixed one, so that long reasons and notes of
 * several lines can grow.
 */
const styles = StyleSheet.create({
  form: { gap: 10, padding: 20, paddingBottom: 40 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 40 },
  field: {
    minHeight: 50,
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appTheme.gray83,
    color: appTheme.black,
    fontFamily: appTheme.MontserratMedium,
    fontSize: 16,
  },
});

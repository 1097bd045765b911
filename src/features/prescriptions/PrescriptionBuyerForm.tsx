/*
 * Shows the buyer's fields, the send button and, for an order with a prescription problem, the
 * ways out of it. It holds no buyer data: values come from the buyer object and each edit goes
 * back through its `change`. Sending is left to the parent, whereas cancelling runs here, and a
 * loading screen takes the form's place meanwhile.
 */
import { useRef } from 'react';
import { GradientButton } from '../../components/buttons/GradientButton';
import { MainButton } from '../../components/buttons/MainButton';
import { UnderlineBtn } from '../../components/buttons/UnderlineBtn';
import type { SheetHandle } from '../../components/dialogs/BottomSheet';
import { SelectField } from '../../components/inputs/SelectField';
import { TextField } from '../../components/inputs/TextField';
import { LoadingScreen } from '../../components/pages/LoadingScreen';
import { appTheme } from '../../components/theme';
import { Text, View } from '../../components/uiKit';
import type { CancelReason } from '../../types/orders';
import type { Numeric } from '../../types/values';
import { useOneAtATime } from '../../utils/useOneAtATime';
import { CancelOrderSheet } from '../orders/shared/CancelOrderSheet';
import { type BuyerInfo, ufOptions } from './buyerRules';
import type { useBuyer } from './useBuyer';

/**
 * Derived from the hook, so that its result can be spread into the fields without a second type to
 * keep in step.
 */
type Buyer = ReturnType<typeof useBuyer>;

type Props = {
  /** Undefined if the purchase doesn't need the buyer's data. */
  buyer?: Buyer;
  isEditable: boolean;
  send: () => unknown;
  isSending: boolean;
  isPrescriptionProblem?: boolean;
  /**
   * Without this callback, the cancel button is missing too, not just the one for changing the
   * order.
   */
  onGoToNegociation?: () => void;
  canNegociate?: boolean;
  cancelOrder?: (reasons: CancelReason[], note: string) => unknown;
  /**
   * An order with a subsidy can't be changed, only cancelled. The value may be text, so it is
   * converted first: '0.00' becomes 0 and allows the change, '12.50' hides the button, and null
   * counts as no subsidy.
   */
  subsidyValue?: Numeric | null;
};

/** The buyer's data and the send button; for a rejected prescription also buttons to change or cancel the order. */
export function PrescriptionBuyerForm({
  buyer,
  isEditable,
  send,
  isSending,
  isPrescriptionProblem,
  onGoToNegociation,
  canNegociate,
  cancelOrder,
  subsidyValue,
}: Props) {
  const cancelSheet = useRef<SheetHandle>(null);
  const [isCancelling, run] = useOneAtATime();
  // Stands after the hooks, so that their order is the same while cancelling. The early return
  // also removes the sheet from the tree.
  if (isCancelling) return <LoadingScreen message="Aguarde, estamos cancelando seu pedido..." />;
  // Closes the sheet before the run starts, because the loading screen then replaces the form and
  // its sheet. The runner tracks the call to `cancelOrder`, which sets `isCancelling`.
  const cancel = (reasons: CancelReason[], note: string) => {
    cancelSheet.current?.close();
    run(() => cancelOrder?.(reasons, note));
  };
  return (
    <View>
      {buyer && <BuyerFields {...buyer} isEditable={isEditable} />}
      {isEditable && <GradientButton text="Enviar receita(s)" loading={isSending} onPress={send} />}
      {isPrescriptionProblem && onGoToNegociation && (
        <>
          {canNegociate && !Number(subsidyValue) && (
            <MainButton
              label="Alterar pedido"
              color={appTheme.primary}
              onPress={onGoToNegociation}
              style={{ marginTop: 15 }}
            />
          )}
          <UnderlineBtn btnLabel="Cancelar Pedido" onPress={() => cancelSheet.current?.open()} />
          <CancelOrderSheet reference={cancelSheet} onConfirm={cancel} />
        </>
      )}
    </View>
  );
}

/**
 * Controlled inputs: the text shown is what `userInfo` holds, so a field changes only once
 * `change` has updated it.
 */
function BuyerFields({ userInfo, change, isEditable }: Buyer & { isEditable: boolean }) {
  // Gives a text field its value, its lock and its way back under one key, so that the three can't
  // point to different fields. The state's select field has other props and is wired by hand.
  const bind = (field: keyof BuyerInfo) => ({
    value: userInfo[field],
    editable: isEditable,
    onChangeText: (value: string) => change(field, value),
  });
  return (
    <>
      <Text bold middle accessibilityRole="header">
        Dados do comprador
      </Text>
      <Text mt={10}>Adicione os dados necessários do comprador</Text>
      <Text color={appTheme.cinnabar} my={10}>
        Estes dados serão adicionados a sua receita médica.
      </Text>
      <TextField label="Nome *" placeholder="Nome completo" autoCapitalize="words" {...bind('name')} />
      <TextField label="CPF *" placeholder="999.999.999-99" mask="cpf" {...bind('cpf')} />
      <TextField label="RG *" placeholder="9.999.999" autoCapitalize="characters" {...bind('rg')} />
      <TextField label="Data de nascimento *" placeholder="DD/MM/AAAA" mask="date" {...bind('birthDate')} />
      <View row gap={15} alignItems="flex-end">
        <View flex={1}>
          <TextField
            label="Órgão expedidor *"
            placeholder="Orgão expedidor"
            autoCapitalize="characters"
            {...bind('orgExp')}
          />
        </View>
        <View flex={1} mb={3}>
          <Text>UF *</Text>
          <SelectField
            selected={userInfo.selectedUF}
            placeholder="UF"
            list={ufOptions}
            disabled={!isEditable}
            icon="keyboard-arrow-down"
            onSelect={({ value }) => change('selectedUF', value)}
          />
        </View>
      </View>
      <TextField label="Telefone *" placeholder="(99) 99999-9999" mask="phone" {...bind('tel')} />
      <TextField label="Endereço *" placeholder="Endereço" autoCapitalize="words" {...bind('end')} />
    </>
  );
}

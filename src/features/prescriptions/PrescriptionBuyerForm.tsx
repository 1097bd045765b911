import { GradientButton } from '../../components/buttons/GradientButton';
import { MainButton } from '../../components/buttons/MainButton';
import { UnderlineBtn } from '../../components/buttons/UnderlineBtn';
import { CustomAlert } from '../../components/dialogs/CustomAlert';
import { SelectField } from '../../components/inputs/SelectField';
import { TextField } from '../../components/inputs/TextField';
import { LoadingScreen } from '../../components/pages/LoadingScreen';
import { appTheme } from '../../components/theme';
import { Text, View } from '../../components/uiKit';
import type { Numeric } from '../../types/values';
import { CancelOrderSheet } from '../orders/shared/CancelOrderSheet';
import { type BuyerInfo, ufOptions } from './buyerRules';
import { usePrescriptionForm } from './usePrescriptionForm';
import type { CustomAlertState } from './usePrescriptionModal';

type FormOptions = Parameters<typeof usePrescriptionForm>[0];

type Props = Omit<FormOptions, 'showPrescriptionBuyerForm'> & {
  setUserInfo: (info: BuyerInfo) => void;
  isEditable?: boolean;
  showPrescriptionBuyerForm?: boolean;
  isPrescriptionProblem?: boolean;
  onGoToNegociation?: () => void;
  canNegociate?: boolean;
  subsidyValue?: Numeric | null;
  customAlert: CustomAlertState;
};

/** Who buys, the sending, and the ways out of an order whose prescription was turned down. */
export function PrescriptionBuyerForm({
  userInfo,
  setUserInfo,
  isEditable = false,
  showPrescriptionBuyerForm = true,
  isPrescriptionProblem,
  onGoToNegociation,
  canNegociate,
  subsidyValue,
  customAlert,
  ...options
}: Props) {
  const { sendPrescription, loading, isLoadingCancel, onConfirmCancelOrder, cancelSheet } =
    usePrescriptionForm({ ...options, userInfo, showPrescriptionBuyerForm });
  if (isLoadingCancel) return <LoadingScreen message="Aguarde, estamos cancelando seu pedido..." />;
  return (
    <View>
      {showPrescriptionBuyerForm && (
        <BuyerFields userInfo={userInfo} setUserInfo={setUserInfo} isEditable={isEditable} />
      )}
      {isEditable && <GradientButton text="Enviar receita(s)" loading={loading} onPress={sendPrescription} />}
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
          <CancelOrderSheet reference={cancelSheet} onConfirm={onConfirmCancelOrder} />
        </>
      )}
      <CustomAlert
        visible={customAlert.visible}
        title="Salu Informa"
        onClose={() => options.setCustomAlert({ visible: false, message: null })}
      >
        {customAlert.message}
      </CustomAlert>
    </View>
  );
}

type FieldsProps = Pick<Props, 'userInfo' | 'setUserInfo'> & { isEditable: boolean };

function BuyerFields({ userInfo, setUserInfo, isEditable }: FieldsProps) {
  const bind = (field: keyof BuyerInfo) => ({
    value: userInfo[field],
    editable: isEditable,
    onChangeText: (value: string) => setUserInfo({ ...userInfo, [field]: value }),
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
            onSelect={({ value }) => setUserInfo({ ...userInfo, selectedUF: value })}
          />
        </View>
      </View>
      <TextField label="Telefone *" placeholder="(99) 99999-9999" mask="phone" {...bind('tel')} />
      <TextField label="Endereço *" placeholder="Endereço" autoCapitalize="words" {...bind('end')} />
    </>
  );
}

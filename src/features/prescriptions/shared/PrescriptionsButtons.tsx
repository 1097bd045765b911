/*
 * Lets a person pick digital or physical, then attach PDFs or a photo accordingly. The chosen kind
 * lives here, while `usePrescriptionPicker` does the picking, receives `addPrescriptions` and
 * holds the state of the two dialogs at the end. The picker also decides through `showTakePhoto`
 * whether photos are offered, which changes the texts, the second choice and what the attach
 * button may do. The files themselves belong to the caller and come back in as `prescriptions`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ComponentButtonOutline } from '../../../components/buttons/ComponentButtonOutline';
import { Icon } from '../../../components/Icon';
import { Explanation } from '../../../components/texts/Explanation';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { showAlert } from '../../../platform/alert';
import type { PrescriptionFile } from '../../../types/cart';
import type { Numeric } from '../../../types/values';
import { ImageOrPdf } from './ImageOrPdf';
import { MedicineImages, type ViewImage } from './MedicineImages';
import { QualityImageModal } from './QualityImageModal';
import { usePrescriptionPicker } from './usePrescriptionPicker';

type Props = {
  addPrescriptions: (files: PrescriptionFile[]) => void;
  addPrescriptionToDelete: (file: PrescriptionFile) => void;
  /**
   * Besides being listed, these preselect the kind and change the button's label once there is at
   * least one.
   */
  prescriptions?: PrescriptionFile[];
  /**
   * Passed on to `MedicineImages`; a caller that omits it gets an empty list, even if
   * `prescriptions` has photos.
   */
  viewImages?: ViewImage[];
  /** False for other documents. */
  isPrescription?: boolean;
  /** Reminds that physical prescriptions are also collected. */
  showAlert?: boolean;
  /** Allows photos even if the delivery type doesn't. */
  showAll?: boolean;
  isCompounded?: boolean;
  subsidyValue?: Numeric | null;
};

/**
 * The state holding this starts undefined, meaning that nothing is chosen yet.
 */
type Kind = 'digital' | 'physical';

const EXPLANATION =
  'A receita médica digital é uma prescrição médica emitida por um profissional de saúde, assinada digitalmente, com token e QR Code válidos. Normalmente emitida no formato PDF pelo profissional e enviada para o paciente por algum canal digital, como Whatsapp, E-mail, SMS, etc.';

/** Attaches files: PDFs or a photo. */
export function PrescriptionsButtons({
  addPrescriptions,
  addPrescriptionToDelete,
  prescriptions,
  viewImages = [],
  isPrescription = true,
  showAlert: withReminder = true,
  showAll = false,
  isCompounded,
  subsidyValue,
}: Props) {
  // New files reach the owner through this hook alone, since `addPrescriptions` isn't used
  // elsewhere in the component.
  const picker = usePrescriptionPicker({ addPrescriptions, isCompounded, showAll, subsidyValue });
  const { showTakePhoto, isChecking } = picker;
  const [kind, setKind] = useState<Kind>();
  const first = prescriptions?.[0];
  // Setting state while rendering makes React render again at once; the `!kind` test stops it from
  // repeating. The first file decides: a PDF followed by a photo preselects "digital". A choice
  // already made is kept, even when files are added or all are deleted.
  if (!kind && first) setKind(first.type === 'pdf' ? 'digital' : 'physical');

  // `showTakePhoto` is tested again because `kind` can be "physical" without a tap, from a photo
  // already in the list. In that case, as with no choice at all, the alert appears and no picker
  // opens.
  const attach = () => {
    if (kind === 'digital') picker.selectPDF();
    else if (kind === 'physical' && showTakePhoto) picker.selectImage();
    else showAlert('Saluvia', 'Por favor, selecione acima se é uma receita digital ou física');
  };

  // While `isChecking` is true the button is disabled, so a second pick can't start from it before
  // the photo check ends. The `!!` before the list's length keeps a 0 from being rendered outside
  // a Text.
  return (
    <View gap={15}>
      {isPrescription && (
        <View gap={15} px={20}>
          <Text bold>
            {`Envie por favor, o arquivo${showTakePhoto ? ' ou a foto' : ''} da receita do seu pedido`}
          </Text>
          {showTakePhoto && withReminder && (
            <Text color={appTheme.cinnabar}>
              Não se esqueça: para receitas físicas que precisem de retenção, além da foto, precisamos dela
              fisicamente.
            </Text>
          )}
          <Explanation
            title="O que é uma receita digital?"
            description={EXPLANATION}
            color={appTheme.electricBlue}
          />
        </View>
      )}
      <View gap={10} px={20}>
        <Text bold accessibilityRole="header">
          {isPrescription ? 'Adicionar receita' : 'Tipo do documento'}
        </Text>
        <View row gap={15} accessibilityRole="radiogroup">
          <Choice
            label="Digital"
            icon="file-pdf-o"
            isChosen={kind === 'digital'}
            onPress={() => setKind('digital')}
            onPressModel={isPrescription ? () => picker.onPressOpenModel('digital') : undefined}
          />
          {showTakePhoto ? (
            <Choice
              label={isPrescription ? 'Fisica' : 'Foto'}
              icon="camera"
              isChosen={kind === 'physical'}
              onPress={() => setKind('physical')}
              onPressModel={isPrescription ? () => picker.onPressOpenModel('physical') : undefined}
            />
          ) : (
            <Choice label="Foto" icon="camera" note="(não permitido para esta localização)" />
          )}
        </View>
      </View>
      {!!prescriptions?.length && (
        <MedicineImages
          prescriptions={prescriptions}
          viewImages={viewImages}
          addPrescriptionToDelete={addPrescriptionToDelete}
        />
      )}
      <View row px={20}>
        <ComponentButtonOutline
          icon="paperclip"
          label={
            isChecking
              ? 'Verificando a foto…'
              : prescriptions?.length
                ? 'Anexar mais arquivo(s)'
                : 'Anexar arquivo(s)'
          }
          disabled={isChecking}
          onPress={attach}
          style={styles.attach}
        />
      </View>
      <ImageOrPdf imageOrPdf={picker.model} open={picker.openModel} onClose={picker.onCloseModel} />
      <QualityImageModal open={picker.openImageModal} close={() => picker.setOpenImageModal(false)} />
    </View>
  );
}

type ChoiceProps = {
  label: string;
  icon: 'file-pdf-o' | 'camera';
  isChosen?: boolean;
  /** Without it the choice is disabled. */
  onPress?: () => void;
  /**
   * Without it the link "Ver modelo" is left out, as happens for documents that aren't
   * prescriptions.
   */
  onPressModel?: () => void;
  note?: string;
};

/**
 * One radio button of the pair. A missing `onPress` is the single sign of a disabled choice: it
 * blocks the tap, greys the icon and label, and sets the accessibility state. The caller uses
 * this, together with `note`, when photos aren't allowed, so the option stays visible with its
 * explanation.
 */
const Choice = ({ label, icon, isChosen = false, onPress, onPressModel, note }: ChoiceProps) => (
  <View flex={1} gap={8} alignItems="center">
    <TouchableOpacity
      disabled={!onPress}
      onPress={onPress}
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen, disabled: !onPress }}
      aria-checked={isChosen}
      style={[styles.choice, isChosen && styles.chosen, !onPress && styles.disabled]}
    >
      <Icon family="FontAwesome" name={icon} color={onPress ? appTheme.blue : appTheme.gray48} />
      <Text bold color={onPress ? undefined : appTheme.grey60}>
        {label}
      </Text>
    </TouchableOpacity>
    {!!note && (
      <Text mediumTiny center>
        {note}
      </Text>
    )}
    {onPressModel && (
      <Text
        color={appTheme.electricBlue}
        onPress={onPressModel}
        accessibilityLabel={`Ver modelo de receita ${label}`}
        style={styles.model}
      >
        Ver modelo
      </Text>
    )}
  </View>
);

/**
 * In the style array `disabled` comes after `choice`, so its grey background replaces the white
 * one; `chosen` changes just the border colour.
 */
const styles = StyleSheet.create({
  choice: {
    width: '100%',
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 2,
    borderRadius: 10,
    borderColor: appTheme.gray83,
    backgroundColor: appTheme.white,
  },
  chosen: { borderColor: appTheme.blue },
  /** The padding makes the link large enough for a finger; the negative margins keep the layout as without it. */
  model: { paddingTop: 8, marginTop: -8, paddingBottom: 16, marginBottom: -16 },
  disabled: { backgroundColor: appTheme.gray93 },
  attach: { minHeight: 44 },
});

/*
 * Shows two buttons, for a photo or a PDF, until there is an invoice, and then its preview with a
 * button to go on. A picked file has its size checked before `onChange` passes it to the caller,
 * which gives it back as `invoice`. The component itself keeps only the flags that open the viewer
 * and the size warning.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { GradientButton } from '../../../components/buttons/GradientButton';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { CustomAlert } from '../../../components/dialogs/CustomAlert';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, View } from '../../../components/uiKit';
import { showAlert } from '../../../platform/alert';
import { useAppSelector } from '../../../store';
import type { PrescriptionFile } from '../../../types/cart';
import { ImageOrPdf } from '../../prescriptions/shared/ImageOrPdf';
import { PrescriptionImage } from '../../prescriptions/shared/PrescriptionImage';
import { QualityImageModal } from '../../prescriptions/shared/QualityImageModal';
import { UploadFault } from '../../prescriptions/shared/UploadFault';
import { usePrescriptionPicker } from '../../prescriptions/shared/usePrescriptionPicker';
import { areSmallEnough } from './areSmallEnough';

type Props = {
  /** The caller holds the invoice, so that it isn't lost after a failure or a step back. */
  invoice?: PrescriptionFile;
  /**
   * Called with the new file after it has passed the size check, or with undefined when the user
   * has confirmed its removal.
   */
  onChange: (invoice?: PrescriptionFile) => void;
  /**
   * Called by the button that is shown only while there is an invoice.
   */
  onGetReceipt: () => void;
};

/** Takes the invoice of a purchase: one photo or one PDF. */
export function ReadRecept({ invoice, onChange, onGetReceipt }: Props) {
  const name = useAppSelector(state => state.user.nm);
  const [isTooLarge, setTooLarge] = useState(false);
  const [isOpen, setOpen] = useState(false);
  // Takes just the first of the picked files, since the page holds one invoice.
  const add = async ([file]: PrescriptionFile[]) => {
    // There are three results: true fits, false is too large, and undefined means that the file
    // couldn't be read. Hence the comparison with undefined below: a plain `!fits` would report an
    // unreadable file as too large. A size of exactly 10 still fits, because only larger sizes are
    // turned down.
    const fits = await areSmallEnough([file]).catch(() => undefined);
    if (fits === undefined)
      showAlert('Saluvia', 'Não foi possível abrir o arquivo. Por favor, escolha outro.');
    else if (fits) onChange(file);
    else setTooLarge(true);
  };
  // The picker delivers its files through `add`, so photos and PDFs take the same path through the
  // size check.
  const picker = usePrescriptionPicker({ addPrescriptions: add, showAll: true });
  // Asks first, because the caller's invoice is dropped as soon as `onChange` gets undefined.
  // Cancelling changes nothing.
  const erase = () =>
    showAlert(
      'Saluvia',
      'Tem certeza de que deseja apagar esse arquivo?',
      [
        { text: 'Cancelar', style: 'cancel' },
        { text: 'Apagar', onPress: () => onChange(undefined) },
      ],
      { cancelable: true },
    );

  // This return has to stay below the hooks: React needs the same hooks to be called in every
  // render.
  if (picker.isChecking) return <LoadingScreen />;
  const isPdf = invoice?.type === 'pdf';
  // The preview takes three callbacks, and here all of them open the same viewer.
  const show = () => setOpen(true);
  return (
    <ScrollView flex={1} bg={appTheme.white} contentContainerStyle={styles.page}>
      <Text bold middle center accessibilityRole="header">
        Adicione uma foto ou PDF da Nota Fiscal
      </Text>
      {invoice ? (
        <View width="100%" gap={20}>
          <PrescriptionImage
            item={invoice}
            onPress={erase}
            getBase64={show}
            showImage={show}
            setIsImageVisible={show}
          />
          <GradientButton text="Próximo" onPress={onGetReceipt} />
        </View>
      ) : (
        <View row justifyContent="space-evenly" width="100%">
          <UnderlineBtn btnLabel="Foto" textColor={appTheme.grey60} onPress={picker.selectImage} />
          <UnderlineBtn btnLabel="PDF" textColor={appTheme.grey60} onPress={picker.selectPDF} />
        </View>
      )}
      <QualityImageModal open={picker.openImageModal} close={() => picker.setOpenImageModal(false)} />
      <ImageOrPdf
        imageOrPdf={
          invoice && { uri: invoice.id, type: isPdf ? 'pdf' : 'image', title: isPdf ? 'Arquivo digital' : '' }
        }
        open={isOpen}
        onClose={() => setOpen(false)}
      />
      <CustomAlert visible={isTooLarge} title="Salu Informa" onClose={() => setTooLarge(false)}>
        <UploadFault fault="sizeError" name={name} />
      </CustomAlert>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-evenly', gap: 20, padding: 20 },
});

/*
 * Shows the prescriptions of a cart or a placed order as a small card, and hosts the page for
 * attaching more. The files come from the store when there is no `requestId`, otherwise from
 * `useOrderPrescriptions`. One `open` state drives the page: a tap on the card sets it, and so can
 * the parent, through the setter handed to `takePrescriptions`. `Prescription` is rendered outside
 * the `showCard` condition, so the page still opens while the card is hidden.
 */
import { memo, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import {
  ArrowButton,
  Image,
  InfoIcon,
  ScrollView,
  Text,
  TouchableOpacity,
  View,
} from '../../../components/uiKit';
import { useAppSelector } from '../../../store';
import type { PrescriptionFile } from '../../../types/cart';
import type { CancelReason } from '../../../types/orders';
import type { Numeric } from '../../../types/values';
import { settings } from '../../../utils/settings';
import { Prescription } from '../Prescription';
import { type OrderBuyer, useOrderPrescriptions } from '../useOrderPrescriptions';
import { pictureOf } from './fileRules';
import { ImageOrPdf } from './ImageOrPdf';

type Props = {
  /** Called with the function that opens (true) or closes (false) the page of the prescriptions. */
  takePrescriptions?: (open: (isOpen: boolean) => void) => void;
  /** Called with true when that page opens, and with false when it closes. */
  onOpen?: (isOpen: boolean) => void;
  /** The id of an order already placed; without it the card holds the cart's prescriptions. */
  requestId?: Numeric;
  /**
   * Goes to `useOrderPrescriptions` alone; the page's own `order` prop gets the set which that
   * hook returns.
   */
  order?: OrderBuyer;
  /**
   * False disables the tap on the files row and changes the note, but a parent holding the setter
   * can still open the page.
   */
  isEditable?: boolean;
  /** Loads the order again after a send. */
  refreshing?: () => void;
  isPrescriptionProblem?: boolean;
  /** Resumes an order whose prescriptions were rejected, after new ones were sent. */
  goBackToInitialStatus?: () => Promise<unknown>;
  onGoToNegociation?: () => void;
  canNegociate?: boolean;
  cancelOrder?: (reasons: CancelReason[], note: string) => unknown;
  /** False hides the card: only the page remains, which `takePrescriptions` opens. */
  showCard?: boolean;
  showPrescriptionBuyerForm?: boolean;
  /**
   * `Number()` turns null and "0" into 0 and undefined into NaN, so each of them hides the link
   * about validation, while 12.5 shows it.
   */
  subsidyValue?: Numeric | null;
};

const documents = {
  model: { type: 'pdf', title: 'Modelo de receita', uri: settings.PRESCRIPTION_MODEL_URL },
  check: { type: 'pdf', title: 'Como validamos a receita', uri: settings.PRESCRIPTION_CHECK_URL },
};

/** The block "Receita(s)" of a cart or an order, with the page for attaching prescriptions. */
export const PrescriptionCard = memo(function PrescriptionCard({
  takePrescriptions,
  onOpen,
  requestId,
  order,
  isEditable = true,
  showCard = true,
  showPrescriptionBuyerForm = true,
  subsidyValue,
  ...ways
}: Props) {
  const [open, setOpen] = useState(false);
  const [document, setDocument] = useState<(typeof documents)[keyof typeof documents]>();
  const cartSet = useAppSelector(state => state.cart.prescriptions);
  const { set, isLoading } = useOrderPrescriptions(requestId, order, open);
  // The empty list stands in until a set exists, so the row then offers "Anexar receitas". A
  // `requestId` of 0 counts as absent and selects the cart's list.
  const files = (requestId ? set : cartSet)?.list ?? [];

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new function at each drawing is no news
  useEffect(() => takePrescriptions?.(setOpen), [requestId, open]);
  // The cleanup reports false when the page closes and also when the card unmounts with the page
  // open. If `onOpen` changes identity meanwhile, the old function gets false and the new one
  // true, so callers should pass a stable function.
  useEffect(() => {
    if (!open) return;
    onOpen?.(true);
    return () => onOpen?.(false);
  }, [open, onOpen]);

  // `ways` is spread first, so the props named after it win. The `!!` before
  // `Number(subsidyValue)` matters: a bare 0 would be rendered as a child, which React Native
  // rejects outside a Text.
  return (
    <>
      {showCard && (
        <View gap={10}>
          <View row alignItems="center" gap={10}>
            <Text bold middle accessibilityRole="header">
              Receita(s)
            </Text>
            <TouchableOpacity
              onPress={() => setDocument(documents.model)}
              accessibilityLabel="Ver modelo de receita"
              style={styles.info}
            >
              <InfoIcon />
            </TouchableOpacity>
          </View>
          <View style={styles.card}>
            <Text mediumTiny style={styles.note}>
              {isEditable
                ? 'Espaço destinado exclusivamente para o envio da receita médica.'
                : 'Receitas enviadas.'}
            </Text>
            <TouchableOpacity
              onPress={() => setOpen(true)}
              disabled={!isEditable}
              accessibilityLabel={describe(files)}
              style={styles.files}
            >
              <Icon family="FontAwesome" name="camera" size={22} color={appTheme.blue} />
              <Text bold>Arquivo(s)</Text>
              <View flex={1} alignItems="flex-end">
                {isLoading ? (
                  <ActivityIndicator color={appTheme.blue} accessibilityLabel="Carregando" />
                ) : files.length ? (
                  <Thumbnails files={files} />
                ) : (
                  <ArrowButton />
                )}
              </View>
            </TouchableOpacity>
          </View>
          {!!Number(subsidyValue) && (
            <TouchableOpacity row gap={8} alignItems="center" onPress={() => setDocument(documents.check)}>
              <Text color={appTheme.electricBlue}>Entenda como validamos a receita</Text>
              <InfoIcon />
            </TouchableOpacity>
          )}
        </View>
      )}
      <ImageOrPdf imageOrPdf={document} open={!!document} onClose={() => setDocument(undefined)} />
      <Prescription
        {...ways}
        open={open}
        setOpen={setOpen}
        order={set}
        requestId={requestId}
        isEditable={isEditable}
        showPrescriptionBuyerForm={showPrescriptionBuyerForm}
        subsidyValue={subsidyValue}
      />
    </>
  );
});

/**
 * Read out in place of the row's content: no files give "Anexar receitas", one gives "Receitas: 1
 * arquivo", three give "Receitas: 3 arquivos".
 */
const describe = ({ length }: PrescriptionFile[]) =>
  length ? `Receitas: ${length} ${length === 1 ? 'arquivo' : 'arquivos'}` : 'Anexar receitas';

/**
 * `row-reverse` puts the first file at the right edge, and `flexGrow` in the same style stretches
 * the strip so that a few thumbnails still sit on the right. The ids serve as keys and must be
 * unique in the list.
 */
const Thumbnails = ({ files }: { files: PrescriptionFile[] }) => (
  <ScrollView horizontal contentContainerStyle={styles.strip} showsHorizontalScrollIndicator={false}>
    {files.map(file => (
      <Image key={file.id} source={{ uri: pictureOf(file) }} style={styles.thumbnail} />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  info: { minWidth: 24, minHeight: 24, alignItems: 'center', justifyContent: 'center' },
  card: { gap: 10, padding: 15, borderRadius: 10, backgroundColor: appTheme.white },
  note: { textDecorationLine: 'underline' },
  files: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  strip: { flexGrow: 1, flexDirection: 'row-reverse', gap: 5 },
  thumbnail: { width: 40, height: 40, borderRadius: 5, backgroundColor: appTheme.gray93 },
});

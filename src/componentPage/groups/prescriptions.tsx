/*
 * Brings together the prescription components in the situations they meet: in the cart, on an
 * order with a problem, as a read-only card, and as separate viewers. Two sources of files exist
 * side by side. The first sample works with the cart in the store, which is cleared of
 * prescriptions on mount, while the sender, buttons and image strip get lists held locally by
 * `useFiles`. The viewers at the end are opened by buttons, through one shared state or through a
 * handle.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { SheetHandle } from '../../components/dialogs/BottomSheet';
import { Text } from '../../components/uiKit';
import { CancelOrderSheet } from '../../features/orders/shared/CancelOrderSheet';
import { ImageOrPdf } from '../../features/prescriptions/shared/ImageOrPdf';
import { MedicineImages, viewImagesOf } from '../../features/prescriptions/shared/MedicineImages';
import { PrescriptionCard } from '../../features/prescriptions/shared/PrescriptionCard';
import { PrescriptionSender } from '../../features/prescriptions/shared/PrescriptionSender';
import { PrescriptionsButtons } from '../../features/prescriptions/shared/PrescriptionsButtons';
import { QualityImageModal } from '../../features/prescriptions/shared/QualityImageModal';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import type { PrescriptionFile } from '../../types/cart';
import { settings } from '../../utils/settings';
import { Opener } from '../Opener';
import { Sample, Samples } from '../Sample';

/**
 * The id serves as the address as well: the PDF viewer below receives it as its `uri`.
 */
const pdf: PrescriptionFile = {
  id: settings.DIGITAL_PRESCRIPTION_MODEL_URL,
  type: 'pdf',
  name: 'receita-losartana.pdf',
};
const photo: PrescriptionFile = { id: `${settings.IMAGE_HOST}/icons/receita-fotografada.png` };
/**
 * Shows the same picture as a refused file. The suffix gives it an id of its own; with the id of
 * `photo`, deleting either one would remove both, as deletion goes by id. Its two reasons carry
 * their text in different fields, so both forms are shown.
 */
const rejected: PrescriptionFile = {
  ...photo,
  id: `${photo.id}?2`,
  reasons: [{ tx_note: 'A receita está vencida.' }, { nm_action_message: 'Falta a assinatura do médico' }],
};

/** An order that waits for new prescriptions. */
const order = { id: 5010, ds_buyer_name: 'Marina Campos Rocha', ds_buyer_identity: '12.345.678-9' };
const ignore = () => undefined;
/**
 * Plays a request that succeeds after half a second, long enough to see a waiting state. It
 * doesn't reject, so failures can't be tried with it.
 */
const later = () => new Promise(done => setTimeout(done, 500));

/**
 * Returns the props that the file components expect, ready for spreading. `first` counts only on
 * mount, so the new array literals passed in each render don't reset the list, and each call keeps
 * a separate list.
 */
function useFiles(first: PrescriptionFile[]) {
  const [prescriptions, setFiles] = useState(first);
  return {
    prescriptions,
    viewImages: viewImagesOf(prescriptions),
    // Builds on the latest list rather than the rendered one, so two additions in quick succession
    // both stay.
    addPrescriptions: (files: PrescriptionFile[]) => setFiles(list => [...list, ...files]),
    // Removes each entry with this id; an id that isn't in the list leaves the contents as they
    // were.
    addPrescriptionToDelete: ({ id }: PrescriptionFile) =>
      setFiles(list => list.filter(file => file.id !== id)),
  };
}

export default function Prescriptions() {
  const dispatch = useAppDispatch();
  // Undefined while the cart has no delivery type. The button then reads 'all prescriptions', and
  // its first press negates undefined to true, which sets digital only.
  const isDigitalOnly = useAppSelector(state => state.cart.deliveryType?.digital_prescription_only);
  const setDigitalOnly = (digital_prescription_only: boolean) =>
    dispatch(CartActions.setDeliveryType({ id: 1, digital_prescription_only }, false));
  // Starts as a function without effect, so pressing 'Open' before the card has handed over its
  // opener does nothing instead of throwing.
  const open = useRef<(isOpen: boolean) => void>(ignore);
  const cancelSheet = useRef<SheetHandle>(null);
  // One value for three viewers, so at most one is open at a time.
  const [shown, setShown] = useState<'pdf' | 'photo' | 'quality'>();
  // Sender and image strip both receive this list, so a file deleted in one disappears from the
  // other as well.
  const attached = useFiles([pdf, photo, rejected]);
  const documents = useFiles([]);
  // Clears what an earlier visit or another page left in the cart. It runs after the first render,
  // and `dispatch` keeps its identity, so later renders don't wipe files added here.
  useEffect(() => {
    dispatch(CartActions.setPrescriptions(null));
  }, [dispatch]);
  // Undefined equals none of the three names, which closes whichever viewer is open.
  const close = () => setShown(undefined);

  return (
    <Samples>
      <Sample name="PrescriptionCard: of the cart">
        <PrescriptionCard />
      </Sample>
      <Opener
        name={`Delivery that takes ${isDigitalOnly ? 'digital prescriptions only' : 'all prescriptions'}: change`}
        onPress={() => setDigitalOnly(!isDigitalOnly)}
      />
      <Sample name="PrescriptionCard: order with a prescription problem">
        <PrescriptionCard
          requestId={order.id}
          order={order}
          isPrescriptionProblem
          goBackToInitialStatus={later}
          onGoToNegociation={ignore}
          canNegociate
          cancelOrder={later}
        />
      </Sample>
      <Sample name="PrescriptionCard: can't be changed, with a subsidy">
        <PrescriptionCard requestId={order.id} order={order} isEditable={false} subsidyValue={12.5} />
      </Sample>
      <Sample name="PrescriptionCard: only its page, without a buyer">
        <PrescriptionCard
          requestId={order.id}
          order={order}
          showCard={false}
          showPrescriptionBuyerForm={false}
          takePrescriptions={opener => {
            // Writing to the ref causes no new render; the button reads it at the time of the
            // press and so calls the latest opener.
            open.current = opener;
          }}
        />
        <Opener name="Open" onPress={() => open.current(true)} />
      </Sample>
      <View style={{ marginHorizontal: -16 }}>
        <Sample name="PrescriptionSender: with files">
          <PrescriptionSender isEditable {...attached} />
        </Sample>
        <Sample name="PrescriptionsButtons: other documents">
          <PrescriptionsButtons {...documents} isPrescription={false} showAlert={false} showAll />
        </Sample>
      </View>
      <Sample name="MedicineImages: strip of a refund">
        <MedicineImages {...attached} isRefund />
      </Sample>
      <Opener name="ImageOrPdf: PDF" onPress={() => setShown('pdf')} />
      <Opener name="ImageOrPdf: photo" onPress={() => setShown('photo')} />
      <Opener name="QualityImageModal" onPress={() => setShown('quality')} />
      <Opener
        name="CancelOrderSheet: paid by Pix, delivery put off"
        onPress={() => cancelSheet.current?.open()}
      />
      <Text mediumTiny>
        {'PDFs: "sem-assinatura" no nome é recusado, "lenta" é respondido depois de 16 segundos.'}
      </Text>
      <ImageOrPdf
        imageOrPdf={{ type: 'pdf', uri: pdf.id }}
        title="Documento"
        open={shown === 'pdf'}
        onClose={close}
      />
      <ImageOrPdf
        imageOrPdf={{ type: 'image/jpeg', uri: photo.id }}
        open={shown === 'photo'}
        onClose={close}
      />
      <QualityImageModal open={shown === 'quality'} close={close} />
      <CancelOrderSheet
        reference={cancelSheet}
        order={{ new_dt_delivery: '2027-01-10', brand_tp_payment_id: 16, status_id: '21' }}
        onConfirm={() => cancelSheet.current?.close()}
      />
    </Samples>
  );
}

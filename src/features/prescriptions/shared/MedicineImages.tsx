/*
 * Draws the attached files as a carousel or, for a refund, as a horizontal strip, and keeps the
 * viewers for them beside it. The carousel hook holds the shared state: the active slide, the
 * chosen PDF and which viewer is open. Pressing a picture sets the slide and then opens the image
 * viewer at it, while a PDF goes through its own window.
 */
import { ImageViewer } from '../../../components/dialogs/ImageViewer';
import { FlatList } from '../../../components/lists/FlatList';
import { PageDots } from '../../../components/lists/PageDots';
import { Pager } from '../../../components/lists/Pager';
import { View } from '../../../components/uiKit';
import type { PrescriptionFile } from '../../../types/cart';
import { pictureOf } from './fileRules';
import { ImageOrPdf } from './ImageOrPdf';
import { PrescriptionImage } from './PrescriptionImage';
import { usePrescriptionCarousel } from './usePrescriptionCarousel';

export type ViewImage = { uri: string };

/** The pictures of the files, in the same order, for the full-screen viewer. */
export const viewImagesOf = (files: PrescriptionFile[]): ViewImage[] =>
  files.map(file => ({ uri: pictureOf(file) }));

type Props = {
  prescriptions: PrescriptionFile[];
  /**
   * Must have the same order and length as `prescriptions`, because one index, the active slide,
   * is used for both. `viewImagesOf` keeps that order.
   */
  viewImages: ViewImage[];
  addPrescriptionToDelete: (file: PrescriptionFile) => void;
  /** Shows a narrow strip in place of the carousel. */
  isRefund?: boolean;
};

/** The attached files, which can be opened and deleted. */
export function MedicineImages({
  prescriptions,
  viewImages,
  addPrescriptionToDelete,
  isRefund = false,
}: Props) {
  const state = usePrescriptionCarousel({ prescriptions, addPrescriptionToDelete });
  // Shared by both layouts, so that opening and deleting work the same in each.
  const draw = (item: PrescriptionFile) => (
    <PrescriptionImage
      item={item}
      isRefund={isRefund}
      onPress={() => state.showAlert(item)}
      getBase64={state.getBase64}
      setIsImageVisible={state.setIsImageVisible}
      showImage={file => {
        // Finds the file by identity, so it must be the very object from the list; an equal copy
        // would give -1. With three files, pressing the last one opens the viewer at index 2.
        state.setActiveSlide(prescriptions.indexOf(file));
        state.setIsImageVisible(true);
      }}
    />
  );
  return (
    <>
      {isRefund ? (
        <FlatList
          horizontal
          data={prescriptions}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => draw(item)}
          contentContainerStyle={{ gap: 20 }}
        />
      ) : (
        <>
          {prescriptions.length > 1 && <PageDots count={prescriptions.length} active={state.activeSlide} />}
          <Pager
            ref={state.carousel}
            items={prescriptions}
            onPage={state.setActiveSlide}
            renderItem={item => <View px={20}>{draw(item)}</View>}
          />
        </>
      )}
      <ImageOrPdf
        imageOrPdf={{ type: 'pdf', uri: state.pdfSelected, title: 'Receita digital' }}
        open={state.openPDF}
        onClose={() => state.setOpenPDF(false)}
      />
      <ImageViewer
        images={viewImages.map(({ uri }) => uri)}
        open={state.isImageVisible}
        index={state.activeSlide}
        onClose={() => state.setIsImageVisible(false)}
      />
    </>
  );
}

/*
 * Picks the viewer by the file's type: a window for a PDF, the image viewer for an image, and
 * nothing for other types.
 */
import { ImageViewer } from '../../../components/dialogs/ImageViewer';
import { TitledFadeModal } from '../../../components/dialogs/TitledFadeModal';
import { PdfDocument } from '../../../components/pages/PdfDocument';

type Props = {
  imageOrPdf?: { type?: string | null; uri?: string; title?: string };
  open?: boolean;
  onClose: () => void;
  title?: string;
};

/** Shows a PDF in a window, or an image in full screen. */
export function ImageOrPdf({ imageOrPdf = {}, open = false, onClose, title = '' }: Props) {
  const { type, uri } = imageOrPdf;
  // The window opens even without an address, but then stays empty.
  if (type === 'pdf') {
    return (
      <TitledFadeModal
        open={open}
        onRequestClose={onClose}
        onClose={onClose}
        header
        holdsDocument
        title={imageOrPdf.title || title}
      >
        {!!uri && <PdfDocument url={uri} />}
      </TitledFadeModal>
    );
  }
  // Accepts a bare 'image' as well as a full type such as 'image/png'.
  if (type?.includes('image') && uri) return <ImageViewer images={[uri]} open={open} onClose={onClose} />;
  return null;
}

import { useRef, useState } from 'react';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { showAlert } from '../../../platform/alert';
import { reportMissingProduct } from '../../../services/productReports';
import { fetchByBarcode } from '../../../services/products';
import { useAppSelector } from '../../../store';
import { openInTab } from '../../../utils/openInTab';
import { useNavigation } from '../../../utils/useNavigation';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { CodeReads } from './codeReads';

/** Opens the product of a scanned code. If the code is unknown, asks the user which product it is. */
export function useScanner() {
  const navigation = useNavigation();
  const place = useAppSelector(state => state.persistedCart.delivery);
  const section = useAppSelector(({ cart }) => cart.sections[cart.sectionIndex]);
  const [isSearching, setSearching] = useState(false);
  const sheet = useRef<SheetHandle>(null);
  const [reads] = useState(() => new CodeReads());
  const [ean, setEan] = useState('');
  /** Codes are ignored while a product is loading, or an alert or the report's sheet is open. */
  const [isBusy, run] = useOneAtATime();
  const onSheetClosed = useRef<() => void>(undefined);

  const lookUp = async (code: string) => {
    setSearching(true);
    try {
      if (!place) throw new Error('No delivery place is chosen');
      return await fetchByBarcode(code, section?.partner_id, place);
    } finally {
      setSearching(false);
    }
  };
  const find = async (code: string) => {
    try {
      const medicine = await lookUp(code);
      if (!navigation.isFocused()) return;
      if (medicine.length > 0) return openInTab(navigation, 'Search', 'Description', { medicine });
    } catch {
      if (navigation.isFocused()) await tellFailure();
      reads.forget(code);
      return;
    }
    setEan(code);
    sheet.current?.open();
    await new Promise<void>(close => {
      onSheetClosed.current = close;
    });
    reads.lookAgain();
  };

  return {
    sheet,
    isSearching,
    onBarCodeRead: (code: string) => {
      if (!isBusy && reads.isNew(code)) run(() => find(code));
    },
    /** Called when the camera has started again. */
    onReady: () => reads.lookAgain(),
    report: useReport(ean, sheet),
    onSheetClosed: () => onSheetClosed.current?.(),
  };
}

const tellFailure = () =>
  new Promise<void>(onPress =>
    showAlert('Saluvia', 'Não foi possível buscar o produto. Verifique sua conexão e tente novamente.', [
      { text: 'OK', onPress },
    ]),
  );

/** The form in which the user names the product of an unknown code. */
function useReport(ean: string, sheet: React.RefObject<SheetHandle | null>) {
  const [text, setText] = useState('');
  const [isSent, setSent] = useState(false);
  const [isSending, run] = useOneAtATime();
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);

  const send = async () => {
    if (isSent) return;
    if (!text) {
      showAlert('Saluvia', 'Por favor, informe o nome ou a descrição completa do produto.');
      return;
    }
    try {
      const reply = await reportMissingProduct(`${ean} - ${text}`);
      if (reply?.success !== true) {
        showAlert('Saluvia', 'Não foi possível enviar o produto, verifique se você digitou corretamente');
        return;
      }
      setSent(true);
      setText('');
      closing.current = setTimeout(() => sheet.current?.close(), 2500);
    } catch {
      showAlert('Saluvia', 'não foi possível se conectar, por favor, verifique sua conexão');
    }
  };
  return {
    text,
    setText,
    send: () => run(send),
    isSending,
    isSent,
    end: () => {
      clearTimeout(closing.current);
      setSent(false);
    },
  };
}

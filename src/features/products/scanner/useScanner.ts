import { useRef, useState } from 'react';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { showAlert } from '../../../platform/alert';
import { reportMissingProduct } from '../../../services/productReports';
import { fetchByBarcode } from '../../../services/products';
import { useAppSelector } from '../../../store';
import type { ProductDetail } from '../../../types/catalogue';
import { openInTab } from '../../../utils/openInTab';
import { useNavigation } from '../../../utils/useNavigation';
import { CodeReads } from './codeReads';

/** Opens the product of a code that the camera sees, or asks about one that nobody knows. */
export function useScanner() {
  const navigation = useNavigation();
  const place = useAppSelector(state => state.persistedCart.delivery);
  const section = useAppSelector(({ cart }) => cart.sections[cart.sectionIndex]);
  const [isSearching, setSearching] = useState(false);
  const sheet = useRef<SheetHandle>(null);
  const [reads] = useState(() => new CodeReads());
  /** A product is being looked for, or the person is reading or writing: what the camera sees doesn't matter. */
  const isBusy = useRef(false);
  const [ean, setEan] = useState('');

  const tellFailure = (code: string) =>
    showAlert('Saluvia', 'Não foi possível buscar o produto. Verifique sua conexão e tente novamente.', [
      {
        text: 'OK',
        onPress: () => {
          reads.forget(code);
          isBusy.current = false;
        },
      },
    ]);

  const open = (medicine: ProductDetail[]) => {
    isBusy.current = false;
    openInTab(navigation, 'Search', 'Description', { medicine });
  };

  const onBarCodeRead = async (code: string) => {
    if (isBusy.current || !reads.isNew(code)) return;
    isBusy.current = true;
    setSearching(true);
    try {
      if (!place) throw new Error('No delivery place is chosen');
      const medicine = await fetchByBarcode(code, section?.partner_id, place);
      if (!navigation.isFocused()) {
        isBusy.current = false;
      } else if (medicine.length > 0) {
        open(medicine);
      } else {
        setEan(code);
        sheet.current?.open();
      }
    } catch {
      if (navigation.isFocused()) tellFailure(code);
      else isBusy.current = false;
    } finally {
      setSearching(false);
    }
  };

  return {
    sheet,
    isSearching,
    onBarCodeRead,
    /** The camera films again. */
    onReady: () => reads.lookAgain(),
    report: useReport(ean, sheet),
    onSheetClosed: () => {
      reads.lookAgain();
      isBusy.current = false;
    },
  };
}

/** The report of a code that nobody knows, in the words of who holds the product. */
function useReport(ean: string, sheet: React.RefObject<SheetHandle | null>) {
  const [text, setText] = useState('');
  const [state, setState] = useState<'idle' | 'sending' | 'sent'>('idle');
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);

  const send = async () => {
    if (state !== 'idle') return;
    if (!text) {
      showAlert('Saluvia', 'Por favor, informe o nome ou a descrição completa do produto.');
      return;
    }
    setState('sending');
    try {
      const reply = await reportMissingProduct(`${ean} - ${text}`);
      if (reply?.success !== true) {
        setState('idle');
        showAlert('Saluvia', 'Não foi possível enviar o produto, verifique se você digitou corretamente');
        return;
      }
      setState('sent');
      setText('');
      closing.current = setTimeout(() => sheet.current?.close(), 2500);
    } catch {
      setState('idle');
      showAlert('Saluvia', 'não foi possível se conectar, por favor, verifique sua conexão');
    }
  };
  return {
    text,
    setText,
    send,
    isSending: state === 'sending',
    isSent: state === 'sent',
    end: () => {
      clearTimeout(closing.current);
      setState(now => (now === 'sent' ? 'idle' : now));
    },
  };
}

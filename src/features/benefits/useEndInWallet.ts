import { showAlert } from '../../platform/alert';
import { useEndFlow } from '../../utils/useEndFlow';
import { useNavigation } from '../../utils/useNavigation';

/** Ends a flow in the wallet, freshly loaded. Who is elsewhere by now is told what was `done`. */
export function useEndInWallet() {
  const navigation = useNavigation();
  const end = useEndFlow('SubsidyMain');
  return (done?: string | false) => {
    if (done && !navigation.isFocused()) showAlert('Saluvia', done);
    end();
  };
}

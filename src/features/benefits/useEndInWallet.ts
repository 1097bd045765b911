import { showAlert } from '../../platform/alert';
import { useEndFlow } from '../../utils/useEndFlow';
import { useNavigation } from '../../utils/useNavigation';

/** Returns a function that ends a form's flow in the wallet. A user on another screen sees `done` in an alert. */
export function useEndInWallet() {
  const navigation = useNavigation();
  const end = useEndFlow('SubsidyMain');
  return (done?: string | false) => {
    if (done && !navigation.isFocused()) showAlert('Saluvia', done);
    end();
  };
}

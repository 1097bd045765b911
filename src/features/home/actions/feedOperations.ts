import { setItem } from '../../../platform/keyValueStore';
import { openAddress } from '../../../platform/openAddress';
import { login } from '../../../services/signIn';
import { store } from '../../../store';
import type { AppNavigation } from '../../../types/navigation';
import { isOn } from '../../../utils/amounts';
import { openInTab } from '../../../utils/openInTab';
import { fetchSubsidyRequest } from '../../benefits/shared/fetchSubsidyRequest';
import { fillAddress, webAddress } from '../shared/addresses';
import { findDestination } from '../shared/destinations';
import {
  navigateToItemsList,
  type OrderToRepeat,
  openClubPlans,
  openPage,
  openSponsor,
  openWallet,
} from '../shared/openers';

/** What an operation needs of the home. */
export type FeedContext = {
  navigation: Pick<AppNavigation, 'navigate'>;
  /** The action came with a link, which any web page can forge. */
  isFromLink: boolean;
  setLoading: (isLoading: boolean) => void;
  openProduct: (id: string, request_type_id?: number) => unknown;
  repeatOrder: (order: OrderToRepeat) => unknown;
};

type Operation = (context: FeedContext, argument: string, second: string) => unknown;

const hasClub = () => isOn(store.getState().user.st_saluclube);

/** Splits an argument such as "155_7" into an id and a request type. */
const split = (argument: string) => {
  const [id, type] = argument.split('_');
  return { id, request_type_id: Number(type) || undefined };
};

const openOutside = (address: string) => {
  const page = webAddress(address);
  return page && openAddress(page);
};

/** Operations with arguments or a condition; simpler ones are in shared/destinations.ts. */
const operations: Record<string, Operation> = {
  // Pages from links open in the phone's browser, which shows their address: a forged page inside could pass for our own.
  op_url: ({ navigation, isFromLink }, address) =>
    isFromLink ? openOutside(address) : openPage(navigation, address),
  op_url_link: ({ isFromLink }, template) => {
    // Links can be forged: open web pages only, and give them no user data.
    if (isFromLink) return openOutside(template);
    return openAddress(fillAddress(template));
  },
  login: async ({ setLoading }, email, digest) => {
    if (!email || !digest) return;
    setLoading(true);
    await login(email, digest);
    setLoading(false);
  },
  'refund-request-id': ({ navigation, setLoading }, id) =>
    id ? fetchSubsidyRequest(id, navigation, setLoading) : openWallet(navigation),
  op_medicine: ({ openProduct }, id) => openProduct(id),
  op_medicine_section: ({ openProduct }, argument) => {
    const { id, request_type_id } = split(argument);
    return openProduct(id, request_type_id);
  },
  op_request: async ({ navigation }, purchaseId) => {
    await setItem('@Saluvia: purchase_notification', 'true');
    openInTab(navigation, 'Orders', 'UserDrugstorsStatus', { purchaseId });
  },
  order_again: ({ repeatOrder }, request_id) => repeatOrder({ request_id }),
  order_again_section: ({ repeatOrder }, argument) => {
    const { id, request_type_id } = split(argument);
    return repeatOrder({ request_id: id, request_type_id });
  },
  mgm: async ({ navigation }, code) => {
    if (code) await setItem('@Saluvia: MGM', code);
    const { preB2B } = store.getState().user;
    if (preB2B) navigation.navigate('ActivateBenefit', { preB2B });
  },
  purchase: async ({ navigation }, storeId) => {
    if (storeId) await setItem('@Saluvia: id_store', storeId);
    navigateToItemsList(navigation);
  },
  saluclub: ({ navigation }) => hasClub() && navigation.navigate('SaluClubMain'),
  mysaluclub: ({ navigation }) => hasClub() && openClubPlans(navigation),
};

/** Runs an operation with its arguments. Operations that this version doesn't know are ignored. */
export async function runOperation(context: FeedContext, [operation, ...args]: string[]) {
  const open = findDestination('action', operation);
  if (open) open(context.navigation);
  else if (Object.hasOwn(operations, operation)) await operations[operation](context, args[0], args[1]);
  else if (operation.includes('sponsor')) openSponsor(context.navigation, operation);
}

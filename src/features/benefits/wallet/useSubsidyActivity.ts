import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import {
  getSubsidyRequests,
  getTransactionHistory,
  getTransactionIntervals,
} from '../../../services/benefits';
import { useAfterChange } from '../../../services/changes';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as StoreActions } from '../../../store/store';
import type { TransactionEntry } from '../../../types/benefits';
import { isOn } from '../../../utils/amounts';
import { openInTab } from '../../../utils/openInTab';
import { useFocusLoad, useLoad } from '../../../utils/useLoad';
import { useNavigation } from '../../../utils/useNavigation';
import { useReturn } from '../../../utils/useReturn';
import { requestToExtractDTO } from '../requestRows';
import { fetchSubsidyRequest } from '../shared/fetchSubsidyRequest';
import { defaultFilter, type Filter, intervalsToFilter } from './extract';

const SHOWN_REQUESTS = 2;

const loadRequests = async () => requestToExtractDTO(await getSubsidyRequests(null, SHOWN_REQUESTS));
const loadMonths = async () => intervalsToFilter(await getTransactionIntervals());

/** Loads the balances, which belong to a store. A link may open the wallet before the store is known. */
function useBalances() {
  const dispatch = useAppDispatch();
  const { loading, error } = useAppSelector(state => state.store);
  const storeId = useAppSelector(({ promotionsSearch }) => promotionsSearch.store);
  const isAwaited = useAppSelector(
    ({ promotionsSearch, cart }) =>
      !promotionsSearch.store && !promotionsSearch.noStore && !cart.sectionError,
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: another store has other balances
  const load = useCallback(() => {
    if (!isAwaited) dispatch(StoreActions.fetchStoreInfo());
  }, [dispatch, isAwaited, storeId]);
  useFocusEffect(load);
  return { load, isLoading: isAwaited || loading, hasFailed: Boolean(error) };
}

/** The data of the wallet, loaded each time that it is shown; undefined where that failed. */
export function useSubsidyActivity() {
  const navigation = useNavigation();
  const store = useAppSelector(state => state.store);
  const user = useAppSelector(state => state.user);
  const balances = useBalances();
  const requests = useFocusLoad(loadRequests);
  const months = useFocusLoad(loadMonths);
  /** The month of the shown extract; the first one if `filter` is missing. Each new object loads the extract again. */
  const [view, setView] = useState<{ filter?: Filter }>();
  const extract = useLoad(async () => {
    // Without a month the service returns the first one of the list.
    const { month, year } = (view?.filter ?? defaultFilter).value;
    return view && (await getTransactionHistory(month, year));
  }, view);
  const [isOpening, setOpening] = useState(false);
  /** True after the first load: later ones, such as of another month, don't replace the page with a spinner. */
  const [isReady, setReady] = useState(false);
  const begin = useCallback(() => {
    setReady(false);
    setView({});
  }, []);
  useFocusEffect(begin);
  const loadInfo = () => {
    begin();
    balances.load();
    requests.reload();
    months.reload();
  };
  useReturn(async () => {
    months.refresh();
    extract.refresh();
    // Unlike `refresh`, this tries only once, so it waits until the connection has woken up.
    await requests.refresh();
    balances.load();
  });
  useAfterChange('benefit', () => navigation.isFocused() && loadInfo());

  const rows = requests.hasFailed ? undefined : requests.value;
  const onReady = useEffectEvent(() => {
    setReady(true);
    const invalid = Number(store.refund_request_invalidate_id) || 0;
    const row = rows?.find(({ id }) => Number(id) === invalid);
    if (row && navigation.isFocused()) navigation.navigate('SubsidyDetails', row);
  });
  const isDue =
    !isReady && ![balances.isLoading, requests.isLoading, months.isLoading, extract.isLoading].includes(true);
  useEffect(() => {
    if (isDue) onReady();
  }, [isDue]);

  const onPressTransaction = ({ id, origin_type, refund_request_id }: TransactionEntry) => {
    if (Number(origin_type) === 1) openInTab(navigation, 'Orders', 'UserDrugstorsStatus', { purchaseId: id });
    else if (Number(refund_request_id))
      fetchSubsidyRequest(Number(refund_request_id), navigation, setOpening, navigation.isFocused);
  };

  return {
    loading: isOpening || !isReady,
    setLoading: setOpening,
    loadInfo,
    hasOldBalance: balances.hasFailed,
    requests: rows,
    shouldRenderRequests: isOn(user.st_buy_in_store) || isOn(user.st_refund_service),
    months,
    transactions: extract.hasFailed ? undefined : extract.value,
    loadingTransactionHistory: extract.isLoading,
    transactionsFilter: view?.filter ?? months.value?.[0] ?? defaultFilter,
    onSelectFilter: (filter: Filter) => setView({ filter }),
    onPressTransaction,
  };
}

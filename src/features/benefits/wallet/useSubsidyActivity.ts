import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  getSubsidyRequests,
  getTransactionHistory,
  getTransactionIntervals,
} from '../../../services/benefits';
import { getUserDataFromServer } from '../../../services/userData';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as StoreActions } from '../../../store/store';
import type { RequestRow, TransactionEntry } from '../../../types/benefits';
import { isOn } from '../../../utils/amounts';
import { openInTab } from '../../../utils/openInTab';
import { useNavigation } from '../../../utils/useNavigation';
import { requestToExtractDTO } from '../requestRows';
import { fetchSubsidyRequest } from '../shared/fetchSubsidyRequest';
import { defaultFilter, type Filter, intervalsToFilter } from './extract';

const SHOWN_REQUESTS = 2;

/** What the wallet shows: loaded each time it comes to the front, and missing where that failed. */
export function useSubsidyActivity() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const store = useAppSelector(state => state.store);
  const user = useAppSelector(state => state.user);
  const [isLoading, setLoading] = useState(true);
  const [requests, setRequests] = useState<RequestRow[]>();
  const [transactions, setTransactions] = useState<TransactionEntry[]>();
  const [transactionIntervals, setIntervals] = useState<Filter[]>([]);
  const [transactionsFilter, setFilter] = useState(defaultFilter);
  const [loadingTransactionHistory, setLoadingHistory] = useState(false);

  /** Counts what was asked for, so that the extract of another month can't take the chosen one's place. */
  const turn = useRef(0);
  const loadExtract = async ({ value: { month, year } }: Filter) => {
    turn.current += 1;
    const own = turn.current;
    const found = await getTransactionHistory(month, year).catch(() => undefined);
    if (own !== turn.current) return;
    setTransactions(found);
    setLoadingHistory(false);
  };

  const loadInfo = async () => {
    setLoading(true);
    dispatch(StoreActions.fetchStoreInfo());
    await Promise.all([
      getSubsidyRequests(null, SHOWN_REQUESTS)
        .then(requestToExtractDTO, () => undefined)
        .then(setRequests),
      getTransactionIntervals()
        .then(intervalsToFilter, () => [])
        .then(months => {
          setIntervals(months);
          setFilter(months[0] ?? defaultFilter);
        }),
      // Without a month the service answers with the first one of the list.
      loadExtract(defaultFilter),
    ]);
    setLoading(false);
  };
  const reload = useEffectEvent(loadInfo);
  useFocusEffect(useCallback(() => void reload(), []));

  const loading = isLoading || store.loading;
  const onLoaded = useEffectEvent(() => {
    const invalid = Number(store.refund_request_invalidate_id) || 0;
    // Carts go by the user's record.
    if (!store.error && invalid !== (Number(user.refund_request_invalidate_id) || 0)) getUserDataFromServer();
    const row = requests?.find(({ id }) => Number(id) === invalid);
    if (row && navigation.isFocused()) navigation.navigate('SubsidyDetails', row);
  });
  const seen = useRef(requests);
  useEffect(() => {
    if (loading || requests === seen.current) return;
    seen.current = requests;
    onLoaded();
  }, [loading, requests]);

  const onSelectFilter = (filter: Filter) => {
    setFilter(filter);
    setLoadingHistory(true);
    loadExtract(filter);
  };

  const onPressTransaction = ({ id, origin_type, refund_request_id }: TransactionEntry) => {
    if (Number(origin_type) === 1) openInTab(navigation, 'Orders', 'UserDrugstorsStatus', { purchaseId: id });
    else if (Number(refund_request_id))
      fetchSubsidyRequest(Number(refund_request_id), navigation, setLoading, navigation.isFocused);
  };

  return {
    loading,
    setLoading,
    loadInfo,
    hasOldBalance: Boolean(store.error),
    requests,
    shouldRenderRequests: isOn(user.st_buy_in_store) || isOn(user.st_refund_service),
    transactions,
    transactionIntervals,
    transactionsFilter,
    loadingTransactionHistory,
    onSelectFilter,
    onPressTransaction,
  };
}

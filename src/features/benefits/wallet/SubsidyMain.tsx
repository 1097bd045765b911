/*
 * Lays out the wallet from the state and handlers that `useSubsidyActivity` returns. The screen
 * itself only decides which parts to show, navigates to other pages, and opens the sheet for
 * choosing a month. A month chosen there goes back to the hook, which loads the extract again and
 * leaves the rest of the page in place. Failures are shown where they occur, and only a complete
 * one replaces the page.
 */
import { useRef } from 'react';
import { ActivityIndicator, RefreshControl } from 'react-native';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { BottomSheetSelector } from '../../../components/inputs/BottomSheetSelector';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, View } from '../../../components/uiKit';
import type { ScreenProps } from '../../../types/navigation';
import { SubsidyInfo } from '../shared/SubsidyInfo';
import { ActivityList } from './ActivityList';
import { type Filter, transactionToExtractDTO } from './extract';
import { useSubsidyActivity } from './useSubsidyActivity';

/** The wallet: balances, the latest requests and the extract. */
export function SubsidyMain({ navigation }: ScreenProps<'SubsidyMain'>) {
  const wallet = useSubsidyActivity();
  const { requests, transactions, transactionsFilter, months } = wallet;
  // The sheet is opened through this reference by the extract's button, so opening it needs no
  // state here.
  const sheet = useRef<SheetHandle>(null);

  // This also covers the time in which a single request is being opened, since `setLoading` and
  // presses on the extract feed the same flag.
  if (wallet.loading) return <LoadingScreen />;
  // The whole page counts as failed only if the balance, the requests and the extract are all
  // missing. If one of them arrived, the page is shown, with a warning above an outdated balance
  // and a retry inside each failed list.
  if (wallet.hasOldBalance && !requests && !transactions) return <LoadFailed onRetry={wallet.loadInfo} />;
  // `refreshing` can stay false, because pulling down calls `loadInfo`, which brings back the full
  // loading screen. The list of requests depends on the user's rights, while the extract is shown
  // to everyone.
  return (
    <ScrollView
      flex={1}
      bg={appTheme.white}
      contentContainerStyle={{ paddingBottom: 40 }}
      refreshControl={<RefreshControl refreshing={false} onRefresh={wallet.loadInfo} />}
    >
      {wallet.hasOldBalance && (
        <Text center m="14px">
          Não foi possível atualizar o saldo. Ele pode ter mudado.
        </Text>
      )}
      <SubsidyInfo setLoading={wallet.setLoading} />
      {wallet.shouldRenderRequests && (
        <ActivityList
          title="Solicitações"
          list={requests}
          rowOf={row => row}
          onPressRow={row => navigation.navigate('SubsidyDetails', row)}
          emptyText="Você não tem solicitações."
          buttonLabel="Todas"
          onPressButton={() => navigation.navigate('SubsidyRequestHistory')}
          onRetry={wallet.loadInfo}
        />
      )}
      <ActivityList
        title="Histórico"
        list={transactions}
        rowOf={transactionToExtractDTO}
        onPressRow={wallet.onPressTransaction}
        emptyText="Você não utilizou seu saldo neste período."
        loading={wallet.loadingTransactionHistory}
        buttonLabel={`Filtro: ${transactionsFilter.name}`}
        onPressButton={() => sheet.current?.open()}
        onRetry={() => wallet.onSelectFilter(transactionsFilter)}
      />
      <BottomSheetSelector
        modalRef={sheet}
        list={months.value}
        whenEmpty={<MonthsNotice {...months} />}
        selected={transactionsFilter.name}
        onSelect={option => wallet.onSelectFilter(option as Filter)}
      />
    </ScrollView>
  );
}

/**
 * These are fields of the hook's `months`, which is spread into the notice as a whole.
 */
type NoticeProps = { isLoading: boolean; hasFailed: boolean; reload: () => void };

/** Explains why there is no month to choose. */
function MonthsNotice({ isLoading, hasFailed, reload }: NoticeProps) {
  // Loading is checked first, so that an empty list isn't explained before the answer is there.
  // After that, no failure means that the service really has no months yet.
  if (isLoading) return <ActivityIndicator accessibilityLabel="Carregando" />;
  if (!hasFailed) return <Text center>Ainda não há meses para escolher.</Text>;
  return (
    <View accessibilityLiveRegion="polite">
      <Text center>Não foi possível carregar os meses.</Text>
      <UnderlineBtn btnLabel="Tentar de novo" onPress={reload} />
    </View>
  );
}

/*
 * Shows one of three views: a loading screen, the form for a card, or the list of cards and other
 * payment methods. useMyCards holds the data and the actions, useCash handles the question about
 * change, and this component connects them to the views. A press on an entry goes to one of these
 * hooks, which stores the choice and leaves the screen through the shared leave function.
 */
import { RefreshControl, StyleSheet } from 'react-native';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { AppHeader } from '../../../components/headers/AppHeader';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import { useAppSelector } from '../../../store';
import { AddCard } from '../cards/AddCard';
import { CashMethod } from '../cards/CashMethod';
import { ChooseCard } from '../cards/ChooseCard';
import { useCash } from '../cards/useCash';
import { type MyCardsProps, useMyCards } from '../cards/useMyCards';

/** The list of the user's cards and, in the cart, of the pharmacy's other payment methods. */
export function MyCards(props: MyCardsProps) {
  const { form, ...payments } = useMyCards(props);
  // Cash gets the same leave function as the cards, so a confirmed amount ends the screen the same
  // way. Without a total the amount to cover is 0.
  const cash = useCash(props.total ?? 0, payments.leave);
  const selectedCard = useAppSelector(state => state.persistedCart.my_card);
  // A caller that passes back shows the screen in a window of its own; without it the screen is a
  // page of the navigation.
  const isModal = Boolean(props.back);

  const header = (
    <AppHeader back leftFunc={payments.leave} modal={isModal} customText="Formas de pagamento" />
  );
  // The header stays while loading, which may take long: on some phones its arrow is the only way out of a window.
  if (payments.isLoading) {
    // This check comes before the one for the form, so loading hides an open form as well. The
    // typed card is held by useMyCards and not by AddCard, so it survives while the form is
    // unmounted.
    return (
      <View flex={1} bg={appTheme.white}>
        {header}
        <LoadingScreen message={payments.waiting} />
      </View>
    );
  }
  // The card is passed again after the spread because only here does TypeScript know that it is
  // set.
  if (form.card) return <AddCard {...form} card={form.card} leave={payments.leave} isModal={isModal} />;
  // The divider appears only between two visible sections. Cash first asks for the amount, while
  // other methods are chosen at once. During a refresh the retry button has no onPress, so a
  // second press can't start another one. The cash sheet lies outside the scroll view and so
  // doesn't move with the list.
  return (
    <View flex={1} bg={appTheme.white}>
      {header}
      <KeyboardAwareScrollView
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl refreshing={payments.isRefreshing} onRefresh={payments.refresh} />}
      >
        {payments.hasCards && (
          <ChooseCard
            title="Pagar com cartão de crédito"
            isCreditCard
            cards={payments.cards}
            selectedCard={selectedCard}
            select={payments.select}
            add={form.open}
            edit={form.edit}
            erase={payments.erase}
          />
        )}
        {payments.hasMethods && (
          <>
            {payments.hasCards && <View style={styles.divider} />}
            <ChooseCard
              title="Outras formas de pagamento"
              cards={payments.methods}
              selectedCard={selectedCard}
              select={method => (method.nm === 'Dinheiro' ? cash.ask(method) : payments.payWith(method))}
            />
          </>
        )}
        {payments.missing && (
          <View px="20px" accessibilityLiveRegion="polite">
            <Text center>{`Não conseguimos mostrar ${payments.missing}.`}</Text>
            <UnderlineBtn
              btnLabel={payments.isRefreshing ? 'Carregando…' : 'Tentar de novo'}
              onPress={payments.isRefreshing ? undefined : payments.refresh}
            />
          </View>
        )}
      </KeyboardAwareScrollView>
      <CashMethod {...cash.sheet} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 40 },
  divider: { height: 1, marginHorizontal: 20, backgroundColor: appTheme.gray83 },
});

/*
 * Draws the cart screen and decides which part of it can be seen. The buyer's note and the cart's
 * contents are provided around the page, which connects the two steps with the checkout. A press
 * on the main button goes to the checkout, which moves between the steps through the functions it
 * is given here. While something loads or an order is running, a loading view takes the place of
 * the steps, which stay mounted underneath. Once the cart has been emptied without an order, the
 * screen closes itself.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { GradientButton } from '../../components/buttons/GradientButton';
import { useBackClose } from '../../components/dialogs/useBackClose';
import { KeyboardAwareScrollView } from '../../components/inputs/KeyboardAwareScrollView';
import { LoadFailed } from '../../components/pages/LoadFailed';
import { LoadingScreen } from '../../components/pages/LoadingScreen';
import { Soon } from '../../components/pages/Soon';
import { StepWizard, type StepWizardHandle } from '../../components/pages/StepWizard';
import { appTheme } from '../../components/theme';
import { showToast } from '../../platform/toast';
import { tracker } from '../../services/tracking';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import type { ScreenProps } from '../../types/navigation';
import { PaymentType } from '../../types/payment';
import { CartContext, useCartContext } from './CartContext';
import { CartDialogs } from './CartDialogs';
import { CartTotalsRow } from './CartTotalsRow';
import { ConfirmOrderModal } from './ConfirmOrderModal';
import { mainButtonText } from './checks';
import { FirstScreen } from './FirstScreen';
import { SecondScreen } from './SecondScreen';
import { CartHeader } from './shared/CartHeader';
import { shadowStyle } from './shared/cartStyles';
import { useCartContents } from './useCartContents';
import { useCartUpkeep } from './useCartUpkeep';
import { useCheckout } from './useCheckout';
import { usePlaceSections } from './usePlaceSections';
import { WppModal } from './WppModal';

/** The cart, in two steps: what is bought and where it goes, then how it is paid. */
export function Card(props: ScreenProps<'Card'>) {
  const [obs, setObs] = useState('');
  // `Page` is created here and passed as a child. When the contents change, `Contents` draws
  // itself again but receives the same element, so React skips the page. A change of the note does
  // draw the page again, because the checkout needs the note.
  return (
    <Contents obs={obs} setObs={setObs}>
      <Page {...props} obs={obs} />
    </Contents>
  );
}

type Note = { obs: string; setObs: (note: string) => void };

/** Provides the cart's contents. When they change, only the blocks that use them are drawn again, not the whole page. */
const Contents = ({ children, ...note }: Note & { children: ReactNode }) => (
  <CartContext value={{ ...useCartContents(), ...note }}>{children}</CartContext>
);

function Page({ navigation, route, obs }: ScreenProps<'Card'> & { obs: string }) {
  const dispatch = useAppDispatch();
  // A copy of the wizard's step, set from its `currentStep` callback. To change the step, call the
  // wizard: setting this state alone would change the header and the button but not the content.
  const [step, setStep] = useState(0);
  const isFirstStep = step === 0;
  const wizard = useRef<StepWizardHandle>(null);
  const page = useRef<ScrollViewInstance>(null);
  const scrollToTop = () => page.current?.scrollTo({ y: 0, animated: false });

  const checkout = useCheckout({
    isFirstStep,
    obs,
    navigation,
    goToPayment: () => wizard.current?.next(),
    // In step one the lines are on the page already and only need scrolling to. From step two the
    // wizard goes back, and its callback below then scrolls to the top.
    showLines: () => (isFirstStep ? scrollToTop() : wizard.current?.goTo(0)),
  });
  useCloseWhenEmpty(navigation, checkout.isOrdering);

  // In this phase a header without the button for emptying the cart appears. Its arrow leaves the
  // screen at once, even from step two.
  const isSlow = checkout.phase === 'waiting';

  // Taken out of `checkout` so that the effect below depends on this function alone and not on the
  // whole object.
  const { ask } = checkout;
  const deliveryTypes = useAppSelector(state => state.cart.deliveryTypeItems);
  useEffect(() => {
    // Only a missing list raises the question. An empty one counts as present, since an empty
    // array is truthy.
    if (!deliveryTypes) ask('reopen');
  }, [deliveryTypes, ask]);

  const goBack = () => {
    if (!isFirstStep) wizard.current?.goTo(0);
    else navigation.goBack();
  };
  // Active only in step two, where going back means step one. During an order it is off, so the
  // steps can't be changed underneath it.
  useBackClose(!isFirstStep && !checkout.isOrdering, goBack);

  // Doesn't close the screen itself: the empty cart makes `useCloseWhenEmpty` do so.
  const clean = () => {
    dispatch(CartActions.eraseCard());
    tracker('cart_reset');
    showToast('Seu carrinho está vazio!');
  };

  return (
    <View style={styles.screen}>
      {!checkout.isOrdering && (
        <CartHeader key={`header ${step}`} arrowDown={isFirstStep} onPress={goBack} onClean={clean} />
      )}
      {isSlow && <CartHeader arrowDown onPress={() => navigation.goBack()} />}
      <Soon>
        {() => (
          <>
            <UpToDate
              isOrdering={checkout.isOrdering}
              isSlow={isSlow}
              orderNow={route.params?.orderNow}
              navigation={navigation}
            >
              <KeyboardAwareScrollView ref={page}>
                <StepWizard
                  ref={wizard}
                  steps={[
                    {
                      content: (
                        <FirstScreen
                          prescriptionsRef={checkout.register('prescriptions')}
                          chooseLocation={checkout.register('places')}
                        />
                      ),
                    },
                    { content: <SecondScreen paymentRef={checkout.register('payments')} /> },
                  ]}
                  currentStep={({ currentStep }) => {
                    // `step` is still the step before this call, so a report of the same step
                    // leaves the scroll position alone.
                    if (currentStep !== step) scrollToTop();
                    setStep(currentStep);
                  }}
                  onNext={() => tracker('tela_de_pagamento')}
                />
                <View style={{ height: 50 }} />
              </KeyboardAwareScrollView>
              <View style={styles.footer}>
                <CartTotalsRow />
                <MainButton key={step} isFirstStep={isFirstStep} onPress={() => checkout.press()} />
              </View>
            </UpToDate>
            <ConfirmOrderModal reference={checkout.confirmation} onPress={checkout.confirm} />
            <CartDialogs {...checkout} />
            <WppModal />
          </>
        )}
      </Soon>
    </View>
  );
}

type UpToDateProps = {
  isOrdering: boolean;
  /** The order takes so long that the buyer may want to do something else meanwhile. */
  isSlow: boolean;
  orderNow?: number;
  navigation: ScreenProps<'Card'>['navigation'];
  children: ReactNode;
};

/** Shows the cart once its prices and delivery are up to date, and until then a loading view or a failure. */
function UpToDate({ isOrdering, isSlow, orderNow, navigation, children }: UpToDateProps) {
  const isFetching = useCartUpkeep(orderNow, navigation);
  const sections = usePlaceSections();
  // Any one of the three is enough to hide the cart: the store's data, the upkeep of the cart or
  // the sections of the place.
  const isLoading = useAppSelector(state => state.store.loading) || isFetching || sections.areLoading;
  const isPix = useAppSelector(state => state.persistedCart.my_card?.id === PaymentType.pix);
  const usual = isPix
    ? 'Aguarde, estamos gerando seu código Pix'
    : 'Aguarde, estamos processando seu pedido...';
  // The order may not have been sent yet, because an earlier one is still being looked for.
  const waiting = isSlow
    ? 'O seu pedido ainda está sendo processado. Você pode sair desta tela, mas deixe o aplicativo aberto: avisaremos do resultado.'
    : usual;
  const isWaiting = isLoading || isOrdering;
  // Waiting takes precedence over failure. After a press on retry the loading view replaces the
  // failure until the sections have arrived or failed again.
  const isFailed = sections.areMissing && !isWaiting;
  return (
    <>
      {isWaiting && <LoadingScreen message={isOrdering ? waiting : undefined} />}
      {isFailed && (
        <LoadFailed
          title="Não foi possível saber como a farmácia entrega neste local"
          onRetry={sections.load}
        />
      )}
      {/* Only hidden, so that after a refused order the buyer finds the page as it was. */}
      <View style={[styles.content, (isWaiting || isFailed) && { display: 'none' }]}>{children}</View>
    </>
  );
}

type ButtonProps = { isFirstStep: boolean; onPress: () => void };

/**
 * Has to be inside `Contents`, whose totals it reads. As a component of its own it follows changes
 * of the totals without the page being drawn again.
 */
function MainButton({ isFirstStep, ...button }: ButtonProps) {
  const totals = useCartContext();
  const text = useAppSelector(state => mainButtonText({ ...state, totals }, isFirstStep));
  return <GradientButton {...button} text={text} style={styles.button} />;
}

/** Closes the cart once it is empty. Not after an order, because `usePlaceOrder` then opens the order's page. */
function useCloseWhenEmpty(navigation: ScreenProps<'Card'>['navigation'], isOrdering: boolean) {
  const count = useAppSelector(state => state.cart.cart.length);
  // Starts with the present count, so a cart that is opened empty stays open: 0 after 0 is no
  // emptying, 0 after 1 is.
  const lastCount = useRef(count);
  useEffect(() => {
    // Returns before the count is recorded, so `lastCount` keeps the number from before the order
    // as long as that runs.
    if (isOrdering) return;
    const isEmptied = count === 0 && lastCount.current > 0;
    lastCount.current = count;
    // If another screen is in front, nothing closes. The count has been recorded by then, so
    // returning to the empty cart doesn't close it later either.
    if (isEmptied && navigation.isFocused()) navigation.goBack();
  }, [count, isOrdering, navigation]);
}

const styles = StyleSheet.create({
  /** White like the loading view, so that the screen doesn't flash when that appears. */
  screen: { flex: 1, backgroundColor: appTheme.white },
  content: { flex: 1, backgroundColor: appTheme.background_smooth },
  footer: { backgroundColor: appTheme.white, ...shadowStyle },
  button: { marginTop: 10, marginHorizontal: 20, marginBottom: 20 },
});

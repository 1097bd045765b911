/*
 * Shows a plan's terms with the actions that fit its state, all of which run through `useTerms`. A
 * plan not yet signed leads on to the form, a signed one can be cancelled or exchanged, and one
 * whose payment failed gets a page about the payment in front of its terms. The route's `bought`
 * flag decides between signed and unsigned. While a change is under way or the terms are loading,
 * a waiting screen replaces everything, dialogs included.
 */
import { useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { GradientButton } from '../../../components/buttons/GradientButton';
import { BottomSheet, type SheetHandle } from '../../../components/dialogs/BottomSheet';
import { WarningModal } from '../../../components/dialogs/WarningModal';
import { LoadingComponent } from '../../../components/pages/LoadingComponent';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { StackPage } from '../../../components/pages/StackPage';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text } from '../../../components/uiKit';
import { busyText } from '../../../services/changes';
import type { ClubPartner, ClubSignatureDetail } from '../../../types/club';
import type { ScreenProps } from '../../../types/navigation';
import { settings } from '../../../utils/settings';
import { ProblemPaymentComponent } from '../../orders/shared/ProblemPaymentComponent';
import { SignedPlanCard } from '../signedPlans/SignedPlanCard';
import { ClubTermsBody } from './ClubTermsBody';
import { useTerms } from './useTerms';

/** The partner whose plans a pet's plan can be exchanged for. */
const petPartner: ClubPartner = {
  id: 1,
  partnerName: 'Petvira Saúde',
  partnerDescription: 'Uma vida mais longa e saudável para o seu filho de quatro patas. ',
  partnerSubtitle: '20% de desconto em qualquer plano pet',
  logoUrl: settings.CLUB_PET_LOGO_URL,
  bannerUrl: settings.CLUB_PET_BANNER_URL,
};

/** The terms of a plan, with the button to sign it or, for a signed plan, those to pay, cancel or exchange it. */
export function SaluClubTerms({ navigation, route }: ScreenProps<'SaluClubTerms'>) {
  const { params } = route;
  const plan = useTerms(params);
  const { height } = useWindowDimensions();
  // Handed to the payment page as `orderInfoRef` and to the bottom sheet as its handle, so that
  // the page can control a sheet rendered outside it.
  const info = useRef<SheetHandle>(null);
  // These early returns must stay below all the hooks, because React needs the same hooks in the
  // same order on each render. The running change is checked first, so its message wins over the
  // plain loading view.
  if (plan.phase) return <LoadingScreen message={busyText(plan.phase)} />;
  if (plan.loading) return <LoadingComponent />;

  // Undefined if the load failed. The buttons to sign and to exchange are then hidden, while
  // cancelling stays possible because it needs only the plan's id.
  const terms = plan.partnerProduct;
  // Set for signed plans only. The sheet and the cancel dialog hang on it, so neither is rendered
  // for a plan that is just being offered.
  const signature = params.bought ? params.item : undefined;
  const hasFailedPayment = Boolean(signature?.reasonPaymentError);
  // Built once and used in both layouts. The exchange link hands `postCancelSignature` to the
  // pushed screen, and `push` keeps this screen mounted below, so the hook behind that function
  // stays alive during the exchange.
  const body = (
    <ClubTermsBody
      item={params.item}
      terms={terms}
      onRetry={plan.getPartnerProducts}
      isSheet={hasFailedPayment}
    >
      {params.bought ? (
        <GradientButton danger text="Cancelar assinatura" onPress={plan.openCancelModal} />
      ) : (
        terms && (
          <GradientButton
            text="Próximo"
            onPress={() => navigation.navigate('SaluClubForm', { item: params.item, plans: params.plans })}
          />
        )
      )}
      {terms && !!signature?.petName && (
        <Text
          center
          mt="20px"
          color={appTheme.economyGreen}
          style={{ textDecorationLine: 'underline' }}
          onPress={() =>
            navigation.push('SaluClubDetail', {
              portability: terms as ClubSignatureDetail,
              postCancelSignature: plan.postCancelSignature,
              item: petPartner,
            })
          }
        >
          Fazer portabilidade
        </Text>
      )}
    </ClubTermsBody>
  );
  // With a failed payment the terms become part of a page that scrolls as a whole, which is why
  // `isSheet` follows the same condition. In `order` the terms are spread last: a `totalValue` of
  // their own replaces the signature's, and missing terms add nothing.
  return (
    <>
      {signature && hasFailedPayment ? (
        <StackPage
          firstPage={() => (
            <ProblemPaymentComponent
              usePix={false}
              order={{ totalValue: signature.totalValue, ...terms } as object}
              orderInfo={signature}
              orderInfoRef={info}
              usedCard={plan.usedCard}
              openCards={plan.openCards}
              onPressCreditCard={() => plan.setOpenCards(true)}
              onPressTryAgain={plan.onPressTryAgain}
              switchCard={plan.switchCard}
            />
          )}
        >
          {body}
        </StackPage>
      ) : (
        body
      )}
      {signature && (
        <>
          <BottomSheet ref={info} height={height / 1.5} label="Informações do pedido">
            <ScrollView flex={1}>
              <SignedPlanCard signature={signature} />
            </ScrollView>
          </BottomSheet>
          <WarningModal
            open={plan.openModal}
            title="Tem certeza que deseja cancelar sua assinatura?"
            useTextInput
            inputValue={plan.inputValue}
            onChange={plan.setInputValue}
            onConfirmText="Sim"
            onConfirm={() => plan.postCancelSignature()}
            onCancelText="Não"
            onCancel={plan.closeCancelModal}
          />
        </>
      )}
    </>
  );
}

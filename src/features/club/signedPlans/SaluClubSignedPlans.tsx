/*
 * Shows the user's signed plans as cards, with notices above them for pets that lost their plan in
 * an exchange. The data and the closing of notices come from useSignedPlans. While it loads there
 * is only a spinner, and without a list there is a page to try again. An empty list is a valid
 * answer and leads to an invitation to see the plans on offer.
 */
import { CloseButton } from '../../../components/buttons/CloseButton';
import { PresentationScreen } from '../../../components/dialogs/PresentationScreen';
import { ClockIllustration } from '../../../components/illustrations/ClockIllustration';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingComponent } from '../../../components/pages/LoadingComponent';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, View } from '../../../components/uiKit';
import { useUnderWay } from '../../../services/changes';
import { useNavigation } from '../../../utils/useNavigation';
import { matterOfPet } from '../planChanges';
import { SignedPlanCard } from './SignedPlanCard';
import { useSignedPlans } from './useSignedPlans';

/** Warns about a pet whose plan was cancelled in an exchange, but which didn't get the new one. */
function LostPlan({ petName, onClose }: { petName: string; onClose: () => void }) {
  // The order of the new plan may still be under way.
  if (useUnderWay(matterOfPet(petName))) return null;
  // The name may be empty, and the sentence then begins with 'Seu pet'.
  return (
    <View m="15px">
      <CloseButton onPress={onClose} />
      <Text bold center color={appTheme.redOrange}>
        {petName || 'Seu pet'} está sem plano: o anterior foi cancelado para a portabilidade, e o novo não foi
        assinado. Veja os planos em “Disponíveis”.
      </Text>
    </View>
  );
}

export function SaluClubSignedPlans() {
  const navigation = useNavigation();
  const { clientSignature, petsWithoutPlan, closeNotice, loading, getClientSignatures } = useSignedPlans();
  // This has to come before the next check, or a list that is still loading could be shown as a
  // failure.
  if (loading) return <LoadingComponent />;
  // Only a missing list means failure. An empty array is truthy, passes here and reaches the
  // invitation below.
  if (!clientSignature) {
    return <LoadFailed title="Não conseguimos mostrar suas assinaturas" onRetry={getClientSignatures} />;
  }
  // The notices stand outside the choice between cards and invitation, since a user whose only
  // plan was cancelled has an empty list and needs the warning most. They are keyed and closed by
  // name, so a name should occur once. flexGrow lets the invitation fill the screen when there is
  // little content.
  return (
    <ScrollView flex={1} bg={appTheme.background_smooth} contentContainerStyle={{ flexGrow: 1 }}>
      {petsWithoutPlan.map(name => (
        <LostPlan key={name} petName={name} onClose={() => closeNotice(name)} />
      ))}
      {clientSignature.length > 0 ? (
        <>
          <Text big bold accessibilityRole="header" m="15px">
            Seus Planos
          </Text>
          {clientSignature.map(signature => (
            <SignedPlanCard
              key={signature.id}
              signature={signature}
              onPress={() => navigation.navigate('SaluClubTerms', { item: signature, bought: true })}
            />
          ))}
        </>
      ) : (
        <PresentationScreen
          isSvg
          Image={ClockIllustration}
          title="Você não possui nenhum plano SaluClube no momento"
          description="Gostaria de ver nossos planos?"
          textProps={{ center: true }}
          label="Ver Planos"
          onPress={() => navigation.navigate('SaluClubBenefits')}
        />
      )}
    </ScrollView>
  );
}

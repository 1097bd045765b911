import { PresentationScreen } from '../../../components/dialogs/PresentationScreen';
import { ClockIllustration } from '../../../components/illustrations/ClockIllustration';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingComponent } from '../../../components/pages/LoadingComponent';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text } from '../../../components/uiKit';
import { useNavigation } from '../../../utils/useNavigation';
import { SignedPlanCard } from './SignedPlanCard';
import { useSignedPlans } from './useSignedPlans';

/** The plans that the user has signed. */
export function SaluClubSignedPlans() {
  const navigation = useNavigation();
  const { clientSignature, loading, getClientSignatures } = useSignedPlans();
  if (loading) return <LoadingComponent />;
  if (!clientSignature) {
    return <LoadFailed title="Não conseguimos mostrar suas assinaturas" onRetry={getClientSignatures} />;
  }
  return (
    <ScrollView flex={1} bg={appTheme.background_smooth} contentContainerStyle={{ flexGrow: 1 }}>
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

/*
 * Puts the partner's header, its plans and the question about an exchange on one screen. The
 * header is filled from the route's parameters, while plans, progress and handlers come from
 * `usePartnerPage`, which also decides when the question opens.
 */
import { WarningModal } from '../../../components/dialogs/WarningModal';
import { LoadingComponent } from '../../../components/pages/LoadingComponent';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { ScrollView } from '../../../components/uiKit';
import type { ScreenProps } from '../../../types/navigation';
import { ClubPartnerHeader } from './ClubPartnerHeader';
import { ClubPlanList } from './ClubPlanList';
import { usePartnerPage } from './usePartnerPage';

/** A partner and its plans. A press opens a plan or, with `portability`, exchanges the user's current plan for it. */
export function SaluClubDetail({ route }: ScreenProps<'SaluClubDetail'>) {
  const { item, portability } = route.params;
  // Has to stay above the early returns, since React requires the same hooks in the same order on
  // each render.
  const page = usePartnerPage(route.params);
  // Comes before the check for loading, so that the progress of an exchange takes the place of the
  // whole page and no other plan can be pressed meanwhile.
  if (page.message) return <LoadingScreen message={page.message} />;
  if (page.loading) return <LoadingComponent />;
  // The question lies outside the scrolled content. It opens once a plan has been chosen, which
  // `onPressItem` does just for an exchange.
  return (
    <>
      <ScrollView flex={1} bg={appTheme.background_smooth}>
        <ClubPartnerHeader
          banner={item.bannerUrl}
          logo={item.logoUrl}
          title={item.partnerName}
          subtitle={item.partnerSubtitle}
          description={item.partnerDescription}
        />
        <ClubPlanList
          partnerProduct={page.partnerProduct}
          onPressItem={page.onPressItem}
          portability={Boolean(portability)}
        />
      </ScrollView>
      <WarningModal
        open={page.isAsking}
        size="80%"
        title="Portabilidade"
        description={[
          `[b]${page.userName}[b]`,
          'ao fazer a portabilidade do seu plano para outro, a Petvira vai colocar seu Pet em um período de carência novamente.',
          'Deseja continuar com a portabilidade?',
        ]}
        onConfirmText="Sim, estou ciente e desejo trocar meu plano"
        onConfirmColor={appTheme.blue}
        onConfirm={page.onConfirmPortability}
        onCancelText="Não, prefiro continuar com meu plano atual"
        onCancel={page.closeQuestion}
      />
    </>
  );
}

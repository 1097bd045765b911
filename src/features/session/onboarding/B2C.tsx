import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import type { ScreenProps } from '../../../types/navigation';
import { ChangeEmailCpfModal } from '../ChangeEmailCpfModal';
import { BecomeB2B } from './BecomeB2B';
import { CompanyNotFoundModal } from './CompanyNotFoundModal';
import { CompleteAccount } from './CompleteAccount';
import { useB2C } from './useB2C';

/** The first screen of a signed-in user who doesn't belong to a company yet. */
export function B2C({ navigation }: ScreenProps<'B2C'>) {
  const { user, loading, reload, oldEmail, isEmailOpen, setIsEmailOpen, ignoreOldEmail } = useB2C();
  // Later refreshes keep the screen, with what the user has typed into it.
  if (loading && !user) return <LoadingScreen />;
  if (user && !user.cp) return <CompleteAccount user={user} />;
  if (user?.preB2B) return <BecomeB2B preB2B={user.preB2B} />;
  return (
    <>
      <CompanyNotFoundModal refreshing={loading} onRefresh={reload} />
      {user && (
        <ChangeEmailCpfModal
          open={isEmailOpen}
          openThisModal={() => setIsEmailOpen(true)}
          close={() => setIsEmailOpen(false)}
          oldEmail={oldEmail}
          newEmail={user.em}
          navigation={navigation}
          onRequestClose={ignoreOldEmail}
        />
      )}
    </>
  );
}

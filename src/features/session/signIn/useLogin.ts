/*
 * Runs the entrance to a session: Google and Apple accounts, links that sign the user in, and the
 * ways to registration and to the password form. Both provider handlers pass a grant to
 * `startSession` and continue to `navigateReset` only if it succeeds. These and the link's sign-in
 * share one `run`, whose state feeds `isLoading`. An effect on mount starts the link handling and
 * the other start-up tasks.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { showAlert } from '../../../platform/alert';
import type { GoogleAccount } from '../../../platform/googleSignIn';
import { getItem, setItem } from '../../../platform/keyValueStore';
import { followLaunchLink, followLinks } from '../../../services/actionLink';
import { useUnderWay } from '../../../services/changes';
import { ErrorHandling } from '../../../services/errorReport';
import { tellFailure } from '../../../services/replies';
import { perSession } from '../../../services/session';
import {
  ENTERING,
  enterFederated,
  type FederatedGrant,
  federatedGrant,
  login,
  startSession,
} from '../../../services/signIn';
import { getUserDataFromServer, tellSessionOver, welcomeUser } from '../../../services/userData';
import type { FeedAction } from '../../../types/feedAction';
import { useNavigation, useRootNavigation } from '../../../utils/useNavigation';
import { useOneAtATime } from '../../../utils/useOneAtATime';

/** Describes an error for a report, without its request, which holds the provider's token. */
function describe(error: Error & { response?: { status: number; data: unknown } }) {
  // A status of 400 with the data { error: 'x' } gives `400 {"error":"x"}`. Without a response
  // this stays undefined, and the report ends in an empty text.
  const answer = error.response && `${error.response.status} ${JSON.stringify(error.response.data)}`;
  return `${error}\n${error.message}\n\n${answer ?? ''}`;
}

/** A new object for each session, to compare by. */
const sessionMark = perSession(() => ({}));

export function useLogin() {
  const navigation = useNavigation();
  const root = useRootNavigation();
  const [isSigningIn, run, giveUp] = useOneAtATime();
  // Counts as loading too, even if the entering wasn't started by this hook's `run`.
  const isEntering = useUnderWay(ENTERING) !== undefined;
  const sessionAtLeaving = useRef<object>(undefined);

  // Frees the buttons: a slow sign-in never ends if the user leaves this screen and another sign-in begins a session.
  useFocusEffect(
    useCallback(() => {
      // Compares by identity: the same session gives the same object, so a sign-in under way goes
      // on when the user comes back. On the first focus the ref is still undefined, which equals
      // no mark, so `giveUp` runs then as well.
      if (sessionAtLeaving.current !== sessionMark()) giveUp();
      return () => {
        sessionAtLeaving.current = sessionMark();
      };
    }, [giveUp]),
  );

  // Only supplies the callback: `enterFederated` decides when it runs. The name and e-mail it
  // receives go on to `SelectCompany` as `nm` and `em`.
  const navigateReset = (social: 'google' | 'apple') =>
    enterFederated(({ name, email }) => root.navigate('SelectCompany', { nm: name, em: email, social }));

  const handleGoogleLogin = ({ email, idToken }: GoogleAccount) =>
    run(async () => {
      // The grant needs the e-mail as its `user_id`, so without one no request is made.
      if (!email) {
        return showAlert(
          'Saluvia',
          'Não conseguimos ter acesso aos dados necessários para realizar cadastro/login.',
        );
      }
      try {
        const grant = await federatedGrant({ user_id: email, token: idToken, federated_issuer: 'google' });
        // A falsy result ends the sign-in without an alert. Awaiting `navigateReset` keeps the
        // buttons busy until it is done and brings its failures into this catch.
        if (await startSession(grant)) await navigateReset('google');
      } catch (error) {
        console.log('handleGoogleLogin', (error as Error).message);
        tellFailure(error);
      }
    });

  // Takes a finished grant, whereas the Google handler has to request one first.
  const handleAppleLogin = (grant: FederatedGrant) =>
    run(async () => {
      try {
        if (await startSession(grant)) await navigateReset('apple');
      } catch (error) {
        ErrorHandling('Erro no login da APPLE', describe(error as Error), (error as Error).stack);
        tellFailure(error);
      }
    });

  // An effect event sees the latest `navigation` and `run`, although the effect that uses it runs
  // only on mount. The action is split at semicolons: `mgm;ABC` stores ABC and opens
  // `SelectCompany`, and plain `mgm` only opens it. A link without an action gives an empty list
  // and does nothing.
  const navigateFeed = useEffectEvent(async ({ action }: FeedAction) => {
    const [operation, first, second] = action?.split(';') ?? [];
    // A partner's link holds the user's e-mail and the digest of their password.
    if (operation === 'login' && first && second) await run(() => login(first, second));
    if (operation === 'mgm') {
      if (first) await setItem('@Saluvia: MGM', first);
      navigation.navigate('SelectCompany');
    }
  });

  const openWaitingSignIn = useEffectEvent(async () => {
    // The user was signed out to switch to another account: open the form for its password.
    if (await getItem('newEmailWithCpf')) navigation.navigate('SignIn');
  });

  useEffect(() => {
    // The tasks below aren't awaited, and each swallows its own failure, so one that fails can't
    // hold up the others.
    const ignore = () => undefined;
    followLaunchLink(action => navigateFeed(action)).catch(ignore);
    const stop = followLinks(action => navigateFeed(action));
    getUserDataFromServer().catch(ignore);
    welcomeUser().catch(ignore);
    openWaitingSignIn().catch(ignore);
    tellSessionOver().catch(ignore);
    return stop;
  }, []);

  return {
    isLoading: isSigningIn || isEntering,
    handleGoogleLogin,
    handleAppleLogin,
    navigateToSelectCompany: useCallback(
      () => navigation.navigate('SelectCompany', { social: 'business' }),
      [navigation],
    ),
    navigateToRegister: useCallback(() => navigation.navigate('SelectCompany'), [navigation]),
    navigateToSignIn: useCallback(() => navigation.navigate('SignIn'), [navigation]),
  };
}

export type AppleIdentity = {
  /** Apple gives it at the first sign-in only, and never when the person hides it. */
  email?: string;
  /** The whole credential, as JSON text. */
  credential: string;
  isAuthorized: boolean;
};

/** Sign in with Apple is offered on Apple's phones only. */
export const AppleButton = (_props: { onPress: () => void }) => null;

export async function signInWithApple(): Promise<AppleIdentity> {
  throw new Error('Sign in with Apple needs an iPhone');
}

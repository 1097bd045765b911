import type { ScreenProps } from '../../../types/navigation';
import { BecomeB2B } from './BecomeB2B';
import { CompanyNotFoundModal } from './CompanyNotFoundModal';

/** The activation of a benefit from outside the onboarding. */
export function ActivateBenefit({ route }: ScreenProps<'ActivateBenefit'>) {
  const preB2B = route.params?.preB2B;
  return preB2B ? <BecomeB2B preB2B={preB2B} /> : <CompanyNotFoundModal />;
}

import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';

/** Whether the screen serves to choose a medicine for a treatment, in place of buying one. */
export function useTreatmentMode(): boolean {
  const params = useContext(NavigationRouteContext)?.params as { newTreatment?: boolean } | undefined;
  return Boolean(params?.newTreatment);
}

import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';

/** Whether the screen is for choosing a medicine for a treatment instead of buying. */
export function useTreatmentMode(): boolean {
  const params = useContext(NavigationRouteContext)?.params as { newTreatment?: boolean } | undefined;
  return Boolean(params?.newTreatment);
}

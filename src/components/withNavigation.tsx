import type { ComponentType } from 'react';
import type { AppNavigation } from '../types/navigation';
import { useNavigation } from '../utils/useNavigation';

type WithNavigation = { navigation: AppNavigation };

/** Hands a component the navigation of the screen it is drawn in, unless its parent gives another. Not in use now. */
export function withNavigation<Props extends WithNavigation>(Component: ComponentType<Props>) {
  return function Navigated(props: Omit<Props, 'navigation'> & Partial<WithNavigation>) {
    const navigation = useNavigation();
    return <Component {...({ navigation, ...props } as Props)} />;
  };
}

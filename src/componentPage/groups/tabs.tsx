/*
 * Shows the tab bar with two plain tabs and with three coloured ones. Small text pages fill the
 * tabs, and each bar is wrapped in its own navigation tree, so switching tabs in one leaves the
 * other and the app's navigation as they are.
 */
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { SaluviaTabs } from '../../components/headers/SaluviaTabs';
import { appTheme } from '../../components/theme';
import { Text, View } from '../../components/uiKit';
import { Sample, Samples } from '../Sample';

/**
 * Returns a component, not an element, because a route takes its `Page` as a component. Call it
 * outside rendering: a call inside would create a new component type each time, and React would
 * remount the tab's content.
 */
const page = (text: string) => () => (
  <View p={3}>
    <Text>{text}</Text>
  </View>
);
const Active = page('Cupons ativos');
const Inactive = page('Cupons inativos');
/**
 * Appears only in the second bar; the other two pages serve both.
 */
const Info = page('Informações');

/** Gives each tab bar a navigation of its own: a bar is a navigator, and a screen can hold only one. */
const Alone = ({ children }: { children: ReactNode }) => (
  <NavigationIndependentTree>
    <NavigationContainer>{children}</NavigationContainer>
  </NavigationIndependentTree>
);

export default function Tabs() {
  return (
    <Samples>
      <Sample name="SaluviaTabs" height={160}>
        <Alone>
          <SaluviaTabs
            routes={[
              { key: 'actives', title: 'Ativos', Page: Active },
              { key: 'inactives', title: 'Inativos', Page: Inactive },
            ]}
          />
        </Alone>
      </Sample>
      <Sample name="SaluviaTabs: three, coloured" height={160}>
        <Alone>
          <SaluviaTabs
            routes={[
              { key: 'requests', title: 'Solicitações', Page: Active },
              { key: 'history', title: 'Histórico', Page: Inactive },
              { key: 'info', title: 'Informações', Page: Info },
            ]}
            activeColor={appTheme.white}
            inactiveColor={appTheme.white}
            backgroundColor={appTheme.lightBlue}
          />
        </Alone>
      </Sample>
    </Samples>
  );
}

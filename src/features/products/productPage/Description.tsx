import { NavigationContext } from '@react-navigation/native';
import { type ComponentType, createContext, useContext, useState } from 'react';
import { SaluviaTabs } from '../../../components/headers/SaluviaTabs';
import { Text } from '../../../components/uiKit';
import type { ProductDetail } from '../../../types/catalogue';
import type { ScreenProps } from '../../../types/navigation';
import { About } from './About';
import { Info } from './Info';

export type PageProps = ScreenProps<'Description'> & { medicine: ProductDetail };

const Page = createContext<PageProps | null>(null);

/** Gives a tab the navigation of the product page's stack, because a tab can't open screens above itself. */
const inStack = (Content: ComponentType<PageProps>) =>
  function TabPage() {
    const page = useContext(Page);
    return (
      page && (
        <NavigationContext value={page.navigation as never}>
          <Content {...page} />
        </NavigationContext>
      )
    );
  };

const tabs = [
  { key: 'inProgress', title: 'Sobre', Page: inStack(About) },
  // Lazy, so that an alert about an unreadable leaflet is shown only to users who open this tab.
  { key: 'done', title: 'Informações', Page: inStack(Info), lazy: true },
];

/** The page of a product, with its price and its leaflet. */
export function Description({ navigation, route }: ScreenProps<'Description'>) {
  const medicine = route.params?.medicine?.[0];
  const [opened, setOpened] = useState({ medicine, count: 1 });
  if (opened.medicine !== medicine) setOpened({ medicine, count: opened.count + 1 });
  if (!medicine) {
    return (
      <Text center m="40px">
        Não foi possível carregar este produto.
      </Text>
    );
  }
  return (
    <Page value={{ navigation, route, medicine }}>
      {/*
       * The key gives every loaded product a new page, so that no state or late response of the previous one is shown.
       * The same product, too: it may have been loaded for another delivery place.
       */}
      <SaluviaTabs key={opened.count} routes={tabs} />
    </Page>
  );
}

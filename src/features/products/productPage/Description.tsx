import { NavigationContext } from '@react-navigation/native';
import { type ComponentType, createContext, useContext } from 'react';
import { SaluviaTabs } from '../../../components/headers/SaluviaTabs';
import { Text } from '../../../components/uiKit';
import type { ProductDetail } from '../../../types/catalogue';
import type { ScreenProps } from '../../../types/navigation';
import { About } from './About';
import { Info } from './Info';

export type PageProps = ScreenProps<'Description'> & { medicine: ProductDetail };

const Page = createContext<PageProps | null>(null);

/** A tab's page opens screens in the stack that the product page lies in: a tab can't put one above another. */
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
  // A leaflet that can't be read is told to those who ask for it.
  { key: 'done', title: 'Informações', Page: inStack(Info), lazy: true },
];

/** The page of a product: what it costs here, and its leaflet. */
export function Description({ navigation, route }: ScreenProps<'Description'>) {
  const medicine = route.params?.medicine?.[0];
  if (!medicine) {
    return (
      <Text center m="40px">
        Não foi possível carregar este produto.
      </Text>
    );
  }
  return (
    <Page value={{ navigation, route, medicine }}>
      {/* Another product takes the place of this one: nothing of it may stay, nor arrive late. */}
      <SaluviaTabs key={`${medicine.id} ${medicine.partner_id}`} routes={tabs} />
    </Page>
  );
}

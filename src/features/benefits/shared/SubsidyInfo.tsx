/*
 * Shows the balances as sliding cards and, below them, the buttons for the card in view. The
 * balances are worked out on each render from the company's and the user's records in the store.
 * The only state held here is the position that the carousel reports; it picks the balance that is
 * handed to the buttons.
 */
import { useState } from 'react';
import { ServiceInfo } from '../../../components/dialogs/ServiceInfo';
import { Carousel } from '../../../components/lists/Carousel';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import { useAppSelector } from '../../../store';
import { isOn } from '../../../utils/amounts';
import { BalanceBox } from '../summary/BalanceBox';
import { subsidyBalances } from '../summary/balances';
import { SubsidyOptions } from '../summary/SubsidyOptions';

const FAMILY_LIMIT =
  'O Limite financeiro é [b]compartilhado[b] pelo grupo familiar e [b]renovado no 1º dia do mês[b]. Este é o [b]valor máximo[b] mensal que pode ser utilizado para as compras de medicamentos no benefício para aplicação de [b]subsídio e/ou desconto em folha[b], conforme as regras de cobertura do plano.';

type Props = {
  /** True on the home, where the cards open the wallet. */
  home?: boolean;
  /** Called with true while one of the buttons loads a request, and with false afterwards. */
  setLoading?: (isLoading: boolean) => void;
};

/** The balances of a company's employee, with buttons for spending them; not shown if there are none. */
export function SubsidyInfo({ home = false, setLoading }: Props) {
  const store = useAppSelector(state => state.store);
  const user = useAppSelector(state => state.user);
  const [place, setPlace] = useState(0);
  const balances = subsidyBalances(store, user);
  // `place` outlives a change of the records. If it is 1 and a single balance is left,
  // `balances[1]` is undefined and the first one is taken, so the buttons still belong to a card
  // that exists.
  const inView = balances[place] ?? balances[0];
  // Stays below the hooks, which have to run in the same order on every render.
  if (!inView) return null;
  // Decides, with `home`, whether there is a heading row: the home shows its title even without a
  // family limit, other pages have the row just for the explanation.
  const hasFamilyLimit = isOn(store.st_limit_refund_family_group);
  return (
    <View my="10px">
      {(home || hasFamilyLimit) && (
        <View row alignItems="center" gap={10} px="14px" mb="10px" minHeight={24}>
          {home && (
            <Text bold accessibilityRole="header">
              Minha Carteira
            </Text>
          )}
          {hasFamilyLimit && (
            <ServiceInfo
              title="Entendendo o Limite do Subsídio"
              description={FAMILY_LIMIT}
              color={appTheme.blue}
              size="60%"
              textAlignment="center"
            />
          )}
        </View>
      )}
      <Carousel
        items={balances}
        share={0.9}
        onSlide={setPlace}
        renderItem={balance => <BalanceBox balance={balance} showButton={home} />}
      />
      <SubsidyOptions balance={inView} setLoading={setLoading} />
    </View>
  );
}

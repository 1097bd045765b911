import { StatusTag } from '../../../components/texts/StatusTag';
import { appTheme } from '../../../components/theme';

/** Whether the best price is a pharmacy's offer or reported by the community; empty if there is none. */
export type PriceKind = 'drugstore' | 'community' | '';

export const BestPriceFlag = () => (
  <StatusTag status="Melhor preço ao redor" color={appTheme.blue} style={{ alignSelf: 'flex-start' }} />
);

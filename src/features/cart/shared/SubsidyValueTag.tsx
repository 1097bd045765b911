import type { StyleProp, ViewStyle } from 'react-native';
import { StatusTag } from '../../../components/texts/StatusTag';
import { appTheme } from '../../../components/theme';
import { formatMoney } from '../../../utils/formatMoney';

type Props = { subsidyValue?: number; usingRefundValue?: boolean; style?: StyleProp<ViewStyle> };

/** What the subsidy pays of a price; "Sem limite" when its balance is spent. */
export const SubsidyValueTag = ({ subsidyValue = 0, usingRefundValue = false, style }: Props) =>
  usingRefundValue ? (
    <StatusTag color={subsidyValue ? appTheme.purple : appTheme.gray48} style={style}>
      {subsidyValue ? `-${formatMoney(subsidyValue)}` : 'Sem limite'}
    </StatusTag>
  ) : null;

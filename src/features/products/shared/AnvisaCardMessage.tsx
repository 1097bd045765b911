/*
 * Shows the text of a purchase lock as a grey tag while the lock's flag counts as on, and draws
 * nothing otherwise, so a card can render it without testing the flag itself.
 */
import { StatusTag } from '../../../components/texts/StatusTag';
import { appTheme } from '../../../components/theme';
import type { Flag } from '../../../types/values';
import { isOn } from '../../../utils/amounts';

type Props = { st_lock_buy?: Flag; tx_lock_buy?: string; numberOfLines?: number };

/** Why a product can't be bought here. */
export const AnvisaCardMessage = ({ st_lock_buy, tx_lock_buy, numberOfLines }: Props) =>
  isOn(st_lock_buy) ? (
    <StatusTag
      status={tx_lock_buy}
      color={appTheme.gray83}
      textColor={appTheme.grey100}
      numberOfLines={numberOfLines}
      style={{ marginVertical: 5 }}
    />
  ) : null;

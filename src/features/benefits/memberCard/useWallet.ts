import { getMemberCard, getWalletInfo } from '../../../services/memberCard';
import { getStoredNumber } from '../../../services/userData';
import { useLoad } from '../../../utils/useLoad';

async function load() {
  const isSubscriber = (await getStoredNumber('user_isub')) !== 0;
  // The page says enough without the card.
  const card = await getMemberCard().catch(() => undefined);
  return { isSubscriber, card, info: await getWalletInfo() };
}

export const useWallet = () => useLoad(load);

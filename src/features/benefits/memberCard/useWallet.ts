import { getMemberCard, getWalletInfo } from '../../../services/memberCard';
import { useLoad } from '../../../utils/useLoad';

async function load() {
  // The page says enough without the card.
  const card = await getMemberCard().catch(() => undefined);
  return { card, info: await getWalletInfo() };
}

export const useWallet = () => useLoad(load);

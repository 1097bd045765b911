import { getMemberCard, getWalletInfo } from '../../../services/memberCard';
import { useLoad } from '../../../utils/useLoad';

async function load() {
  // The page is useful without the card, too, so its failure is ignored.
  const card = await getMemberCard().catch(() => undefined);
  return { card, info: await getWalletInfo() };
}

export const useWallet = () => useLoad(load);

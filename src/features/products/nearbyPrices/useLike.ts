import { useState } from 'react';
import { likePrice, unlikePrice } from '../../../services/priceCommunity';
import type { NearbyPrice } from '../../../types/nearbyPrice';
import { isOn } from '../../../utils/amounts';

/** The user's like of a reported price; shown at once, and undone if it can't be saved. */
export function useLike({ idpav = 0, curtiu, qtd_curt }: NearbyPrice) {
  const [state, setState] = useState({ isLiked: isOn(curtiu), likes: Number(qtd_curt) || 0 });
  const step = (isLiked: boolean) =>
    setState(({ likes }) => ({ isLiked, likes: likes + (isLiked ? 1 : -1) }));

  const press = async () => {
    const wanted = !state.isLiked;
    step(wanted);
    try {
      await (wanted ? likePrice : unlikePrice)(idpav);
    } catch {
      step(!wanted);
    }
  };
  return { ...state, press };
}

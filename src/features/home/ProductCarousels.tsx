/*
 * Stacks three product carousels for the home: fast delivery, best sellers and promotions. The
 * products arrive as props, while the cart's state in the store decides whether the fast delivery
 * carousel appears and how it is worded. Each carousel has its own "see more" handler, which gets
 * the navigation object from here.
 */
import { memo } from 'react';
import { images } from '../../components/images';
import type { HomeProducts } from '../../services/home';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import { useNavigation } from '../../utils/useNavigation';
import { HomeCarrouselItemsList } from '../products/shared/HomeCarrouselItemsList';
import { seeMoreBestSellers, seeMoreExpress, seeMorePromotions } from './shared/openers';

/** Products that users with a company can add to the cart without leaving the home. */
export const ProductCarousels = memo(function ProductCarousels({
  fastDelivery,
  bestSeller,
  promotion,
}: HomeProducts) {
  const navigation = useNavigation();
  return (
    <>
      <FastDelivery items={fastDelivery} />
      <HomeCarrouselItemsList
        items={bestSeller}
        title="Mais vendidos"
        onPressSeeMore={() => seeMoreBestSellers(navigation)}
      />
      <HomeCarrouselItemsList
        items={promotion}
        title="Promoções"
        onPressSeeMore={() => seeMorePromotions(navigation)}
      />
    </>
  );
});

/** Products that arrive within hours or, without express delivery, on the same day. */
function FastDelivery({ items }: { items: HomeProducts['fastDelivery'] }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isSameDay = useAppSelector(state => state.cart.isSameDayEnable);
  const isExpress = useAppSelector(state => state.cart.isExpressEnable);
  const hours = useAppSelector(state => state.cart.expressDeliveryTime);
  // Same-day delivery is the condition for the whole carousel: with express on but same-day off,
  // nothing is drawn. The hooks above must run before this return to keep their order between
  // renders.
  if (!isSameDay) return null;
  const express = {
    title: 'Entrega rápida',
    subtitle: `Em até ${hours} horas`,
    icons: [
      {
        source: images.bolt,
        accessibilityLabel: 'Sobre a entrega rápida',
        // The bolt only sets a flag in the store; the sheet it stands for isn't rendered here.
        onPress: () => dispatch(CartActions.setHasOpenExpressModal(true)),
      },
    ],
  };
  // The spread adds the subtitle and the bolt just for express; the same-day variant has a title
  // alone.
  return (
    <HomeCarrouselItemsList
      items={items}
      onPressSeeMore={() => seeMoreExpress(navigation)}
      {...(isExpress ? express : { title: 'Receba ainda hoje' })}
    />
  );
}

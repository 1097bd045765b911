import { memo } from 'react';
import { StatusTag } from '../../../components/texts/StatusTag';
import { useAppSelector } from '../../../store';
import { type CardProduct, productId, statusTag } from './productCardRules';
import { sectionFor } from './sectionOf';

/** When the product can be delivered, or that it isn't available. Depends on its pharmacy and on the units in the cart. */
export const ProductStatusTag = memo(function ProductStatusTag({ item }: { item: CardProduct }) {
  const section = useAppSelector(({ cart }) => sectionFor(cart, item.partner_id));
  const units = useAppSelector(({ cart }) => cart.cartDict[productId(item)]);
  const tag = statusTag(item, units, section);
  return (
    !!tag?.text && (
      <StatusTag
        status={tag.text}
        color={tag.pill}
        textColor={tag.color}
        bold={tag.bold}
        style={{ marginVertical: 5 }}
      />
    )
  );
});

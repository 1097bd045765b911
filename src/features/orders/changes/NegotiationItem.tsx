/*
 * Shows one line of an order, with what is currently offered for it, and records the user's
 * answer. Answers go to the negotiation store under the line's index and return as `item.action`,
 * which sets the look of the line and its buttons. The one local state is whether the modal with
 * the other options is open. The rules for when a line can be answered or gets a divider are in
 * `lineRules`.
 */
import { useState } from 'react';
import { Image, Text, View } from '../../../components/uiKit';
import { useAppDispatch, useAppSelector } from '../../../store';
import { offerOf } from '../../../store/cartRules/changedOrder';
import { Creators as NegotiationActions } from '../../../store/negotiation';
import type { NegotiationLine } from '../../../types/orders';
import { formatMoney } from '../../../utils/formatMoney';
import { getImageFromProduct } from '../../../utils/productImage';
import { canAnswer, hasDivider, replacedBy, type Use } from './lineRules';
import { NegotiationModal } from './NegotiationModal';
import { NegotiationOption } from './NegotiationOption';
import { NegotiatonTag } from './NegotiatonTag';
import { lookOf, ProductTexts, Rule } from './ProductParts';

/**
 * `data` is the whole list because the divider and the replaced product depend on the line's
 * neighbours, not just on `item`.
 */
type Props = Use & { item: NegotiationLine; data: NegotiationLine[]; index: number };

/** A line of an order that awaits the user's answer, with the buttons to answer it. */
export function NegotiationItem({ item, data, index, isManipulate, isPrescriptionProblem }: Props) {
  const dispatch = useAppDispatch();
  const info = useAppSelector(state => state.negotiation.info);
  const [isChoosing, setChoosing] = useState(false);
  // Texts, price and quantity below come from the offer, whereas the picture and the tag come from
  // the line itself.
  const offer = offerOf(item);
  const isRefused = item.action === 'R';
  // A line tagged "Removido" looks struck out even if the user hasn't refused it. The text must
  // match exactly.
  const isOut = isRefused || item.tag_text === 'Removido';

  // "A" accepts and "R" refuses. For a prescription problem the buttons read "Manter" and
  // "Remover", but the same two values are stored.
  const answer = (action: 'A' | 'R') => dispatch(NegotiationActions.setAction(index, action));
  // Used both to open and to close the modal, and accepts the line either way. Someone who refused
  // it and then looks at the other options has thereby accepted it again, also when closing the
  // modal without picking another one.
  const openOptions = (isOpen: boolean) => {
    answer('A');
    setChoosing(isOpen);
  };
  // With no option or a single one there is nothing to choose between, so neither the third button
  // nor the modal is rendered.
  const options = item.item_options ?? [];
  // A line without an answer counts as accepted: undefined or "A" gives [true, false], and "R"
  // gives [false, true].
  const confirm: [boolean, boolean] = [!isRefused, isRefused];
  return (
    <View gap={10} pt="10px">
      <View row gap={12}>
        <Image source={{ uri: getImageFromProduct(item) }} width={65} height={65} resizeMode="contain" />
        <View flex={1} gap={6}>
          <ProductTexts product={offer} size={15} isOut={isOut}>
            {!!item.tag_text && (
              <NegotiatonTag tag={item.tag_text} color={item.tag_color} fontColor={item.tag_font_color} />
            )}
          </ProductTexts>
          <View row justifyContent="space-between">
            <Text bold {...lookOf(isOut)}>
              {formatMoney(offer.usedValue || offer.vl)}
            </Text>
            <Text {...lookOf(isOut)}>{`${offer.qtd ?? 0}X`}</Text>
          </View>
        </View>
      </View>
      {canAnswer(item, info, { isManipulate, isPrescriptionProblem }) && (
        <View row flexWrap="wrap" justifyContent="flex-end" gap={10}>
          <NegotiationOption
            text={isPrescriptionProblem ? 'Manter' : 'Aceitar'}
            confirm={confirm}
            onPress={() => answer('A')}
          />
          <NegotiationOption
            text={isPrescriptionProblem ? 'Remover' : 'Recusar'}
            confirm={confirm}
            onPress={() => answer('R')}
          />
          {options.length > 1 && !isPrescriptionProblem && (
            <NegotiationOption text="Outras opções" onPress={() => openOptions(true)} />
          )}
        </View>
      )}
      {hasDivider(data, index, info) && <Rule />}
      {options.length > 1 && (
        <NegotiationModal
          open={isChoosing}
          onRequestClose={() => openOptions(false)}
          options={options}
          removedItem={replacedBy(data, index)}
          itemIndex={index}
          mainItem={item}
        />
      )}
    </View>
  );
}

/*
 * Shows a dialog with the removed product, if there is one, above a list of its possible
 * replacements. It holds no state: the props it doesn't use itself are gathered in `line` and
 * spread onto each `Item`, which gets its option and position besides. The confirm button calls
 * the same callback as closing the dialog, so nothing is submitted from here.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { BtnGradientDefault } from '../../../components/buttons/BtnGradientDefault';
import { FadeModal } from '../../../components/dialogs/FadeModal';
import { Text, View } from '../../../components/uiKit';
import type { NegotiationItemOption, NegotiationLine } from '../../../types/orders';
import { formatMoney } from '../../../utils/formatMoney';
import { Item } from './Item';
import { NegotiatonTag } from './NegotiatonTag';
import { lookOf, ProductPicture, ProductTexts } from './ProductParts';

type Props = {
  open: boolean;
  /**
   * Also runs when "Confirmar" is pressed, so the caller can't tell a confirmation from a
   * dismissal by this call.
   */
  onRequestClose: () => void;
  /**
   * Applied after `flex: 0`, so a caller's own `flex` wins.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Each `id` serves as a React key and must be unique within the list.
   */
  options: NegotiationItemOption[];
  /** The removed product that the options replace. */
  removedItem?: NegotiationLine;
  itemIndex: number;
  /** The line that the options belong to. */
  mainItem: NegotiationLine;
};

/** Lets the user choose a replacement for a removed product. */
export function NegotiationModal({ open, onRequestClose, style, removedItem, ...line }: Props) {
  // `line` is spread after `item` and `index`, so a new prop with either name would override what
  // each `Item` is given here.
  return (
    <FadeModal open={open} onRequestClose={onRequestClose} label="Outras opções" style={[{ flex: 0 }, style]}>
      <View gap={12}>
        <Text subtitle bold accessibilityRole="header">
          Alteração realizada
        </Text>
        {removedItem && (
          <View row gap={12}>
            <ProductPicture product={removedItem} />
            <View flex={1} gap={6}>
              <ProductTexts product={removedItem} size={16} isOut>
                <NegotiatonTag tag="Removido" color="#FF7E7E" />
              </ProductTexts>
              <Text {...lookOf(true)}>{formatMoney(removedItem.value)}</Text>
            </View>
          </View>
        )}
        <Text subtitle bold accessibilityRole="header">
          Outras opções
        </Text>
        {line.options.map((option, index) => (
          <Item key={option.id} item={option} index={index} {...line} />
        ))}
        <BtnGradientDefault
          btnLabel="Confirmar"
          onPress={onRequestClose}
          btnSize={{ minHeight: 47 }}
          btnRadius={{ borderRadius: 8 }}
          btnTextSize={{ fontSize: 20 }}
        />
      </View>
    </FadeModal>
  );
}

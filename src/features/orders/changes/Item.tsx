/*
 * Renders one selectable option of an order's line, with buttons for the quantity if it is the
 * chosen one. It keeps no state: presses are dispatched to the negotiation store, and the new
 * choice or quantity comes back through the props. Two positions are in play, that of the line in
 * the order and that of the option within the line.
 */
import type { ImageRequireSource } from 'react-native';
import { appTheme } from '../../../components/theme';
import { Image, Text, TouchableOpacity, View } from '../../../components/uiKit';
import { useAppDispatch } from '../../../store';
import { Creators as NegotiationActions } from '../../../store/negotiation';
import type { NegotiationItemOption, NegotiationLine } from '../../../types/orders';
import { formatMoney } from '../../../utils/formatMoney';
import { NegotiatonTag } from './NegotiatonTag';
import { ProductPicture, ProductTexts, Rule } from './ProductParts';

/**
 * The bundler resolves images from literal paths, so these can't be put together from variables.
 */
const icMinus = require('../../../assets/icons/ic_minus.png') as ImageRequireSource;
const icPlus = require('../../../assets/icons/ic_plus.png') as ImageRequireSource;

type Props = {
  item: NegotiationItemOption;
  /**
   * Position within `options`, counted from 0; the option at 0 gets the tag "Recomendado".
   */
  index: number;
  options: NegotiationItemOption[];
  /**
   * Position of the line in the order, under which the store finds it.
   */
  itemIndex: number;
  /**
   * The line itself, read here for its `selectedOption`.
   */
  mainItem: NegotiationLine;
};

/** One option for a line of the order; the chosen option also shows its quantity. */
export function Item({ item, index, options, itemIndex, mainItem }: Props) {
  const dispatch = useAppDispatch();
  // Before the user has chosen, the first option counts as chosen, which is also the recommended
  // one.
  const isChosen = index === (mainItem.selectedOption ?? 0);
  // The border keeps its width of 2 and merely turns transparent, so choosing an option doesn't
  // shift the layout.
  const borderColor = isChosen ? appTheme.primary : 'transparent';
  return (
    <>
      <View p="8px" borderRadius={8} style={{ borderWidth: 2, borderColor }}>
        <TouchableOpacity
          row
          gap={12}
          accessibilityRole="radio"
          aria-checked={isChosen}
          onPress={() => dispatch(NegotiationActions.setSelectedOption(itemIndex, index))}
        >
          <ProductPicture product={item} />
          <View flex={1} gap={6}>
            <ProductTexts product={item} size={16}>
              {index === 0 && <NegotiatonTag tag="Recomendado" color="#84CF7D" fontColor={appTheme.white} />}
            </ProductTexts>
            <Text bold>{formatMoney(item.usedValue || item.vl)}</Text>
          </View>
        </TouchableOpacity>
        {isChosen && (
          <View row justifyContent="flex-end" alignItems="center" gap={20}>
            {item.qtd > 1 && (
              <Step
                label="Retirar item"
                icon={icMinus}
                onPress={() => dispatch(NegotiationActions.onSubstract(itemIndex))}
              />
            )}
            <Text bold accessibilityLiveRegion="polite">
              {item.qtd}
            </Text>
            <Step
              label="Adicionar item"
              icon={icPlus}
              onPress={() => dispatch(NegotiationActions.onAdd(itemIndex))}
            />
          </View>
        )}
      </View>
      {index < options.length - 1 && <Rule />}
    </>
  );
}

/**
 * A button beside the quantity. The actions behind it receive just the line's position, which is
 * enough because the buttons appear solely on the chosen option. The one for removing is left out
 * at a quantity of 1, so 1 is the lowest that can be reached from here.
 */
const Step = ({ label, icon, onPress }: { label: string; icon: ImageRequireSource; onPress: () => void }) => (
  <TouchableOpacity
    accessibilityLabel={label}
    onPress={onPress}
    size={32}
    alignItems="center"
    justifyContent="center"
  >
    <Image source={icon} width={15} height={15} resizeMode="contain" />
  </TouchableOpacity>
);

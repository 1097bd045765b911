/*
 * Draws one pressable banner and, if it has a free delivery value, writes that amount over the
 * picture. The text is placed by fractions of the banner's measured size, so it keeps its position
 * in the picture at any width. The size is known only after the first layout, which stores it in
 * state and so renders the banner again with the text.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import { SvgImage } from '../../../platform/svgImage';
import type { Banner } from '../../../types/home';
import { formatMoney } from '../../../utils/formatMoney';

type Props = {
  item: Banner;
  onPress: (banner: Banner) => void;
  /** This is a copy for the endless carousel; the original is elsewhere in the row. */
  isCopy?: boolean;
};

/**
 * A copy gets `tabIndex` -1, so that keyboard focus doesn't stop twice at the same banner, but a
 * press on it works like one on the original. A missing or zero `free_delivery_value` leaves the
 * picture without text.
 */
export function BannerItem({ item, onPress, isCopy = false }: Props) {
  // Zero means not measured yet: the text waits, or it would first appear in the corner. A banner
  // 372 wide is 182 high, which puts the text 141.36 from the left and 18.2 from the bottom.
  const [box, setBox] = useState({ width: 0, height: 0 });
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={item.acessibility_label}
      tabIndex={isCopy ? -1 : 0}
      onPress={() => onPress(item)}
    >
      <View style={styles.box} onLayout={({ nativeEvent }) => setBox(nativeEvent.layout)}>
        <SvgImage uri={item.banner_url} stretch />
        {!!item.free_delivery_value && box.height > 0 && (
          <FreeDeliveryText
            text={`Para compras a partir de ${formatMoney(item.free_delivery_value)}`}
            leftSize={box.width * 0.38}
            bottomSize={box.height * 0.1}
          />
        )}
      </View>
    </Pressable>
  );
}

type TextPlace = { leftSize: number; bottomSize: number; text: string };

/** The amount, written at the place that the picture leaves free for it. */
const FreeDeliveryText = ({ leftSize, bottomSize, text }: TextPlace) => (
  <Text
    minimum
    allowFontScaling={false}
    fontFamily={appTheme.Roboto}
    fontWeight="bold"
    color={appTheme.white}
    style={{ position: 'absolute', left: leftSize, bottom: bottomSize }}
  >
    {text}
  </Text>
);

const styles = StyleSheet.create({ box: { aspectRatio: 186 / 91, borderRadius: 12, overflow: 'hidden' } });

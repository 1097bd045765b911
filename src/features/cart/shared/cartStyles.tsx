/*
 * Builds the styled parts of the cart from a few factories, which bind a fixed look to a native
 * component and return a component that takes the usual props. The looks draw on the theme and on
 * two shared text styles, and shadows are chosen by platform when the module loads.
 */
import {
  Image,
  type ImageProps,
  type ImageStyle,
  Platform,
  Text,
  type TextProps,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { appTheme } from '../../../components/theme';

// The look that all blocks of the cart share: lines, payment, place, prescriptions, coupon and subsidy.

/** Makes a `View` with the given look. */
const box =
  (look: ViewStyle) =>
  ({ style, ...props }: ViewProps) => <View {...props} style={[look, style]} />;
/**
 * Takes `style` out of the props so that it can follow `look`: later entries win, so a caller can
 * override one property and keep the rest.
 */
const text =
  (look: TextStyle) =>
  ({ style, ...props }: TextProps) => <Text {...props} style={[look, style]} />;

/** Only Android draws `elevation`. */
const shadow = (elevation: number, boxShadow: string): ViewStyle =>
  Platform.OS === 'android' ? { elevation } : { boxShadow };

const medium = { fontFamily: appTheme.MontserratMedium, fontSize: appTheme.medium, color: appTheme.black };
/**
 * Spread before the other properties below, so that a part can replace the colour, as `Title`
 * does.
 */
const title = { fontFamily: appTheme.MontserratExtraBold, fontSize: appTheme.middle, color: appTheme.black };

export const CardView = box({
  padding: 10,
  marginBottom: 10,
  borderRadius: 5,
  backgroundColor: appTheme.white,
  ...shadow(2, '0px 2px 3px rgba(0, 0, 0, 0.1)'),
});
export const Container = box({ flex: 1, width: '100%', backgroundColor: appTheme.white });
export const PaymentView = box({ margin: 20 });
export const Payment = box({
  flexDirection: 'row',
  flex: 1,
  minHeight: 50,
  marginVertical: 20,
  alignItems: 'center',
  justifyContent: 'space-between',
});
export const SmallDivisor = box({ width: '100%', height: 1, backgroundColor: appTheme.gray });

const Band = box({ width: '100%', height: 15, backgroundColor: '#f5f5ff' });
/**
 * `noMargin` is taken out here and doesn't reach the `View`. The caller's `style` comes after the
 * margin and can still change it.
 */
export const Divisor = ({ noMargin, style, ...props }: ViewProps & { noMargin?: boolean }) => (
  <Band {...props} style={[{ marginTop: noMargin ? 0 : 10 }, style]} />
);

export const TitleBig = text({ ...title, margin: 10, marginLeft: 20 });
export const Title = text({ ...title, marginBottom: 20, color: appTheme.gray48 });
export const CardNumber = text({ ...medium, marginLeft: 10 });
export const ChangeCard = text({ ...title, textAlign: 'right', color: appTheme.primary });
export const SmallInfo = text({ ...medium, textAlign: 'left', marginLeft: 20, color: appTheme.nobel });

/**
 * The background shows through until the image is drawn, and wherever it is transparent.
 */
const flag: ImageStyle = { width: 40, height: 25, borderRadius: 7, backgroundColor: 'red' };
export const CardFlag = ({ style, ...props }: ImageProps) => <Image {...props} style={[flag, style]} />;

/** For parts that stay fixed above the page, such as the footer. */
export const shadowStyle = shadow(6, '0px 3px 4.65px rgba(52, 52, 52, 0.27)');

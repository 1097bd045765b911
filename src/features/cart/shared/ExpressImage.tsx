/*
 * Provides the bolt picture alone and as a button that depends on the cart state. A press only
 * sets a flag in the store; the explanation is not drawn here. The button sets its own label, role
 * and press handler after the caller's properties, so these can't be replaced from outside.
 */
import { Image } from 'react-native';
import { images } from '../../../components/images';
import { TouchableOpacity, type TouchableProps } from '../../../components/uiKit';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';

/**
 * Reads nothing from the store, so it shows the bolt even where express delivery isn't offered.
 */
export const ExpressImageComponent = ({ size = 25 }: { size?: number }) => (
  <Image
    source={images.bolt}
    style={{ width: size, height: size }}
    resizeMode="contain"
    progressiveRenderingEnabled
  />
);

/** Marks a product with express delivery; a press explains it. Hidden while the section offers no express delivery. */
export function ExpressImage({ disabled = false, ...props }: Omit<TouchableProps, 'children'>) {
  const dispatch = useAppDispatch();
  const isOffered = useAppSelector(state => state.cart.isExpressEnable);
  if (!isOffered) return null;
  return (
    <TouchableOpacity
      {...props}
      disabled={disabled}
      accessibilityRole={disabled ? 'image' : 'button'}
      accessibilityLabel="Expressa"
      onPress={() => dispatch(CartActions.setHasOpenExpressModal(true))}
    >
      <ExpressImageComponent />
    </TouchableOpacity>
  );
}

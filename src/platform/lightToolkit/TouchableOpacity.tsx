import {
  type CSSProperties,
  forwardRef,
  type KeyboardEvent,
  type MouseEvent,
  type ReactElement,
} from 'react';
import StyleSheet from 'react-native-web/dist/exports/StyleSheet';
import ToolkitTouchable from 'react-native-web/dist/exports/TouchableOpacity';
import { element, forElement, type Props } from './element';
import { box } from './View';

const styles = StyleSheet.create({
  view$raw: box,
  root: { transitionProperty: 'opacity', transitionDuration: '0.15s', userSelect: 'none' },
  actionable: { cursor: 'pointer', touchAction: 'manipulation' },
});

/** Props that only the toolkit's own component supports. */
const toolkitOnly = [
  'onLongPress',
  'onPressIn',
  'onPressOut',
  'delayPressIn',
  'delayPressOut',
  'delayLongPress',
];

type Made = { className: string; style?: CSSProperties };

const isButton = ({ currentTarget }: MouseEvent) => currentTarget.tagName === 'BUTTON';

/** Whether the space bar presses the element, too. On others it scrolls the page. */
const isChoice = (element: HTMLElement) => ['radio', 'checkbox'].includes(element.getAttribute('role') ?? '');

/** Lets the keyboard press elements other than `<button>`, which browsers don't do by themselves. */
function pressByKey(event: KeyboardEvent<HTMLElement>) {
  const { key, target, currentTarget } = event;
  if (target !== currentTarget || !(key === 'Enter' || (key === ' ' && isChoice(currentTarget)))) return;
  event.stopPropagation();
  // Otherwise the same key press would also press the element that gets the focus now.
  event.preventDefault();
  if (!event.repeat) currentTarget.click();
}

/** Dims by a rule of the page's style sheet while pressed. The toolkit's own component redraws twice a tap instead. */
const TouchableOpacity = forwardRef<unknown, Props>((given, ref) => {
  const { disabled, activeOpacity, focusable } = given;
  // Without a `tabIndex`, the toolkit sets it to -1 when a dialog returns the focus here: no key would reach it
  // again.
  const props = disabled || focusable === false ? given : { tabIndex: 0, ...given };
  const passed = ref || toolkitOnly.some(name => name in props) ? undefined : forElement(props);
  if (passed === undefined) return <ToolkitTouchable {...props} ref={ref} />;

  const onPress = props.onPress as ((event: MouseEvent) => void) | undefined;
  const own: Props = {
    children: props.children,
    onClick: (event: MouseEvent) => {
      if (!disabled || isButton(event)) event.stopPropagation();
      if (!disabled && !event.altKey) onPress?.(event);
    },
  };
  const look = [styles.view$raw, styles.root, !disabled && styles.actionable, props.style];
  const drawn = {
    ...passed,
    focusable: !disabled && props.focusable !== false,
    accessibilityDisabled: disabled,
  };
  if (disabled) Object.assign(drawn, { pointerEvents: 'box-none' });
  const { type: Element, props: made } = element('div', drawn, look, own) as ReactElement<
    Made,
    'div' | 'button'
  >;
  const pressed = activeOpacity === undefined ? undefined : { '--pressed': activeOpacity };
  return (
    <Element
      {...made}
      className={disabled ? made.className : `${made.className} touch`}
      style={pressed ? { ...made.style, ...pressed } : made.style}
      onKeyDown={Element === 'button' || disabled ? undefined : pressByKey}
    />
  );
});
TouchableOpacity.displayName = 'TouchableOpacity';

export default TouchableOpacity;

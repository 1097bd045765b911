import { useCallback, useLayoutEffect, useMemo, useReducer, useRef } from 'react';
import StyleSheet from 'react-native-web/dist/exports/StyleSheet';
import AnimatedProps from 'react-native-web/dist/vendor/react-native/Animated/nodes/AnimatedProps';
import type { Props } from './element';

/** Numbers that the browser is to have as they are. `false` for a style that a single element can't take. */
function write(element: HTMLElement, style: Props) {
  const isPlain = Object.values(style).every(value => typeof value !== 'object' || Array.isArray(value));
  if (isPlain) Object.assign(element.style, StyleSheet(style, { writingDirection: 'ltr' })[1]);
  return isPlain;
}

/**
 * What an animated component has now. Each frame of an animation goes straight to the page's element, where the
 * toolkit has React draw the component anew, and with that drop whatever else it was drawing in pieces.
 */
export default function useAnimatedProps(props: Props) {
  const [, draw] = useReducer((count: number) => count + 1, 0);
  const element = useRef<unknown>(null);
  const node = useMemo(() => {
    const made = new AnimatedProps(props, () => {
      const { style, ...others } = made.__getAnimatedValue() as { style?: Props };
      const target = element.current;
      const isOnlyStyle = style && Object.keys(others).length === 0 && target instanceof HTMLElement;
      if (!isOnlyStyle || !write(target, style)) draw();
    });
    return made;
  }, [props]);

  // The next node first: a value that nobody listens to any more would stop.
  const last = useRef<typeof node>(null);
  const isLeaving = useRef(false);
  useLayoutEffect(() => {
    isLeaving.current = false;
    return () => {
      isLeaving.current = true;
    };
  }, []);
  useLayoutEffect(() => {
    node.__attach();
    last.current?.__detach();
    last.current = null;
    return () => {
      if (isLeaving.current) node.__detach();
      else last.current = node;
    };
  }, [node]);

  const ref = useCallback((instance: unknown) => {
    element.current = instance;
  }, []);
  return [{ ...node.__getValue(), collapsable: false }, ref];
}

import { createElement, type ReactElement } from 'react';
import StyleSheet from 'react-native-web/dist/exports/StyleSheet';
import propsToComponent from 'react-native-web/dist/modules/AccessibilityUtil/propsToAccessibilityComponent';
import createDOMProps from 'react-native-web/dist/modules/createDOMProps';
import * as forwarded from 'react-native-web/dist/modules/forwardedProps';

export type Props = { [name: string]: unknown };

const passedOn: Props = {
  ...forwarded.defaultProps,
  ...forwarded.accessibilityProps,
  ...forwarded.clickProps,
};
Object.assign(passedOn, forwarded.focusProps, forwarded.keyboardProps, forwarded.mouseProps);
Object.assign(passedOn, forwarded.touchProps, { pointerEvents: true, onScroll: true, onWheel: true });

const leftToRight = { writingDirection: 'ltr' };

/** 'look' is drawn here, 'passed' goes to the page's element, 'toolkit' needs the toolkit's own component. */
type Kind = 'look' | 'passed' | 'ignored' | 'toolkit';

const kinds = new Map<string, Kind>([
  ['style', 'look'],
  ['children', 'look'],
]);

function kindOf(name: string) {
  let kind = kinds.get(name);
  if (!kind) {
    const isOfToolkit = /^(onLayout|href|hrefAttrs|lang|dir)$|Responder/.test(name);
    kind = isOfToolkit ? 'toolkit' : passedOn[name] ? 'passed' : 'ignored';
    kinds.set(name, kind);
  }
  return kind;
}

/**
 * Returns the props that go to the page's element: null if there are none, undefined if only the toolkit's own
 * component will do. Props whose value is undefined count, too: otherwise an element would switch components, and lose
 * its state, once they get a value.
 */
export function forElement(props: Props): Props | null | undefined {
  let passed: Props | null = null;
  for (const name in props) {
    const kind = kindOf(name);
    if (kind === 'toolkit') return undefined;
    if (kind === 'passed') {
      passed ??= {};
      passed[name] = props[name];
    }
  }
  return passed;
}

/** Creates an element of the page as the toolkit does, without the listeners that the toolkit's components attach. */
export function element(tag: string, passed: Props | null, style: unknown, own: Props): ReactElement {
  if (!passed) {
    const [className, inline] = StyleSheet(style, leftToRight);
    return createElement(tag, { ...own, className, style: inline });
  }
  const kind = propsToComponent(passed) || tag;
  return createElement(kind, { ...own, ...createDOMProps(kind, { ...passed, style }, leftToRight) });
}

/*
 * Holds the light components against the toolkit's own, so that one set can take the place of the
 * other. The first tests compare static markup, which needs no page. The later ones draw into a
 * page made by JSDOM, because presses, focus and keys need real elements and events. Each case is
 * written once as a function of a kit and then drawn with both.
 */
import { JSDOM } from 'jsdom';
import { act, type ReactElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import ToolkitImage from 'react-native-web/dist/exports/Image';
import ToolkitText from 'react-native-web/dist/exports/Text';
import ToolkitTouchable from 'react-native-web/dist/exports/TouchableOpacity';
import ToolkitView from 'react-native-web/dist/exports/View';
import LightImage from './Image';
import LightText from './Text';
import LightTouchable from './TouchableOpacity';
import LightView from './View';

const light = { View: LightView, Text: LightText, Image: LightImage, TouchableOpacity: LightTouchable };
const toolkit = {
  View: ToolkitView,
  Text: ToolkitText,
  Image: ToolkitImage,
  TouchableOpacity: ToolkitTouchable,
};

/**
 * Taken from the light set; the toolkit's set is cast to it, so both fit the same drawing
 * functions.
 */
type Kit = typeof light;

// Fails when an update changes the toolkit's own components.
test.each<[string, (kit: Kit) => ReactElement]>([
  ['a box', ({ View }) => <View style={[{ flex: 1 }, { marginTop: 4, opacity: 0.5 }]} />],
  [
    'a labelled box that takes no touches',
    ({ View }) => (
      <View accessibilityRole="image" accessibilityLabel="Foto" pointerEvents="none" testID="photo" />
    ),
  ],
  [
    'a box without a value for what the toolkit knows',
    ({ View }) => <View onLayout={undefined} collapsable />,
  ],
  ['words', ({ Text }) => <Text style={{ color: 'red' }}>R$ {10}</Text>],
  ['a heading', ({ Text }) => <Text accessibilityRole="header">Sua receita</Text>],
  [
    'words cut after a line, and after two',
    ({ View, Text }) => (
      <View>
        <Text numberOfLines={1}>Paracetamol</Text>
        <Text numberOfLines={2} selectable={false}>
          Paracetamol
        </Text>
      </View>
    ),
  ],
  [
    'words and a box within words',
    ({ View, Text }) => (
      <Text>
        Leia a <Text accessibilityRole="link">bula</Text>
        <View />
      </Text>
    ),
  ],
])('the light components draw %s as the toolkit does', (_, draw) => {
  // The markup contains class names and inline styles, so a difference in either fails the test,
  // not only one in tags or roles.
  expect(renderToStaticMarkup(draw(light))).toBe(renderToStaticMarkup(draw(toolkit as Kit)));
});

test.each<[string, object]>([
  ['with a name', { accessibilityLabel: 'Foto', style: { width: 40, margin: 4, resizeMode: 'contain' } }],
  ['that only decorates', { 'aria-hidden': true, testID: 'photo', style: { borderRadius: 20 } }],
])('a picture %s has the same box as the toolkit’s', (_, props) => {
  // Only the boxes are compared: ours holds an `<img>`, the toolkit's a background.
  const boxes = [light, toolkit].map(({ Image }) =>
    /<div[^>]*>/.exec(renderToStaticMarkup(<Image source={{ uri: '/photo.png' }} {...props} />)),
  );
  // The pattern finds the first `<div>`, which is the outer box with all its attributes.
  expect(boxes[0]?.[0]).toBe(boxes[1]?.[0]);
});

async function openPage() {
  // Each call makes a new page and replaces the globals, so the document and the events of a test
  // must come from the same call.
  const { window } = new JSDOM('<main></main>');
  const { document, HTMLElement, HTMLIFrameElement, KeyboardEvent } = window;
  Object.assign(globalThis, { document, HTMLElement, HTMLIFrameElement });
  // Imported only now, so that the globals are in place when the module first runs.
  const { createRoot } = await import('react-dom/client');
  return { document, KeyboardEvent, createRoot };
}

test('controls are found and pressed as with the toolkit', async () => {
  const { document, KeyboardEvent, createRoot } = await openPage();

  // Presses each named element by a tap and, if the tab key reaches it, by Enter. Returns what
  // each one is, what it tells a screen reader and whose handlers ran.
  async function tryAll({ Text, TouchableOpacity: Press }: Kit) {
    const pressed: string[] = [];
    // Each handler records its own name, so the list shows which element took a press, even when
    // it came from a child.
    const named = (testID: string) => ({ testID, onPress: () => pressed.push(testID) });
    const root = createRoot(document.querySelector('main') as HTMLElement);
    await act(async () =>
      root.render(
        <Press {...named('card')} accessibilityLabel="Paracetamol">
          <Text testID="words">R$ 10,00</Text>
          <Press {...named('button')} accessibilityRole="button" />
          <Press {...named('disabled button')} accessibilityRole="button" disabled />
          <Press {...named('disabled box')} disabled />
          <Press {...named('switch')} accessibilityRole="switch" aria-checked />
        </Press>,
      ),
    );
    const found = [...document.querySelectorAll<HTMLElement>('[data-testid]')].map(element => {
      const { tagName, tabIndex } = element;
      const told = ['role', 'aria-label', 'aria-checked', 'aria-disabled', 'disabled'].map(name =>
        element.getAttribute(name),
      );
      act(() => element.click());
      // Taking the names out also empties the list, so the key press below is recorded apart from
      // the tap.
      const byTap = pressed.splice(0);
      // The light component acts on "keydown"; "keyup" follows for a component that waits until
      // the key is released.
      for (const type of tabIndex === 0 ? ['keydown', 'keyup'] : []) {
        act(() => void element.dispatchEvent(new KeyboardEvent(type, { key: 'Enter', bubbles: true })));
      }
      return { tagName, tabIndex, told, byTap, byKey: pressed.splice(0) };
    });
    // The next kit is drawn into the same `<main>`, so this one has to leave it first.
    await act(async () => root.unmount());
    return found;
  }
  const [own, theirs] = [await tryAll(light), await tryAll(toolkit as Kit)];
  expect(own).toEqual(theirs);
  // In page order: a tap on the words reaches the card, one on the disabled button ends there, and
  // one on the disabled box goes on to the card.
  expect(own.map(({ byTap }) => byTap)).toEqual([['card'], ['card'], ['button'], [], ['card'], ['switch']]);
});

test.each([
  ['radio', true],
  ['checkbox', true],
  ['link', false],
] as const)('the space bar presses a %s: %s', async (role, isChosen) => {
  const { document, KeyboardEvent, createRoot } = await openPage();
  const root = createRoot(document.querySelector('main') as HTMLElement);
  const onPress = jest.fn();
  await act(async () => root.render(<LightTouchable accessibilityRole={role} onPress={onPress} />));
  // It must bubble to reach React's listener at the root, and without `cancelable` its
  // `defaultPrevented` would stay false in every case.
  const space = new KeyboardEvent('keydown', { key: ' ', bubbles: true, cancelable: true });
  act(() => void document.querySelector(`[role=${role}]`)?.dispatchEvent(space));
  expect(onPress).toHaveBeenCalledTimes(isChosen ? 1 : 0);
  // The page scrolls unless the event is prevented.
  expect(space.defaultPrevented).toBe(isChosen);
  await act(async () => root.unmount());
});

import { act, useState } from 'react';
import { Pressable, TouchableOpacity, View } from 'react-native';
import { doubleTapRule } from './doubleTaps';

jest.mock('react-native/src/private/webapis/dom/nodes/specs/NativeDOM', () => ({ linkRootNode: () => ({}) }));

type Handler = (element: unknown, event: string, details: object) => void;

// The phone's own renderer decides who gets a touch; the usual one of tests knows none. This is what it asks of a phone,
// and what it tells it: its handle of each element.
const elements = new Map<string, unknown>();
let tell: Handler;
const takers = jest.fn();
const phone = {
  createNode: (
    _tag: number,
    _view: string,
    _root: number,
    props: { testID: string } | null,
    element: unknown,
  ) => {
    if (props) elements.set(props.testID, element);
  },
  createChildSet: () => [],
  registerEventHandler: (handler: Handler) => {
    tell = handler;
  },
  setIsJSResponder: takers,
} as { [name: string]: unknown };
Object.assign(globalThis, {
  nativeFabricUIManager: new Proxy(phone, { get: (known, name: string) => known[name] ?? (() => undefined) }),
});
const phased = (name: string) => ({ phasedRegistrationNames: { bubbled: name, captured: `${name}Capture` } });
jest
  .requireActual('react-native/Libraries/Renderer/shims/ReactNativeViewConfigRegistry')
  .register('View', () => ({
    uiViewClassName: 'View',
    validAttributes: { testID: true },
    bubblingEventTypes: { topTouchStart: phased('onTouchStart'), topTouchEnd: phased('onTouchEnd') },
  }));
const renderer = jest.requireActual('react-native/Libraries/Renderer/implementations/ReactFabric-dev');

const opened = jest.fn();
const bought = jest.fn();

/** A press of the card brings a button to its place. */
function Page() {
  const [isOpen, setOpen] = useState(false);
  const [count, setCount] = useState(0);
  const open = () => {
    opened();
    setOpen(true);
  };
  return (
    <View {...doubleTapRule}>
      <Pressable testID="more" onPress={() => setCount(count + 1)}>
        <View testID="plus" />
        <View key={count} testID={`count ${count}`} />
      </Pressable>
      {isOpen ? (
        <TouchableOpacity testID="buy" onPress={bought} />
      ) : (
        <Pressable onPress={open}>
          <View testID="card" />
        </Pressable>
      )}
    </View>
  );
}

/** Long ago for the next test. */
let now = 0;

function touch(testID: string, after = 150, { x = 100, scrolled = 0 } = {}) {
  const element = elements.get(testID);
  const send = (event: string, pageY: number, isDown: boolean) => {
    const finger = { identifier: 0, pageX: x, pageY, timestamp: now };
    act(() => tell(element, event, { ...finger, changedTouches: [finger], touches: isDown ? [finger] : [] }));
  };
  now += after;
  send('topTouchStart', 300, true);
  now += 50;
  send('topTouchEnd', 300 + scrolled, false);
}

beforeEach(() => {
  now += 10_000;
  jest.clearAllMocks();
  elements.clear();
  act(() => renderer.render(<Page key={now} />, 1));
});

test('the second tap of a double one does nothing to what has come under the finger, and leaves lists free to scroll', () => {
  touch('card');
  expect(opened).toHaveBeenCalledTimes(1);
  takers.mockClear();
  touch('buy');
  expect(bought).not.toHaveBeenCalled();
  expect(takers).not.toHaveBeenCalled();
});

test.each([
  ['later', 500, {}],
  ['elsewhere', 150, { x: 160 }],
])('a tap %s counts', (_, after, place) => {
  touch('card');
  touch('buy', after, place);
  expect(bought).toHaveBeenCalledTimes(1);
});

test('quick taps on one control all count, whatever part of it they hit', () => {
  touch('plus');
  touch('count 1');
  touch('more');
  touch('plus');
  expect([...elements.keys()]).toContain('count 4');
});

test('whoever stops a list and taps is heard', () => {
  touch('more', 150, { scrolled: 200 });
  touch('card');
  expect(opened).toHaveBeenCalledTimes(1);
});

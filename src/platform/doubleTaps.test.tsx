/*
 * Runs `doubleTapRule` under React Native's real Fabric renderer, so that touches pass through its
 * actual responder system. A fake `nativeFabricUIManager` records created views by their `testID`
 * and receives the renderer's event handler; `touch` looks a view up there and sends it a press
 * and a release. A captured touch shows as a `setIsJSResponder` call for the outermost view. Time
 * is a plain counter, so each test decides exactly how fast its taps follow.
 */
import { act, useState } from 'react';
import { Pressable, TouchableOpacity, View } from 'react-native';
import { doubleTapRule } from './doubleTaps';

type Element = { type: unknown; return: Element | null };
type Handler = (element: unknown, event: string, details: object) => void;

// The usual test renderer sends no touches: this is the phone's own, and the mocks below stand in for the phone.
jest.mock('react-native/src/private/webapis/dom/nodes/specs/NativeDOM', () => ({
  linkRootNode: () => ({}),
  measure: () => undefined,
  getParentNode: ({ element }: { element: Element }) => {
    let parent = element.return;
    while (parent && typeof parent.type !== 'string') parent = parent.return;
    return parent;
  },
}));
const nodes = new Map<string, { element: Element }>();
const takers = jest.fn();
let tell: Handler;
const same = (node: object) => node;
Object.assign(globalThis, {
  nativeFabricUIManager: {
    createNode: (_tag: number, _view: string, _root: number, props: { testID: string }, element: Element) => {
      const node = { element };
      nodes.set(props?.testID, node);
      return node;
    },
    cloneNodeWithNewProps: same,
    cloneNodeWithNewChildren: same,
    cloneNodeWithNewChildrenAndProps: same,
    createChildSet: () => [],
    appendChild: () => undefined,
    appendChildToSet: () => undefined,
    completeRoot: () => undefined,
    registerEventHandler: (handler: Handler) => {
      tell = handler;
    },
    setIsJSResponder: takers,
  },
});
const phased = (name: string) => ({ phasedRegistrationNames: { bubbled: name, captured: `${name}Capture` } });
const bubblingEventTypes = { topTouchStart: phased('onTouchStart'), topTouchEnd: phased('onTouchEnd') };
const views = jest.requireActual('react-native/Libraries/Renderer/shims/ReactNativeViewConfigRegistry');
for (const name of ['View', 'AndroidTextInput']) {
  views.register(name, () => ({
    uiViewClassName: name,
    validAttributes: { testID: true },
    bubblingEventTypes,
  }));
}
/**
 * The renderer reads `nativeFabricUIManager` as it loads, so this has to come after the assignment
 * above.
 */
const renderer = jest.requireActual('react-native/Libraries/Renderer/implementations/ReactFabric-dev');
const TextInput = jest.requireActual('react-native/Libraries/Components/TextInput/TextInput').default;

const opened = jest.fn();
const bought = jest.fn();

/** Pressing the card replaces it with a list that holds a field and a button. */
function Page() {
  const [isOpen, setOpen] = useState(false);
  const [count, setCount] = useState(0);
  const open = () => {
    opened();
    setOpen(true);
  };
  return (
    <View testID="everything" {...doubleTapRule}>
      <Pressable testID="more" onPress={() => setCount(count + 1)}>
        <View testID="plus" />
        <View key={count} testID={`count ${count}`} />
      </Pressable>
      {isOpen ? (
        <View testID="list">
          <TextInput testID="field" />
          <TouchableOpacity testID="buy" onPress={bought} />
        </View>
      ) : (
        <Pressable onPress={open}>
          <View testID="card" />
        </Pressable>
      )}
    </View>
  );
}

/** Whether the view around everything has captured a touch. */
const isTaken = () => takers.mock.calls.some(([node]) => node === nodes.get('everything'));

let now = 0;

/**
 * `after` counts from the end of the previous touch; the finger then stays down for 50 ms.
 */
function touch(testID: string, after = 150, { x = 100, scrolled = 0 } = {}) {
  const element = nodes.get(testID)?.element;
  const send = (event: string, pageY: number, isDown: boolean) => {
    const finger = { identifier: 0, pageX: x, pageY, timestamp: now };
    // `touches` lists the fingers still down, so it is empty on release. `act` applies the state
    // changes, so the next touch finds the new views in `nodes`.
    act(() => tell(element, event, { ...finger, changedTouches: [finger], touches: isDown ? [finger] : [] }));
  };
  now += after;
  send('topTouchStart', 300, true);
  now += 50;
  send('topTouchEnd', 300 + scrolled, false);
}

beforeEach(() => {
  // The rule remembers the last tap across tests, so ten seconds keep their taps apart; the new
  // time, used as `key`, also gives each test a fresh page.
  now += 10_000;
  jest.clearAllMocks();
  nodes.clear();
  act(() => renderer.render(<Page key={now} />, 1));
});

test('a run of fast taps does not press a control that has just come under the finger', () => {
  touch('card');
  expect(opened).toHaveBeenCalledTimes(1);
  touch('buy');
  expect([bought.mock.calls.length, isTaken()]).toEqual([0, true]);
  // Each ignored tap prolongs the run: the third one starts 850 ms after the card's tap ended, but
  // only 300 ms after the tap before it.
  touch('buy', 300);
  touch('buy', 300);
  expect(bought).not.toHaveBeenCalled();
  touch('buy', 500);
  expect(bought).toHaveBeenCalledTimes(1);
});

test.each([
  ['later', 500, {}],
  ['elsewhere', 150, { x: 160 }],
])('a tap %s counts', (_, after, place) => {
  touch('card');
  touch('buy', after, place);
  expect(bought).toHaveBeenCalledTimes(1);
});

test.each(['list', 'field'])('a %s that comes under the finger gets its touches', name => {
  touch('card');
  touch(name);
  expect(isTaken()).toBe(false);
});

test('quick taps on one control all count, whatever part of it they hit', () => {
  touch('plus');
  // The count is the `key` of this inner view, so the second tap hits a view that didn't exist at
  // the first; both lie in the same control.
  touch('count 1');
  touch('more');
  touch('plus');
  expect([...nodes.keys()]).toContain('count 4');
});

test('a tap right after a scroll counts', () => {
  // The finger ends 200 away from where it started, so no tap is remembered, and the card's tap
  // 150 ms later has nothing to follow.
  touch('more', 150, { scrolled: 200 });
  touch('card');
  expect(opened).toHaveBeenCalledTimes(1);
});

/**
 * Simulates what a phone shows over the application: windows, system sheets and pickers, and alerts. They replace and
 * block one another as on a real phone.
 */
import { type ComponentType, createContext, useContext, useEffect, useState } from 'react';
import { AppState, type ModalProps, Platform } from 'react-native';

type Layer = { over?: Layer; name?: string; isAnimated?: boolean; isUncovering?: boolean };

const application: Layer = {};
const Below = createContext(application);
/** How long an iPhone's windows and sheets take to open or close. */
const MOVE_MS = 400;
let stillAt = 0;
const isMoving = () => Date.now() < stillAt;

function move({ isAnimated }: Layer) {
  if (isAnimated) stillAt = Date.now() + MOVE_MS;
}

/**
 * An iPhone's window. It never shows if it is opened while another window lies over the same layer, or while one
 * moves.
 */
export const iPhoneWindow = (Window: ComponentType<ModalProps>) =>
  function IPhoneWindow({ visible = true, ...props }: ModalProps) {
    const below = useContext(Below);
    const [own] = useState<Layer>({});
    own.name = props.accessibilityLabel;
    own.isAnimated = (props.animationType ?? 'none') !== 'none';
    const [isShown, setShown] = useState(false);
    useEffect(() => {
      if (!visible || below.over || isMoving()) return;
      below.over = own;
      move(own);
      setShown(true);
      return () => {
        const wasMoving = isMoving();
        below.over = undefined;
        below.isUncovering = own.isAnimated;
        // When several windows close at once, the phone closes the inner one first.
        queueMicrotask(() => {
          if (wasMoving || own.over || own.isUncovering) freeze(own);
          below.isUncovering = false;
          move(own);
        });
        setShown(false);
      };
    }, [visible, below, own]);
    return (
      isShown && (
        <Below value={own}>
          <Window {...props} />
        </Below>
      )
    );
  };

function freeze({ name }: Layer) {
  // Thrown outside React's rendering, where no error boundary hides it.
  setTimeout(() => {
    throw new Error(`The iPhone froze: "${name}" closed below another window, or while one moved.`);
  });
}

/** Opens a system sheet that gives the `answer`. On an iPhone it lies over everything until it closes. */
export async function overAll<Answer>(answer: Answer): Promise<Answer> {
  if (Platform.OS !== 'ios') return answer;
  if (isMoving()) return new Promise(() => undefined);
  let below = application;
  while (below.over) below = below.over;
  const sheet = { isAnimated: true };
  below.over = sheet;
  move(sheet);
  await new Promise(done => setTimeout(done, 2 * MOVE_MS));
  below.over = undefined;
  move(sheet);
  return answer;
}

type Alert = { text: string; buttons: Map<string, () => void>; onDisplaced?: () => void };

const alerts: Alert[] = [];

/** Presses a button of the alert in front and returns the alert's text; undefined if there is no such button. */
export function pressInAlert(button: string) {
  const alert = alerts.at(-1);
  const press = alert?.buttons.get(button);
  if (!press) return undefined;
  alerts.pop();
  press();
  return alert?.text;
}

const androidButtons = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };

type AndroidAlert = { title: string; message: string } & Partial<Record<keyof typeof androidButtons, string>>;
type IPhoneAlert = { title: string; message?: string; buttons: Record<string, string>[] };

export const alertModules = {
  /** On Android a new alert replaces the open one. An alert opened in the background never shows. */
  DialogManagerAndroid: {
    getConstants: () => ({ ...androidButtons, buttonClicked: 'buttonClicked', dismissed: 'dismissed' }),
    showAlert: (alert: AndroidAlert, _fail: unknown, tell: (action: string, button?: number) => void) => {
      if (AppState.currentState === 'background') return;
      const displaced = alerts.pop();
      const names = (Object.keys(androidButtons) as (keyof typeof androidButtons)[]).filter(
        name => alert[name],
      );
      alerts.push({
        text: `${alert.title} ${alert.message}`,
        buttons: new Map(
          names.map(name => [alert[name] ?? '', () => tell('buttonClicked', androidButtons[name])]),
        ),
        onDisplaced: () => tell('dismissed'),
      });
      displaced?.onDisplaced?.();
    },
  },
  /** On an iPhone a new alert lies over the open one. */
  AlertManager: {
    alertWithArgs: ({ title, message, buttons }: IPhoneAlert, answer: (button: string) => void) => {
      const named = buttons.length ? buttons.flatMap(Object.entries<string>) : [['0', 'OK']];
      alerts.push({
        text: `${title} ${message}`,
        buttons: new Map(named.map(([key, text]) => [text, () => answer(key)])),
      });
    },
  },
};

import { DeviceEventEmitter, Platform } from 'react-native';

/** What a test reads of the phone's user, and sets. */
export const user = {
  /** Says yes to whatever the phone asks. */
  isWilling: true,
  /** All that the phone has asked. */
  questions: [] as string[],
  /** What they have allowed. */
  allowed: new Set<string>(),
  /** They use no application that needs the position. */
  hasPositionOff: false,
};

const soon = () => new Promise(resolve => setTimeout(resolve, 10));
const tellState = (app_state: string) => DeviceEventEmitter.emit('appStateDidChange', { app_state });

/** A question lies over the application. */
async function ask(question: string) {
  user.questions.push(question);
  await soon();
  tellState(Platform.OS === 'android' ? 'background' : 'inactive');
  await soon();
  tellState('active');
  return user.isWilling;
}

let last: Promise<unknown> = Promise.resolve();

/** One question at a time. Android also opens, and closes by itself, one whose answer is known. */
function askPermission(permission: string) {
  const answer = last.then(async () => {
    const isKnown = Platform.OS === 'ios' && user.allowed.has(permission);
    if (isKnown || (await ask(permission))) user.allowed.add(permission);
    return { granted: user.allowed.has(permission) };
  });
  last = answer;
  return answer;
}

/** What a native module answers when it is asked about a permission; nothing to any other call. */
export function permissionCall(name: string) {
  const [, verb, permission] = /^(get|request)(\w+)PermissionsAsync$/.exec(name) ?? [];
  if (verb === 'request') return () => askPermission(permission);
  return verb && (async () => ({ granted: user.allowed.has(permission) }));
}

async function switchPositionOn() {
  if (user.hasPositionOff && !(await ask('Ativar localização?'))) throw new Error('The position is off');
  user.hasPositionOff = false;
}

/** Android's asks for the position's switch whenever it is read, unless it is told not to. */
export const positionModule = {
  enableNetworkProviderAsync: switchPositionOn,
  getLastKnownPositionAsync: async () => {
    if (!user.allowed.has('Foreground')) throw new Error('The position is not allowed');
    return null;
  },
  getCurrentPositionAsync: async ({ mayShowUserSettingsDialog = true }) => {
    if (mayShowUserSettingsDialog && Platform.OS === 'android') await switchPositionOn();
    if (user.hasPositionOff) throw new Error('The position is off');
    return { coords: { latitude: -23.5, longitude: -46.6 } };
  },
};

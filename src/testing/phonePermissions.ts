import { DeviceEventEmitter, Platform } from 'react-native';

/** The user of the simulated phone, whom tests set up and check. */
export const user = {
  /** Whether they allow whatever the phone asks. */
  isWilling: true,
  /** All questions that the phone has asked. */
  questions: [] as string[],
  /** The permissions that they have given. */
  allowed: new Set<string>(),
  /** Whether the phone's position service is switched off. */
  hasPositionOff: false,
};

const soon = () => new Promise(resolve => setTimeout(resolve, 10));
const tellState = (app_state: string) => DeviceEventEmitter.emit('appStateDidChange', { app_state });

/** Asks the user. Meanwhile the application isn't in front. */
async function ask(question: string) {
  user.questions.push(question);
  await soon();
  tellState(Platform.OS === 'android' ? 'background' : 'inactive');
  await soon();
  tellState('active');
  return user.isWilling;
}

let last: Promise<unknown> = Promise.resolve();

/** Asks one question at a time. Android also opens a question whose answer is known, and closes it by itself. */
function askPermission(permission: string) {
  const answer = last.then(async () => {
    const isKnown = Platform.OS === 'ios' && user.allowed.has(permission);
    if (isKnown || (await ask(permission))) user.allowed.add(permission);
    return { granted: user.allowed.has(permission) };
  });
  last = answer;
  return answer;
}

/** The method of a native module that reads or asks for a permission; undefined for the name of any other method. */
export function permissionCall(name: string) {
  const [, verb, permission] = /^(get|request)(\w+)PermissionsAsync$/.exec(name) ?? [];
  if (verb === 'request') return () => askPermission(permission);
  return verb && (async () => ({ granted: user.allowed.has(permission) }));
}

async function switchPositionOn() {
  if (user.hasPositionOff && !(await ask('Ativar localização?'))) throw new Error('The position is off');
  user.hasPositionOff = false;
}

/** On Android, reading the position asks the user to switch it on, unless `mayShowUserSettingsDialog` is false. */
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

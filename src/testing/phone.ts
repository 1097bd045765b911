/**
 * Replaces `setup.ts` for tests that draw the application as on a phone. The libraries run with their native files,
 * and only the phone's own modules are simulated. These allow everything, and their user picks a photo but no other
 * file.
 */
import { NativeModules } from 'react-native';
import { alertModules, overAll } from './phoneLayers';
import { permissionCall, positionModule } from './phonePermissions';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// The preset's own mock never reports a change.
jest.mock('react-native/Libraries/AppState/AppState', () =>
  jest.requireActual('react-native/Libraries/AppState/AppState'),
);

jest.mock('react-native/Libraries/Modal/Modal', () => {
  const usual = jest.requireActual('@react-native/jest-preset/jest/mocks/Modal').default;
  const { iPhoneWindow } = jest.requireActual('./phoneLayers');
  const isIPhone = jest.requireActual('react-native').Platform.OS === 'ios';
  return { __esModule: true, default: isIPhone ? iPhoneWindow(usual) : usual };
});

const answer = { granted: true, canceled: true };
const secrets = new Map<string, string>();
const photo = { canceled: false, assets: [{ uri: 'file:///photo.heic', width: 3000, height: 2000 }] };

function savePhoto() {
  const { File, Paths } = require('expo-file-system');
  const file = new File(Paths.cache, `${Math.random()}.jpg`);
  file.write('A photo');
  return { uri: file.uri, base64: file.base64Sync() };
}

/** Native modules whose exact answers the libraries need. */
const known: { [module: string]: object } = {
  ExpoSecureStore: {
    getValueWithKeyAsync: async (name: string) => secrets.get(name) ?? null,
    setValueWithKeyAsync: async (value: string, name: string) => void secrets.set(name, value),
    deleteValueWithKeyAsync: async (name: string) => void secrets.delete(name),
  },
  ActionSheetManager: {
    showShareActionSheetWithOptions: (_: object, _fail: () => void, done: (isShared: boolean) => void) =>
      overAll(false).then(done),
  },
  ExponentImagePicker: {
    launchCameraAsync: () => overAll(photo),
    launchImageLibraryAsync: () => overAll(photo),
  },
  ExpoWebBrowser: {
    openAuthSessionAsync: async (page: string) => {
      await overAll(undefined);
      const { data } = await jest.requireActual('axios').get(page);
      const [, link] = /href="(.+?)"/.exec(data) ?? [];
      return { type: 'success', url: link?.replaceAll('&amp;', '&') };
    },
  },
  ExpoImageManipulator: {
    manipulate: () => ({
      resize() {
        return this;
      },
      renderAsync: async () => ({ saveAsync: async () => savePhoto() }),
    }),
  },
  AppState: {
    getConstants: () => ({ initialAppState: 'active' }),
    getCurrentAppState: (tell: (state: object) => void) => tell({ app_state: 'active' }),
  },
  ShareModule: { share: async () => ({ action: 'dismissedAction' }) },
  ExpoLocation: positionModule,
  NotificationsServerRegistrationModule: { getRegistrationInfoAsync: async () => null },
  ExpoUpdates: { isEnabled: false, manifestString: '' },
};

/** A simulated native module that has every method it is asked for. */
const play = (name: string, base: object) =>
  new Proxy(Object.assign(base, known[name]), {
    get: (module, key) => {
      const own = Reflect.get(module, key);
      if (typeof own === 'function') return own.bind(module);
      if (own !== undefined || typeof key !== 'string' || key === 'then') return own;
      const onPermission = permissionCall(key);
      if (onPermission) return onPermission;
      return key.endsWith('Async') ? async () => answer : () => undefined;
    },
  });

Object.assign(NativeModules, alertModules);

for (const name of [
  'ActionSheetManager',
  'AppState',
  'KeyboardController',
  'ReactNativeBlobUtil',
  'RNCWebViewModule',
  'RNGoogleSignin',
  'RNMapsAirModule',
  'ShareModule',
]) {
  Object.assign(NativeModules, { [name]: play(name, { getConstants: () => ({}) }) });
}

const core = jest.requireMock('expo-modules-core');
const { requireOptionalNativeModule: ownStandIn } = core;
const modules = new Map<string, object>();

function requireModule(name: string) {
  // Only the framework's own try-out application has this module.
  if (name === 'ExpoGo') return null;
  // Some modules keep the preset's own mocks, because other code relies on those.
  const module =
    modules.get(name) ??
    (/Asset|Crypto|FileSystem|Font|Fetch/.test(name)
      ? ownStandIn(name)
      : play(name, new core.NativeModule()));
  modules.set(name, module);
  return module;
}
Object.assign(core, { requireNativeModule: requireModule, requireOptionalNativeModule: requireModule });

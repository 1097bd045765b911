import type { ConfigContext, ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidManifest, withGradleProperties } from 'expo/config-plugins';
import { require as load } from 'tsx/cjs/api';

// The framework itself reads no other TypeScript file than this one.
const { settings }: typeof import('./src/utils/settings') = load('./src/utils/settings.ts', __filename);

/** What only the native projects need; set like the other settings (`src/utils/settings.ts`). */
const nativeSettings = {
  /** The stores take each package only with a higher number than the last. */
  BUILD_NUMBER: process.env.EXPO_PUBLIC_BUILD_NUMBER ?? '1',
  /** Path of the push service's `google-services.json`. Android gets no push messages without it. */
  GOOGLE_SERVICES_FILE: process.env.EXPO_PUBLIC_GOOGLE_SERVICES_FILE ?? '',
  GOOGLE_MAPS_ANDROID_KEY: process.env.EXPO_PUBLIC_GOOGLE_MAPS_ANDROID_KEY ?? 'local-maps-key',
  /** Where the application looks for newer code of the same version. */
  UPDATES_URL: process.env.EXPO_PUBLIC_UPDATES_URL ?? '',
};

/** Nothing, a "false" in place of `PRODUCTION`, a dummy, or an address without encryption, which phones refuse. */
const unfit = /^$|^false$|^http:|^local|^[0() -]+$|\/id0+$/;

function refuseLocalDefaults() {
  const names = Object.entries({ ...settings, ...nativeSettings })
    .filter(([, value]) => unfit.test(value))
    .map(([key, value]) => `  EXPO_PUBLIC_${key} (now "${value}")`);
  if (names.length === 0) return;
  throw new Error(
    `These settings don't fit a release; docs/phone.md tells who hands them out:\n${names.join('\n')}`,
  );
}

const SHRINKER = 'android.enableMinifyInReleaseBuilds';

/**
 * A release of Android holds the same code as the builds that were tried: the shrinker would drop or rename what the
 * native part of a library calls by its name, and only some libraries tell it what that is.
 */
const withoutShrinker = (project: ExpoConfig) =>
  withGradleProperties(project, config => {
    config.modResults = config.modResults.map(line =>
      line.type === 'property' && line.key === SHRINKER ? { ...line, value: 'false' } : line,
    );
    return config;
  });

/**
 * Back-ups would bring alarms and notices back, but not the list of them: they would ring and nobody could end them.
 * `allowBackup` alone still lets some phones hand everything on to a new one.
 */
const withoutBackups = (project: ExpoConfig) =>
  withAndroidManifest(project, config => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(config.modResults);
    Object.assign(application.$, { 'android:dataExtractionRules': '@xml/no_backup' });
    return config;
  });

/** `app.json`, and what depends on the settings of the build. */
export default ({ config }: ConfigContext): ExpoConfig => {
  const isProduction = settings.PRODUCTION === 'true';
  // A release begins with the first, and Gradle and Xcode ask for its code with the second, maybe from a terminal that
  // never saw the settings.
  const isRelease = ['prebuild', 'export:embed'].some(command => process.argv.includes(command));
  if (isProduction || isRelease) refuseLocalDefaults();
  const { BUILD_NUMBER, GOOGLE_SERVICES_FILE, GOOGLE_MAPS_ANDROID_KEY, UPDATES_URL } = nativeSettings;
  const project: ExpoConfig = {
    ...(config as ExpoConfig),
    runtimeVersion: { policy: 'appVersion' },
    updates: UPDATES_URL ? { url: UPDATES_URL } : undefined,
    android: {
      ...config.android,
      versionCode: Number(BUILD_NUMBER),
      googleServicesFile: GOOGLE_SERVICES_FILE || undefined,
    },
    ios: { ...config.ios, buildNumber: BUILD_NUMBER },
    plugins: [
      ...(config.plugins ?? []),
      [
        'expo-notifications',
        // Android takes only the picture's shape; the launcher's icon would be a white blob.
        { mode: isProduction ? 'production' : 'development', icon: './src/assets/app/notice.png' },
      ],
      ['react-native-maps', { androidGoogleMapsApiKey: GOOGLE_MAPS_ANDROID_KEY }],
      [
        '@react-native-google-signin/google-signin',
        // Google's page comes back to the client's name read backwards.
        { iosUrlScheme: settings.GOOGLE_IOS_CLIENT_ID.split('.').reverse().join('.') },
      ],
    ],
  };
  return withoutBackups(withoutShrinker(project));
};

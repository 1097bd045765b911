import type { ConfigContext, ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidManifest, withGradleProperties } from 'expo/config-plugins';
import { require as load } from 'tsx/cjs/api';

// The framework can't read the TypeScript files that this file imports, so `tsx` loads the settings.
const { settings }: typeof import('./src/utils/settings') = load('./src/utils/settings.ts', __filename);

/** What only the native projects need; set like the other settings (`src/utils/settings.ts`). */
const nativeSettings = {
  /** The app stores accept a new package only with a higher number than the previous one. */
  BUILD_NUMBER: process.env.EXPO_PUBLIC_BUILD_NUMBER ?? '1',
  /** Path of the push service's `google-services.json`. Android gets no push messages without it. */
  GOOGLE_SERVICES_FILE: process.env.EXPO_PUBLIC_GOOGLE_SERVICES_FILE ?? '',
  GOOGLE_MAPS_ANDROID_KEY: process.env.EXPO_PUBLIC_GOOGLE_MAPS_ANDROID_KEY ?? 'local-maps-key',
  /** Where the application looks for newer code of the same version. */
  UPDATES_URL: process.env.EXPO_PUBLIC_UPDATES_URL ?? '',
};

/** Values unfit for a release: none, "false" as `PRODUCTION`, placeholders, and `http:`, which phones refuse. */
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
 * Turns off the code shrinker, so that a release of Android holds the same code as the builds that were tried. It would
 * drop or rename code that a library's native part calls by name, and only some libraries tell it which code that is.
 */
const withoutShrinker = (project: ExpoConfig) =>
  withGradleProperties(project, config => {
    config.modResults = config.modResults.map(line =>
      line.type === 'property' && line.key === SHRINKER ? { ...line, value: 'false' } : line,
    );
    return config;
  });

/**
 * Excludes all data from back-ups. They would restore alarms and notices without the list of them, so that the user
 * couldn't end them. With `allowBackup` alone, some phones would still copy everything to a new phone.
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
  // A release begins with `prebuild`. Gradle and Xcode then build its code with `export:embed`, maybe from a terminal
  // without the settings.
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
        // Google's page returns to the client id with its parts in reverse order.
        { iosUrlScheme: settings.GOOGLE_IOS_CLIENT_ID.split('.').reverse().join('.') },
      ],
    ],
  };
  return withoutBackups(withoutShrinker(project));
};

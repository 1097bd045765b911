// Makes the native projects of a release in a temporary folder, and checks that they contain its settings.
import { spawn } from 'node:child_process';
import { copyFileSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { root } from './lib/install.mjs';

const expected = [
  ['ios/Saluvia/Info.plist', '<string>com.googleusercontent.apps.release</string>'],
  ['ios/Saluvia/Info.plist', '<string>Light</string>'],
  ['ios/Saluvia/Info.plist', '<string>pt-BR</string>'],
  ['ios/Saluvia/Saluvia.entitlements', '<string>production</string>'],
  ['ios/Saluvia/Supporting/Expo.plist', 'https://release.test'],
  ['android/app/google-services.json', 'release-push'],
  ['android/app/src/main/AndroidManifest.xml', 'android:value="release"'],
  ['android/app/src/main/AndroidManifest.xml', 'https://release.test'],
  ['android/app/src/main/AndroidManifest.xml', 'android:allowBackup="false"'],
  ['android/app/src/main/AndroidManifest.xml', 'android:dataExtractionRules="@xml/no_backup"'],
  // `modules/alarms` reads its notices' icon there, too.
  ['android/app/src/main/AndroidManifest.xml', 'expo.modules.notifications.default_notification_icon'],
  ['android/app/src/main/res/values/strings.xml', 'expo_system_ui_user_interface_style'],
  ['android/gradle.properties', 'android.enableMinifyInReleaseBuilds=false'],
];

/** Resolves to an exit code and an output, like a tool that was run. */
export async function makeNativeProjects() {
  const project = mkdtempSync(join(tmpdir(), 'saluvia-native-'));
  const run = (tool, args, settings, cwd = project) => {
    const child = spawn(process.execPath, [join(root, 'node_modules', tool), ...args], {
      cwd,
      stdio: ['ignore', 'pipe', 'pipe'],
      env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', ...settings },
    });
    let output = '';
    child.stdout.on('data', text => (output += text));
    child.stderr.on('data', text => (output += text));
    return new Promise(done => child.on('close', code => done({ code, output })));
  };
  const expo = (args, settings) => run('expo/bin/cli', args, settings);
  try {
    for (const name of ['app.json', 'app.config.ts', 'package.json']) {
      copyFileSync(join(root, name), join(project, name));
    }
    for (const name of ['src', 'node_modules'])
      symlinkSync(join(root, name), join(project, name), 'junction');

    // Builds the code as Gradle does, from a terminal without the settings: this must fail and name all of them.
    const code = ['--platform', 'android', '--dev', 'false', '--bundle-output', join(project, 'code.js')];
    const refused = await expo(['export:embed', '--entry-file', 'index.ts', ...code], {});
    const asked = [...refused.output.matchAll(/(EXPO_PUBLIC_\w+) \(now "(.*)"\)/g)];
    if (refused.code === 0 || asked.length === 0) return { code: 1, output: refused.output };
    // docs/phone.md must name every setting: one that it leaves out stays unset here, which makes the next step fail.
    const page = readFileSync(join(root, 'docs/phone.md'), 'utf8');
    const isTold = name => page.includes(`\`${name.replace('EXPO_PUBLIC_', '')}\``);
    const settings = Object.fromEntries(
      asked
        .filter(([, name]) => isTold(name))
        .map(([, name, now]) => [name, /^(http:.*|)$/.test(now) ? 'https://release.test' : 'release']),
    );
    if (settings.EXPO_PUBLIC_PRODUCTION) settings.EXPO_PUBLIC_PRODUCTION = 'true';
    settings.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID = 'release.apps.googleusercontent.com';
    settings.EXPO_PUBLIC_GOOGLE_SERVICES_FILE = join(project, 'push.json');
    writeFileSync(
      settings.EXPO_PUBLIC_GOOGLE_SERVICES_FILE,
      '{"project_info":{"project_id":"release-push"}}',
    );

    const made = await expo(['prebuild', '--no-install'], settings);
    if (made.code !== 0) return made;
    const missing = expected.filter(
      ([file, text]) => !readFileSync(join(project, file), 'utf8').includes(text),
    );
    // Looks for our own modules as Gradle does, which silently leaves out a module that it doesn't find.
    const autolinking = 'expo-modules-autolinking/bin/expo-modules-autolinking.js';
    const link = command => run(autolinking, [command, '--platform', 'android', '--json'], {}, root);
    const linked = (await link('resolve')).output + (await link('react-native-config')).output;
    for (const name of ['alarms.AlarmPackage', 'guards.GuardPackage', 'guards.PagePackage']) {
      if (!linked.includes(`br.com.saluvia.${name}`)) missing.push(['The build', name]);
    }
    return { code: missing.length, output: missing.map(row => row.join(' lacks ')).join('\n') };
  } finally {
    rmSync(project, { recursive: true, force: true });
  }
}

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('expo-secure-store', () => {
  const secrets = new Map<string, string>();
  return {
    getItemAsync: async (name: string) => secrets.get(name) ?? null,
    setItemAsync: async (name: string, value: string) => void secrets.set(name, value),
    deleteItemAsync: async (name: string) => void secrets.delete(name),
  };
});

// These need a phone; tests get the browser's twins.
jest.mock('../platform/pushMessaging', () => require('../platform/pushMessaging.web'));
jest.mock('../platform/pdfView', () => require('../platform/pdfView.web'));
jest.mock('../platform/localNotifications', () => require('../platform/localNotifications.web'));
jest.mock('../platform/keyboard', () => require('../platform/keyboard.web'));
jest.mock('../components/inputs/KeyboardAwareScrollView', () =>
  require('../components/inputs/KeyboardAwareScrollView.web'),
);

// Only a phone or a browser can play an animation.
jest.mock('../platform/animationPlayer', () => ({ AnimationPlayer: () => null }));

// The real icons load their fonts after the first drawing, too late for a test.
jest.mock('../components/Icon', () => {
  const { createElement } = require('react');
  const { View } = require('react-native');
  return {
    Icon: ({ name, accessibilityLabel }: { name: string; accessibilityLabel?: string }) =>
      createElement(View, { testID: `icon.${name}`, accessibilityLabel }),
  };
});

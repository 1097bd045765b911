/*
 * Turns the files of a folder into screens, each with its own address and an entry in a list to
 * press. All three come from the one `groups` array, so they can't disagree, and a group's code is
 * fetched only when its screen is drawn. The page brings its own navigation container, since it is
 * shown in place of the app's frame.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, lazy, type ReactNode, Suspense, useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AppHeader } from '../components/headers/AppHeader';
import { loadLaterFonts } from '../components/theme/loadFonts';
import { ScrollView, Text, TouchableOpacity } from '../components/uiKit';
import { useNavigation } from '../utils/useNavigation';

/**
 * Every shared component in all its states, for development builds only: open /components. Each file in
 * `groups` is a group, found by itself: its default export draws `Sample`s and is shown at
 * /components/<file name>.
 */
type Files = { keys: () => string[]; (key: string): Promise<{ default: ComponentType }> };
type FolderRequire = { context: (folder: string, recursive: boolean, names: RegExp, mode: 'lazy') => Files };

/**
 * The bundler resolves this call while it builds, so the arguments have to stay literals. The cast
 * only adds the type of `context`.
 */
const files = (require as unknown as FolderRequire).context('./groups', false, /\.tsx$/, 'lazy');
/**
 * Strips both ends of the key: './buttons.tsx' becomes 'buttons', which serves as route name,
 * address and header title.
 */
const groups = files.keys().map(key => ({
  name: key.replace(/^\.\/|\.tsx$/g, ''),
  Group: lazy(() => files(key)),
}));

const { Navigator, Screen } = createNativeStackNavigator();

/**
 * With `Index` as the initial route, a group opened directly by its address still has the list
 * beneath it to go back to.
 */
const linking = {
  prefixes: [],
  config: {
    initialRouteName: 'Index' as const,
    screens: {
      Index: 'components',
      ...Object.fromEntries(groups.map(({ name }) => [name, `components/${name}`])),
    },
  },
};

/**
 * Wraps each screen separately, so a group that is still loading shows the dots in its own place
 * only.
 */
const layout = ({ children }: { children: ReactNode }) => (
  <Suspense fallback={<Text>…</Text>}>{children}</Suspense>
);

export default function ComponentPage() {
  useEffect(() => {
    // The app's frame, which otherwise loads these fonts, isn't mounted while this page is shown.
    loadLaterFonts();
  }, []);
  // Only the list and the groups are routes here. A sample that navigates elsewhere just prints
  // what it would have opened.
  return (
    <SafeAreaProvider>
      <NavigationContainer
        linking={linking}
        onUnhandledAction={action => console.info('Would open', action.payload)}
      >
        <Navigator
          screenLayout={layout}
          screenOptions={({ route }) => ({
            header: () =>
              route.name === 'Index' ? <AppHeader /> : <AppHeader back customText={route.name} />,
          })}
        >
          <Screen name="Index" component={Index} />
          {groups.map(({ name, Group }) => (
            <Screen key={name} name={name} component={Group} />
          ))}
        </Navigator>
      </NavigationContainer>
    </SafeAreaProvider>
  );
}

function Index() {
  const navigation = useNavigation();
  return (
    <ScrollView flex={1} px={20}>
      {groups.map(({ name }) => (
        <TouchableOpacity key={name} onPress={() => navigation.navigate(name)} py="12px">
          <Text>{name}</Text>
        </TouchableOpacity>
      ))}
    </ScrollView>
  );
}

import type { ReactElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import ToolkitText from 'react-native-web/dist/exports/Text';
import ToolkitView from 'react-native-web/dist/exports/View';
import LightText from './Text';
import LightView from './View';

const light = { View: LightView, Text: LightText };
const toolkit = { View: ToolkitView, Text: ToolkitText };

type Kit = typeof light;

// An update of the toolkit that changes its own components shows here.
test.each<[string, (kit: Kit) => ReactElement]>([
  ['a box', ({ View }) => <View style={[{ flex: 1 }, { marginTop: 4, opacity: 0.5 }]} />],
  [
    'a labelled box that takes no touches',
    ({ View }) => (
      <View accessibilityRole="image" accessibilityLabel="Foto" pointerEvents="none" testID="photo" />
    ),
  ],
  [
    'a box without a value for what the toolkit knows',
    ({ View }) => <View onLayout={undefined} collapsable />,
  ],
  ['words', ({ Text }) => <Text style={{ color: 'red' }}>R$ {10}</Text>],
  ['a heading', ({ Text }) => <Text accessibilityRole="header">Sua receita</Text>],
  [
    'words cut after a line, and after two',
    ({ View, Text }) => (
      <View>
        <Text numberOfLines={1}>Paracetamol</Text>
        <Text numberOfLines={2} selectable={false}>
          Paracetamol
        </Text>
      </View>
    ),
  ],
  [
    'words and a box within words',
    ({ View, Text }) => (
      <Text>
        Leia a <Text accessibilityRole="link">bula</Text>
        <View />
      </Text>
    ),
  ],
])('the light components draw %s as the toolkit does', (_, draw) => {
  expect(renderToStaticMarkup(draw(light))).toBe(renderToStaticMarkup(draw(toolkit as Kit)));
});

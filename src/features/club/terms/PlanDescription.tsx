import { StyleSheet } from 'react-native';
import { Dot } from '../../../components/texts/TextList';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import { openAddress } from '../../../platform/openAddress';
import { type Block, readPlanText } from './planText';

/** The terms of a plan, written in HTML by the partner. */
export const PlanDescription = ({ html }: { html?: string | null }) => (
  <View mt="10px">
    {readPlanText(html ?? '').map((block, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the text is fixed, and two blocks may hold the same
      <Paragraph key={place} {...block} />
    ))}
  </View>
);

const sizes = { h1: 36, h2: 23, h3: 20, h4: 19, h5: 18 };

function Paragraph({ kind, pieces }: Block) {
  const isHeading = kind in sizes;
  // Each piece sets its own style, because the kit's texts don't inherit any.
  const look = isHeading
    ? { size: sizes[kind as keyof typeof sizes], fontFamily: appTheme.MontserratExtraBold }
    : {};
  const text = (
    <Text
      {...look}
      accessibilityRole={isHeading ? 'header' : undefined}
      center={kind === 'p'}
      style={[styles.text, kind === 'p' && styles.paragraph]}
    >
      {pieces.map(({ text, bold, italic, link }, place) => (
        <Text
          // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place
          key={place}
          {...look}
          bold={bold}
          color={link ? appTheme.blue : undefined}
          onPress={link ? () => openAddress(link) : undefined}
          style={italic && styles.italic}
        >
          {text}
        </Text>
      ))}
    </Text>
  );
  if (kind !== 'li') return text;
  return (
    <View row gap={10}>
      <Dot />
      <View flex={1}>{text}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { marginBottom: 10 },
  paragraph: { marginTop: 20 },
  italic: { fontStyle: 'italic' },
});

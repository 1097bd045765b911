/*
 * Sets a dot beside a marked-up text, whose bold pieces and links ApiText draws. The caller's
 * style follows the default width and can replace it; other properties go on to ApiText.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApiText } from './ApiText';

type Props = Omit<ComponentProps<typeof ApiText>, 'text'> & {
  /** Marked-up text. */
  item: string;
};

/** One line of a bulleted list. */
export function TextList({ item, style, ...rest }: Props) {
  return (
    <View style={styles.line}>
      <Dot />
      <View style={styles.text}>
        <ApiText text={item} style={[{ width: '95%' }, style]} {...rest} />
      </View>
    </View>
  );
}

/**
 * The radius is half the size, which makes a circle.
 */
export const Dot = () => <View style={styles.dot} />;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', marginTop: 10 },
  text: { flex: 1, marginLeft: 10 },
  dot: { width: 5, height: 5, marginTop: 7, borderRadius: 2.5, backgroundColor: '#343434' },
});

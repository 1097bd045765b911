import { Pressable, StyleSheet, View } from 'react-native';
import { appTheme } from '../theme';
import { Text } from '../uiKit';
import { ComponentCheckbox } from './ComponentCheckbox';

type Props = {
  /** The words before the link, such as "Li e concordo com os". */
  text: string;
  /** The words that open the document. */
  link: string;
  checked: boolean;
  onPress: () => void;
  onPressLink: () => void;
};

/** A box to tick for a document that can be read first. */
export const AcceptTerm = ({ text, link, checked, onPress, onPressLink }: Props) => (
  <View style={styles.row}>
    <ComponentCheckbox checked={checked} onPress={onPress} accessibilityLabel={`${text} ${link}`} />
    {/* A finger can press the words, too; keyboards and screen readers use the box. */}
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.words}>
      <Text style={styles.text}>
        {text}{' '}
        <Text
          bold
          accessibilityRole="link"
          color={appTheme.electricBlue}
          onPress={onPressLink}
          style={{ textDecorationLine: 'underline' }}
        >
          {link}
        </Text>
      </Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: 10 },
  words: { flex: 1, marginLeft: 12 },
  text: { lineHeight: 24 },
});

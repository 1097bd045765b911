import { StyleSheet, View } from 'react-native';
import { ComponentCheckbox } from '../../components/inputs/ComponentCheckbox';
import { appTheme } from '../../components/theme';
import { Text } from '../../components/uiKit';

type Props = {
  /** Before the link, such as "Li e concordo com os". */
  text: string;
  /** Opens the document. */
  link: string;
  checked: boolean;
  onPress: () => void;
  onPressLink: () => void;
};

/** A box to tick for a document that can be read first. */
export const AcceptTerm = ({ text, link, checked, onPress, onPressLink }: Props) => (
  <View style={styles.row}>
    <ComponentCheckbox checked={checked} onPress={onPress} accessibilityLabel={`${text} ${link}`} />
    <Text style={styles.text}>
      {text}{' '}
      <Text bold color={appTheme.blue} onPress={onPressLink} style={{ textDecorationLine: 'underline' }}>
        {link}
      </Text>
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: 10 },
  text: { flex: 1, marginLeft: 12, lineHeight: 24 },
});

/*
 * Lays out a quantity between its buttons and leaves every change to the callbacks: it keeps no
 * state, so the number moves only when the parent passes a new qtd. A gift has neither plus nor
 * minus, just the trash button and the number, with wider margins around it.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';

type Props = {
  /**
   * Left out, it counts as 1, which brings up the trash button.
   */
  qtd?: number;
  /** A gift, whose quantity the coupon decides. */
  present?: boolean;
  onAdd?: () => void;
  onSubstract?: () => void;
  /**
   * Called from the trash button, so at a quantity of 1 or less, and for a gift at any quantity.
   */
  onRemove?: () => void;
};

/** Changes a line's quantity. At 1 a trash button, which removes the line, replaces the minus. */
export const Qtd = ({ qtd = 1, present = false, onAdd, onSubstract, onRemove }: Props) => (
  <View row alignItems="center">
    {qtd > 1 && !present ? (
      <TouchableOpacity
        accessibilityLabel="Diminuir a quantidade"
        onPress={onSubstract}
        style={styles.control}
      >
        <Icon family="SimpleLineIcons" name="minus" color={appTheme.gray48} />
      </TouchableOpacity>
    ) : (
      <Trash remove={onRemove} />
    )}
    <View accessibilityLiveRegion="polite" style={[styles.box, { marginHorizontal: present ? 25 : 7 }]}>
      <Text middle color={appTheme.gray48} accessibilityLabel={`Quantidade: ${qtd}`}>
        {qtd}
      </Text>
    </View>
    {!present && (
      <TouchableOpacity accessibilityLabel="Aumentar a quantidade" onPress={onAdd} style={styles.control}>
        <Icon family="SimpleLineIcons" name="plus" color={appTheme.gray48} />
      </TouchableOpacity>
    )}
  </View>
);

export const Trash = ({ remove }: { remove?: () => void }) => (
  <TouchableOpacity accessibilityLabel="Excluir" onPress={remove} style={styles.control}>
    <Icon family="FontAwesome" name="trash-o" color={appTheme.gray48} />
  </TouchableOpacity>
);

/**
 * The minimum size keeps a button easy to hit when its icon is smaller than 24 by 24.
 */
const styles = StyleSheet.create({
  control: { minWidth: 24, minHeight: 24, alignItems: 'center', justifyContent: 'center' },
  box: { paddingHorizontal: 15, borderWidth: 1, borderRadius: 5, borderColor: appTheme.grey20 },
});

/*
 * Draws a checkbox whose state lives entirely in the store. A press dispatches the opposite of the
 * current `checkLab`, and the new value comes back through the selector to redraw the box. The
 * question depends on `hasMedicine` from the cart, while the answer is read from the persisted
 * cart.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../../components/Icon';
import { appTheme } from '../../components/theme';
import { Text, TouchableOpacity, View } from '../../components/uiKit';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as PersistedCartActions } from '../../store/persistedCart';

/** Asks whether the buyer accepts an equivalent from another laboratory. Shown only for medicines: nothing else has one. */
export function LabCheckbox() {
  const dispatch = useAppDispatch();
  // Belongs to another slice than the answer. Hiding the question dispatches nothing, so this
  // component leaves the earlier answer as it was.
  const hasMedicine = useAppSelector(state => state.cart.hasMedicine);
  const checkLab = useAppSelector(state => state.persistedCart.checkLab);
  // Placed after the three hooks, because their number must not change between renders when a
  // medicine is added or removed.
  if (!hasMedicine) return null;
  return (
    <TouchableOpacity
      row
      accessibilityRole="checkbox"
      aria-checked={checkLab}
      onPress={() => dispatch(PersistedCartActions.setCheckLab(!checkLab))}
      style={styles.row}
    >
      <View style={[styles.box, checkLab && styles.checked]}>
        {checkLab && <Icon family="MaterialIcons" name="check" size={18} color={appTheme.white} />}
      </View>
      <Text flex={1}>
        Aceito receber medicamento equivalente Genérico, Referência ou Similar em caso de indisponibilidade do
        produto solicitado.
      </Text>
    </TouchableOpacity>
  );
}

/**
 * The border takes the fill's colour when checked, so the box becomes one solid square behind the
 * white mark.
 */
const styles = StyleSheet.create({
  row: { margin: 20, gap: 12, alignItems: 'center' },
  box: {
    width: 24,
    height: 24,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: appTheme.nobel,
    backgroundColor: appTheme.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  checked: { borderColor: appTheme.primary, backgroundColor: appTheme.primary },
});

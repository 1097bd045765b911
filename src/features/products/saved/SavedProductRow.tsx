import { ActivityIndicator, StyleSheet } from 'react-native';
import { images } from '../../../components/images';
import { appTheme } from '../../../components/theme';
import { Dot, Image, Text, TouchableOpacity, View } from '../../../components/uiKit';
import { showAlert } from '../../../platform/alert';
import type { SavedProduct } from '../../../services/savedProducts';
import { dateInWords } from '../../../utils/dates';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { withoutGaps } from '../shared/productCardRules';
import { Touch } from '../shared/Touch';

type Props<Entry> = {
  medicine: Entry;
  onPress: () => void;
  /** Resolves once the entry is deleted, or deleting it has failed. */
  onPressDelete: (medicine: Entry) => Promise<void>;
};

export function SavedProductRow<Entry extends SavedProduct>({
  medicine,
  onPress,
  onPressDelete,
}: Props<Entry>) {
  const [isDeleting, run] = useOneAtATime();
  const strength = withoutGaps(medicine.cc);
  const form = withoutGaps(medicine.fm);

  const ask = () =>
    showAlert(
      'Saluvia',
      'Deseja excluir este item?',
      [
        { text: 'Cancelar', style: 'cancel' },
        { text: 'OK', onPress: () => run(() => onPressDelete(medicine)) },
      ],
      { cancelable: false },
    );

  return (
    <View row style={styles.row}>
      <TouchableOpacity flex={1} onPress={onPress}>
        {!!dateInWords(medicine.dt) && <Text mediumTiny>{dateInWords(medicine.dt)}</Text>}
        <Text fontFamily={appTheme.MontserratExtraBold}>{medicine.nm}</Text>
        {!!medicine.fab && <Text>{medicine.fab}</Text>}
        <View row flexWrap="wrap" alignItems="center">
          {!!strength && <Text>{strength}</Text>}
          {!!strength && !!form && <Dot />}
          {!!form && <Text>{form}</Text>}
        </View>
      </TouchableOpacity>
      {isDeleting ? (
        <ActivityIndicator size="small" color={appTheme.dark} accessibilityLabel="Excluindo" />
      ) : (
        <Touch accessibilityLabel={`Excluir ${medicine.nm ?? 'produto'}`} onPress={ask} style={styles.trash}>
          <Image source={images.trash} style={{ width: 20, height: 20 }} resizeMode="contain" />
        </Touch>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    padding: 15,
    gap: 15,
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: appTheme.gray89,
    backgroundColor: appTheme.white,
  },
  trash: { minWidth: 24, minHeight: 24, alignItems: 'center', justifyContent: 'center' },
});

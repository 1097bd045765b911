/*
 * Shows one store as a card with its name, address, optional details and distance. Pressing the
 * button is left to the caller.
 */
import { StyleSheet } from 'react-native';
import { ComponentButtonOutline } from '../../../components/buttons/ComponentButtonOutline';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { PartnerStore } from '../../../types/membership';
import { distanceText } from './distanceText';

type Props = { drugstore: PartnerStore; onPress: () => void };

/**
 * The hook passes on only stores with a `distmt`, which matters here: the fallback to an empty
 * text would read "Aprox. 0.0 metros de você", since an empty text converts to zero.
 */
export const SubsDrugstoreItem = ({ drugstore, onPress }: Props) => (
  <View elevation={3} style={styles.card}>
    <Text fontFamily={appTheme.MontserratExtraBold}>{drugstore.nm}</Text>
    <Text>{drugstore.end}</Text>
    {!!drugstore.fn && <Text>{drugstore.fn}</Text>}
    {!!drugstore.so && <Text fontFamily={appTheme.MontserratExtraBold}>{drugstore.so}</Text>}
    <View row alignItems="center" gap={12} mt="8px">
      <ComponentButtonOutline label="Ir na farmácia" onPress={onPress} />
      <Text mediumTiny flex={1}>
        {distanceText(drugstore.distmt ?? '')}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: 4,
    padding: 15,
    marginTop: 15,
    marginHorizontal: 15,
    borderRadius: 10,
    backgroundColor: appTheme.white,
  },
});

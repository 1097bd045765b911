/*
 * Draws the part of the chooser for adding an address: a heading, a row that opens the search and
 * a row that starts from the phone's position. The components keep no state, and a press goes
 * straight to the parent's callback. The heading and the position row are exported because the
 * list of places and the search draw them too.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';

type RowProps = { onPress: () => void; address?: string };

/**
 * The inline radius follows `styles.card` in the array, so its 10 wins over the card's 7. The
 * second text appears only once `address` has content.
 */
export const MyLocationRow = ({ onPress, address }: RowProps) => (
  <TouchableOpacity row onPress={onPress} style={[styles.card, { borderRadius: 10 }]}>
    <Icon family="MaterialIcons" name="my-location" size={24} />
    <View flex={1} ml="10px">
      <Text bold>Usar localização atual</Text>
      {!!address && <Text>{address}</Text>}
    </View>
  </TouchableOpacity>
);

type Props = { onSearch: () => void; onPressMyLocation: () => void; myLocation?: string };

/** The two ways to add an address: by search, or from the phone's position. */
export const CreateAddress = ({ onSearch, onPressMyLocation, myLocation }: Props) => (
  <>
    <Heading>Novo endereço</Heading>
    <TouchableOpacity row onPress={onSearch} style={styles.card}>
      <Icon family="FontAwesome" name="search" size={18} color="#088ABE" />
      <Text ml="10px" color={appTheme.gray44}>
        Inserir novo endereço
      </Text>
    </TouchableOpacity>
    <MyLocationRow onPress={onPressMyLocation} address={myLocation} />
  </>
);

export const Heading = ({ children }: { children: string }) => (
  <Text bold accessibilityRole="header" color={appTheme.gray44} mt="20px" mx="15px" mb="5px">
    {children}
  </Text>
);

const styles = StyleSheet.create({
  card: {
    marginVertical: 7,
    marginHorizontal: 15,
    padding: 15,
    borderRadius: 7,
    alignItems: 'center',
    backgroundColor: appTheme.white,
    boxShadow: '0px 1px 5px rgba(0, 0, 0, 0.2)',
  },
});

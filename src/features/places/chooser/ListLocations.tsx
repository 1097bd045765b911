/*
 * Renders one headed list, either of pick-up points or of saved addresses, and marks the row that
 * matches the delivery choice in the persisted cart. Each place is paired with its `isPickUp` flag
 * as a `ListedPlace`, from which the helpers pick the right fields and which `choose` receives on
 * a press. Nothing here writes to the store, so the mark moves only when the stored choice
 * changes.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { useAppSelector } from '../../../store';
import type { PickUpPoint, SavedAddress } from '../../../types/addresses';
import type { DeliveryChoice } from '../../../types/delivery';
import { isOn } from '../../../utils/amounts';
import { Heading } from './CreateAddress';
import type { ListedPlace } from './choiceRules';

/**
 * The union ties the options callback to saved addresses: pick-up points can't be given one, so
 * their rows have no options button.
 */
type Props = {
  choose: (listed: ListedPlace) => void;
} & (
  | { isPickUp: true; places: PickUpPoint[]; openOptions?: undefined }
  | { isPickUp: false; places: SavedAddress[]; openOptions: (address: SavedAddress) => void }
);

/** The company's pick-up points or the user's addresses. */
export function ListLocations({ places, isPickUp, choose, openOptions }: Props) {
  const current = useAppSelector(state => state.persistedCart.delivery);
  return (
    <>
      <Heading>{isPickUp ? 'Na empresa' : 'Meus endereços'}</Heading>
      {places.map(place => {
        // The cast is needed because, inside the callback, TypeScript no longer links the type of
        // `place` to the value of `isPickUp`.
        const listed = { isPickUp, place } as ListedPlace;
        return (
          <LocationItem
            key={place.id}
            listed={listed}
            isSelected={isCurrent(current, listed)}
            onPress={() => choose(listed)}
            onPressOptions={openOptions && (() => openOptions(place as SavedAddress))}
          />
        );
      })}
    </>
  );
}

/**
 * A pick-up choice holds its point in `id`, an address choice in `address_id`. With a point 7 and
 * an address 7, the choice `{ type: 'pickUp', id: 7 }` marks the point alone, as it has no
 * `address_id`.
 */
const isCurrent = (current: DeliveryChoice | null, { isPickUp, place }: ListedPlace) =>
  isPickUp ? current?.type === 'pickUp' && current.id === place.id : current?.address_id === place.id;

/**
 * Address names must match exactly: 'Casa' gives the house, but 'casa' falls back to the pin.
 */
const iconOf = ({ isPickUp, place }: ListedPlace) => {
  if (isPickUp) return isOn(place.st_locker) ? 'dns' : 'location-on';
  return ({ Casa: 'home', Trabalho: 'computer' } as const)[place.address_name] ?? 'location-on';
};

type ItemProps = {
  listed: ListedPlace;
  isSelected: boolean;
  onPress: () => void;
  onPressOptions?: () => void;
};

/**
 * The options button lies beside the main touch area, not inside it, so that pressing it doesn't
 * also choose the place.
 */
function LocationItem({ listed, isSelected, onPress, onPressOptions }: ItemProps) {
  const { isPickUp, place } = listed;
  const name = isPickUp ? place.nm : place.address_name;
  return (
    <View row style={[styles.card, isSelected && styles.selected]}>
      <TouchableOpacity
        row
        flex={1}
        alignItems="center"
        onPress={onPress}
        accessibilityState={{ selected: isSelected }}
      >
        <Icon family="MaterialIcons" name={iconOf(listed)} size={24} />
        <View flex={1} mx="10px">
          <Text bold>{name}</Text>
          <Text>{isPickUp ? place.end : place.address}</Text>
        </View>
        {isSelected && (
          <Icon
            family="MaterialIcons"
            name="check-circle"
            size={24}
            color={appTheme.third}
            accessibilityLabel="Selecionado"
          />
        )}
      </TouchableOpacity>
      {onPressOptions && (
        <TouchableOpacity
          accessibilityLabel={`Opções de ${name ?? 'endereço'}`}
          onPress={onPressOptions}
          style={styles.options}
        >
          <Icon family="Entypo" name="dots-three-vertical" size={18} />
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * The unselected card already has a border of 2 in its background colour, so `selected` changes
 * only the colour and the row keeps its size.
 */
const styles = StyleSheet.create({
  card: {
    marginVertical: 7,
    marginHorizontal: 15,
    padding: 13,
    borderWidth: 2,
    borderColor: appTheme.white,
    borderRadius: 10,
    alignItems: 'center',
    backgroundColor: appTheme.white,
    boxShadow: '0px 1px 5px rgba(0, 0, 0, 0.2)',
  },
  selected: { borderColor: appTheme.third },
  options: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});

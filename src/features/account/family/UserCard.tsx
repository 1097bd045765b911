/*
 * Draws the cards of the family screen: one for the employee, outlined in the primary colour, and
 * one for each family member, with a status and a delete button. Both take their data as props,
 * keep no state and share the photo and the card style.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Image, Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { Dependent } from '../../../services/family';
import type { CardHolder } from '../../../services/memberCard';
import { isOn } from '../../../utils/amounts';
import { maskCpf } from '../../../utils/masks';
import { settings } from '../../../utils/settings';

/**
 * `||` rather than `??`, so an empty address gets the default picture, too.
 */
const Photo = ({ address }: { address?: string }) => (
  <Image source={{ uri: address || settings.DEFAULT_PROFILE_PHOTO_URL }} style={styles.photo} />
);

/** The card of the employee who holds the benefit. */
export const OwnCard = ({ info }: { info: CardHolder }) => (
  <View elevation={2} style={[styles.card, { borderColor: appTheme.primary }]}>
    <View row alignItems="center">
      <Photo address={info.up} />
      <Text flex={1} fontFamily={appTheme.MontserratExtraBold} color={appTheme.gray48}>
        {info.nm}
      </Text>
    </View>
    <Text mt={20}>{`CPF: ${maskCpf(info.cp) || ''}`}</Text>
    <Text bold color={appTheme.primary} mt={10}>
      Beneficiário
    </Text>
  </View>
);

/**
 * Deletes nothing itself: `onDelete` belongs to the parent, which asks for confirmation first. A
 * CPF that `maskCpf` can't turn into text leaves just the label, not the word "undefined".
 */
export function DependentCard({ info, onDelete }: { info: Dependent; onDelete: () => void }) {
  // One flag picks both the word and its colour, so the two can't disagree.
  const isActive = isOn(info.st_benefit);
  // The left part takes the free width and leaves the bin its own. `p={10}` lies beyond the
  // spacing scale and means units: 24 for the icon and 10 on each side make 44, the size a finger
  // needs.
  return (
    <View row elevation={2} alignItems="center" style={styles.card}>
      <View flex={1}>
        <View row alignItems="center">
          <Photo address={info.up} />
          <Text flex={1}>{`CPF: ${maskCpf(info.cpf) || ''}`}</Text>
        </View>
        <Text mt={20}>{info.email}</Text>
        <Text bold mt={10} color={isActive ? appTheme.secundary : appTheme.cinnabar}>
          {isActive ? 'Ativo' : 'Inativo'}
        </Text>
      </View>
      <TouchableOpacity accessibilityLabel="apagar familiar" onPress={onDelete} p={10}>
        <Icon family="FontAwesome" name="trash-o" size={24} color={appTheme.grey60} />
      </TouchableOpacity>
    </View>
  );
}

/**
 * The white border is invisible on the white card but takes up its unit, so `OwnCard` only changes
 * the colour and the content keeps its place. A photo radius of 20, half of 40, makes a circle.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 100,
    marginVertical: 15,
    marginHorizontal: 2,
    padding: 20,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: appTheme.white,
    backgroundColor: appTheme.white,
  },
  photo: { width: 40, height: 40, borderRadius: 20, marginRight: 10 },
});

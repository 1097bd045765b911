/*
 * Draws one wrapping row of buttons for a benefit request. Each entry of `buttons` becomes a
 * `TileButton` that navigates to its `opens` screen with the request itself as route parameters.
 * Extra tiles passed as `children` wrap in the same row, and since `TileButton` is exported, a
 * caller can give them the same look with another action.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { appTheme } from '../../components/theme';
import { Text, TouchableOpacity, View } from '../../components/uiKit';
import type { RowButton, SubsidyActivityRow } from '../../types/benefits';
import { useNavigation } from '../../utils/useNavigation';

type Props = { row: SubsidyActivityRow; buttons: RowButton[]; children?: ReactNode };

/** The buttons for a request, followed by `children`. */
export function RowButtons({ row, buttons, children }: Props) {
  const navigation = useNavigation();
  // Labels serve as keys, so two buttons of one row must not share a label.
  return (
    <View row flexWrap="wrap" gap={10}>
      {buttons.map(({ label, color, opens }) => (
        <TileButton
          key={label}
          label={label}
          color={color}
          onPress={() => navigation.navigate(opens as string, row)}
        />
      ))}
      {children}
    </View>
  );
}

type TileProps = { label: string; color?: string; textColor?: string; onPress: () => void };

/**
 * Without `color` the second style is undefined, and the tile keeps the background of
 * `styles.tile`.
 */
export const TileButton = ({ label, color, textColor, onPress }: TileProps) => (
  <TouchableOpacity onPress={onPress} style={[styles.tile, color && { backgroundColor: color }]}>
    <Text bold center color={textColor}>
      {label}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  tile: {
    flexShrink: 1,
    minHeight: 44,
    paddingHorizontal: 14,
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: appTheme.background_smooth,
  },
});

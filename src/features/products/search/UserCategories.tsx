/*
 * Shows the aisles as a grid of pictures and reports the chosen one to the caller. Leaving without
 * a choice goes through `onLeave`, from the back action as well as from the button of the empty
 * list.
 */
import { useIsFocused } from '@react-navigation/native';
import { useMemo, useRef } from 'react';
import type { FlatList, FlatListProps } from 'react-native';
import { MainButton } from '../../../components/buttons/MainButton';
import { useBackClose } from '../../../components/dialogs/useBackClose';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { Corridor } from '../../../types/catalogue';
import { ScrollToTopButton } from '../shared/ScrollToTopButton';
import { TwoColumnsList } from './TwoColumnsList';

type Props = {
  onScroll: FlatListProps<Corridor>['onScroll'];
  isScrolled: boolean;
  /** Height of the screen's header, which covers the top of the list. */
  headerHeight: number;
  corridors: Corridor[];
  onPressCorridor: (aisle: Corridor) => void;
  /** Shows the products without choosing an aisle. */
  onLeave: () => void;
};

/** The list from which the user chooses an aisle. */
export function UserCategories({
  headerHeight,
  corridors,
  onPressCorridor,
  onLeave,
  onScroll,
  isScrolled,
}: Props) {
  const list = useRef<FlatList<Corridor>>(null);
  // The focus is passed along because this view can stay mounted while another screen lies above
  // it.
  useBackClose(useIsFocused(), onLeave);
  // The tile's fields come before the spread, so an aisle's own `name` or `image` would win over
  // them. The tile keeps all the aisle's fields, which is why it can be passed to
  // `onPressCorridor` as it is. The memo keeps the same items when only `isScrolled` changes.
  const tiles = useMemo(
    () => corridors.map(aisle => ({ name: aisle.no_category_group, image: aisle.ds_icon_url, ...aisle })),
    [corridors],
  );
  return (
    <>
      <TwoColumnsList
        listRef={list}
        items={tiles}
        onPressItem={onPressCorridor}
        onScroll={onScroll}
        ListHeaderComponent={<View height={headerHeight + 5} />}
        ListEmptyComponent={
          <View gap={20} px="20px">
            <Text center>Não foi possível mostrar os corredores.</Text>
            <MainButton label="Ver todos os produtos" color={appTheme.primary} onPress={onLeave} />
          </View>
        }
      />
      {isScrolled && (
        <ScrollToTopButton onPress={() => list.current?.scrollToOffset({ offset: 0, animated: true })} />
      )}
    </>
  );
}

/*
 * Shows a list of options in a bottom sheet, reports the one pressed and closes. Lists that are
 * long enough get a search box, whose text decides whether the full list or the search result
 * feeds the rows. The caller owns the choice: nothing here remembers it, so a mark moves only when
 * `selected` or the caller's own check changes.
 */
import { type ReactElement, type Ref, useRef, useState } from 'react';
import { FlatList, StyleSheet, type TextInputInstance, useWindowDimensions } from 'react-native';
import type { SelectOption } from '../../types/forms';
import { BottomSheet, type SheetHandle } from '../dialogs/BottomSheet';
import { useOwnHandle } from '../dialogs/useOwnHandle';
import { appTheme, baseColors, baseFonts } from '../theme';
import { Text, TouchableOpacity, View } from '../uiKit';
import { CheckMark } from './ComponentCheckbox';
import { SearchBox } from './SearchBox';
import { useListSearch } from './useListSearch';

export type SelectorProps<Value> = {
  /** The current choice: an option's value or name. */
  selected?: unknown;
  onSelect: (option: SelectOption<Value>) => void;
  list?: SelectOption<Value>[];
  /** Shown while the list has no options, for example because it is still loading. */
  whenEmpty?: ReactElement;
  modalRef?: Ref<SheetHandle>;
  /** Decides which options are marked, in place of the comparison with `selected`. */
  customSelectedVerification?: (option: SelectOption<Value>, selected: unknown) => boolean;
};

/** More options than this get a search box. */
const SHORT_LIST = 10;

/** The text that an option shows, and by which it is found. */
const nameOf = ({ name, value }: SelectOption) => name || String(value);

/**
 * Strict comparison, without conversion: an option with value 5 and no name matches 5 and also
 * '5', the text it shows.
 */
const isSame = (option: SelectOption, selected: unknown) =>
  selected === option.value || selected === nameOf(option);

const searched = [{ name: 'name', getFn: nameOf }];

export function BottomSheetSelector<Value>({
  selected,
  onSelect,
  list = [],
  whenEmpty,
  modalRef,
  customSelectedVerification = isSame,
}: SelectorProps<Value>) {
  const window = useWindowDimensions();
  const [sheet, attachSheet] = useOwnHandle(modalRef);
  const searchField = useRef<TextInputInstance>(null);
  const [query, setQuery] = useState('');
  // Ten options show no search box, eleven do. If the list shrinks to ten or fewer, text typed
  // before no longer filters it.
  const isSearchable = list.length > SHORT_LIST;
  const { filteredItems = [], search } = useListSearch({ items: list, keys: searched, timeout: 50 });

  const choose = (option: SelectOption<Value>) => {
    // The caller hears of the choice before the sheet starts to close; if `onSelect` throws, the
    // sheet stays open.
    onSelect(option);
    sheet.current?.close();
  };

  // `onShow` focuses nothing for a short list, as the ref is then null. An empty query shows the
  // whole list whatever the last search found.
  return (
    <BottomSheet
      ref={attachSheet}
      label="Opções"
      height={window.height / 2}
      duration={400}
      onShow={() => searchField.current?.focus()}
    >
      <View flex={1} style={{ marginHorizontal: 15 }}>
        {isSearchable && (
          <SearchBox
            ref={searchField}
            boxStyle={styles.search}
            value={query}
            onChangeText={text => {
              // The field's text is kept apart from the search, so typing shows at once even if
              // the results come later.
              setQuery(text);
              search(text);
            }}
            placeholder="Pesquisar..."
            style={styles.searchField}
          />
        )}
        <FlatList
          ListEmptyComponent={whenEmpty}
          data={isSearchable && query ? filteredItems : list}
          keyExtractor={({ value }) => `flat_take_${JSON.stringify(value)}`}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }) => {
            // Checked for each row on its own, so a custom check can mark several options.
            const isMarked = customSelectedVerification(item, selected);
            return (
              <TouchableOpacity
                row
                style={styles.row}
                onPress={() => choose(item)}
                accessibilityRole="radio"
                aria-checked={isMarked}
              >
                <CheckMark checked={isMarked} />
                <Text style={[baseFonts.FONT_15_MEDIUM, styles.name]}>{nameOf(item)}</Text>
              </TouchableOpacity>
            );
          }}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  search: {
    minHeight: 50,
    marginBottom: 20,
    borderRadius: 10,
    backgroundColor: appTheme.background,
    boxShadow: 'none',
  },
  searchField: { fontSize: 16, color: appTheme.black },
  row: {
    paddingVertical: 15,
    alignItems: 'center',
    borderTopWidth: 0.8,
    borderColor: baseColors.GREY_LIGHTEN_3,
  },
  name: { flex: 1, marginLeft: 10 },
});

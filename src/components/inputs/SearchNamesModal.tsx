import { memo, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, type TextInputInstance } from 'react-native';
import { MainButton } from '../buttons/MainButton';
import { SafeAreaModal } from '../dialogs/SafeAreaModal';
import { SearchHeader } from '../headers/SearchHeader';
import { Soon } from '../pages/Soon';
import { appTheme } from '../theme';
import { Text, TouchableOpacity, View } from '../uiKit';
import { NameItem } from './NameItem';
import { useListSearch } from './useListSearch';

type Props<Item> = {
  openSearch: boolean;
  onClose: () => void;
  /** The chosen name with its record, or the typed text alone when the keyboard's search key is pressed. */
  onPress: (name: string, record?: Item) => void;
  searchNames?: Item[];
  /** Listed before anything is typed, in place of `searchNames`. */
  beginNames?: Item[];
  /** Shown above the list while nothing is typed. */
  title?: string;
  /** A line above the results; a press on it calls `onPressHelpText`. */
  helpText?: (term?: string) => string;
  onPressHelpText?: (term: string) => void;
  /** The field that holds a record's name, and the field to read when that one is empty. */
  itemName?: string;
  secondaryItemName?: string;
  /** A search text set from outside. */
  outsideTerm?: string;
  emptyListText?: string;
  closeOnPressEnter?: boolean;
  /** The caller's own search, such as a request. */
  filterFunction?: (text: string) => Promise<Item[]> | Item[];
  placeholder?: string;
};

const NONE: never[] = [];

function Search<Item extends object>({
  openSearch,
  onClose,
  onPress,
  searchNames = NONE,
  beginNames,
  title,
  helpText = () => '',
  onPressHelpText,
  itemName = '',
  secondaryItemName = '',
  outsideTerm,
  emptyListText,
  closeOnPressEnter = true,
  filterFunction,
  placeholder,
}: Props<Item>) {
  const [term, setTerm] = useState('');
  const field = useRef<TextInputInstance>(null);
  const { filteredItems, search, loading, hasFailed } = useListSearch({
    items: searchNames,
    keys: [itemName],
    filterFunction,
  });

  useEffect(() => {
    if (outsideTerm !== undefined) setTerm(outsideTerm);
  }, [outsideTerm]);
  const searchAgain = useEffectEvent(search);
  useEffect(() => {
    if (openSearch) searchAgain(term);
  }, [term, openSearch]);
  useEffect(() => {
    if (!openSearch) return;
    const timer = setTimeout(() => field.current?.focus(), 200);
    return () => clearTimeout(timer);
  }, [openSearch]);

  const list = term ? (filteredItems ?? NONE) : (beginNames ?? searchNames);
  // An empty list means "nothing found" only once the search has answered.
  const isEmpty = term && filteredItems && !loading && list.length === 0;

  return (
    <SafeAreaModal
      visible={openSearch}
      animationType="fade"
      onRequestClose={onClose}
      accessibilityLabel={title || placeholder || 'Pesquisar'}
    >
      <SearchHeader
        searchField={field}
        searchTerm={term}
        search={setTerm}
        eraseText={() => setTerm('')}
        leftFunc={onClose}
        onSubmit={() => closeOnPressEnter && onPress(term)}
        placeholder={placeholder}
      />
      <Soon>
        {() => (
          <FlatList
            data={list}
            bounces={false}
            keyboardDismissMode="on-drag"
            keyboardShouldPersistTaps="handled"
            ListHeaderComponent={
              <View style={styles.header}>
                {!term && !!title && (
                  <Text bold accessibilityRole="header">
                    {title}
                  </Text>
                )}
                {!!term && !!helpText() && (
                  <TouchableOpacity onPress={() => onPressHelpText?.(term)}>
                    <Text bold color={appTheme.blue}>
                      {helpText(term)}
                    </Text>
                  </TouchableOpacity>
                )}
                {loading && <ActivityIndicator accessibilityLabel="Pesquisando" style={styles.spinner} />}
              </View>
            }
            ListEmptyComponent={
              term && hasFailed ? (
                <Failure onRetry={() => search(term)} />
              ) : isEmpty && emptyListText ? (
                <Text center mt={20} mx={20}>
                  {emptyListText}
                </Text>
              ) : undefined
            }
            keyExtractor={(record, place) => `${place}${nameOf(record, itemName, secondaryItemName)}`}
            renderItem={({ item: record }) => {
              const name = nameOf(record, itemName, secondaryItemName);
              return <NameItem name={name} onPress={() => onPress(name, record)} />;
            }}
          />
        )}
      </Soon>
    </SafeAreaModal>
  );
}

const Failure = ({ onRetry }: { onRetry: () => void }) => (
  <View gap={20} mx={20} accessibilityLiveRegion="polite">
    <Text center>Ops! Aparentemente você está sem conexão com a internet.</Text>
    <MainButton label="Tentar de novo" color={appTheme.primary} onPress={onRetry} />
  </View>
);

/** A full screen for finding a name in a list that narrows while typing. */
export const SearchNamesModal = memo(Search) as typeof Search;

const nameOf = (record: object, field: string, secondary: string) => {
  const fields = record as Record<string, string | undefined>;
  return fields[field] || fields[secondary] || '';
};

const styles = StyleSheet.create({
  header: { padding: 15 },
  spinner: { marginTop: 10 },
});

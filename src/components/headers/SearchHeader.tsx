/*
 * Puts a back arrow and a search field in one bar. It keeps no text of its own: typing goes out
 * through `search`, and the owner has to return the new text as `searchTerm`, which also decides
 * whether the button for clearing appears.
 */
import { memo, type Ref } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';
import { ClearSearch, SearchBox } from '../inputs/SearchBox';
import { appTheme } from '../theme';
import { View } from '../uiKit';
import { HeaderLeft } from './HeaderLeft';

type Props = {
  searchTerm: string;
  /** Runs at a press of the back arrow. */
  leftFunc?: () => void;
  search: (text: string) => void;
  /** Runs at a press of the keyboard's search key. */
  onSubmit?: () => void;
  eraseText: () => void;
  searchField?: Ref<TextInputInstance>;
  placeholder?: string;
};

/**
 * `memo` spares a redraw only if the owner passes the same functions each time.
 */
export const SearchHeader = memo(function SearchHeader({
  searchTerm,
  leftFunc,
  search,
  onSubmit,
  eraseText,
  searchField,
  placeholder,
}: Props) {
  // Without `leftFunc` the arrow goes back. An empty `placeholder` gives the default text, just
  // like a missing one.
  return (
    <View row style={styles.bar}>
      <HeaderLeft func={leftFunc} />
      <SearchBox
        ref={searchField}
        boxStyle={styles.box}
        value={searchTerm}
        onChangeText={search}
        onSubmitEditing={onSubmit}
        placeholder={placeholder || 'Pesquise o produto...'}
      >
        {!!searchTerm && <ClearSearch onPress={eraseText} />}
      </SearchBox>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { zIndex: 1001, alignItems: 'center', backgroundColor: appTheme.white },
  box: { flex: 1, marginHorizontal: 10, marginVertical: 8 },
});

/*
 * Lets the user type an address and pick one of the suggestions listed below the field.
 * `usePredictions` owns the text and the suggestions: each change of the text restarts a pause,
 * after which `findPlaces` is asked and its answer replaces the list. A pressed suggestion goes to
 * `choose`, and the rows above and below the suggestions offer the ways on without one. Text and
 * suggestions are lost when the component unmounts.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '../../../components/Icon';
import { images } from '../../../components/images';
import { SearchBox } from '../../../components/inputs/SearchBox';
import { FlatList } from '../../../components/lists/FlatList';
import { appTheme } from '../../../components/theme';
import { Image, Text, TouchableOpacity, View } from '../../../components/uiKit';
import { findPlaces } from '../../../services/places';
import type { PlacePrediction } from '../../../types/addresses';
import { MyLocationRow } from './CreateAddress';

/**
 * With 100 ms between the letters of 'rua', the first two timers are cancelled and one request
 * leaves 400 ms after the 'a'.
 */
const TYPING_PAUSE_MS = 400;

/** Suggests addresses for the typed text. If a request fails, the previous suggestions stay. */
function usePredictions() {
  const [text, setText] = useState('');
  const [predictions, setPredictions] = useState<PlacePrediction[]>([]);
  useEffect(() => {
    // The first render has no text yet, so opening the search sends no request.
    if (!text) return;
    let isNewest = true;
    const timer = setTimeout(async () => {
      // A failure becomes undefined and is skipped below. An empty array is truthy, so a search
      // without matches does clear the list.
      const found = await findPlaces(text).catch(() => undefined);
      if (found && isNewest) setPredictions(found);
    }, TYPING_PAUSE_MS);
    // Runs before the next text's effect and on unmount. Clearing the timer stops a request that
    // hasn't left, and the flag discards the answer of one that has; otherwise a slow reply for
    // 'rua' could replace the one for 'rua a'.
    return () => {
      isNewest = false;
      clearTimeout(timer);
    };
  }, [text]);
  return { text, setText, predictions };
}

type Props = {
  choose: (place: PlacePrediction) => void;
  onPressMyLocation: () => void;
  /** Called if the user doesn't find the address among the suggestions. */
  onPressMyLocationNull: () => void;
  /** Address text of the phone's position. */
  myLocation?: string;
};

/**
 * The header is passed as an element, not as an inline component, so that a new render updates the
 * field instead of remounting it and losing the focus. Indexes are enough as keys because the rows
 * keep no state.
 */
export function SearchByName({ choose, onPressMyLocation, onPressMyLocationNull, myLocation }: Props) {
  const { text, setText, predictions } = usePredictions();
  return (
    <FlatList
      flex={1}
      contentContainerStyle={{ paddingVertical: 15 }}
      data={predictions}
      keyExtractor={(_, index) => String(index)}
      ListHeaderComponent={
        <>
          <SearchBox
            autoFocus
            autoCorrect
            enablesReturnKeyAutomatically
            value={text}
            onChangeText={setText}
            placeholder="Pesquise o endereço..."
            boxStyle={styles.search}
            style={styles.searchText}
          />
          <Image
            source={images.powered_by_google}
            accessibilityLabel="Powered by Google"
            resizeMode="contain"
            style={styles.attribution}
          />
          <MyLocationRow onPress={onPressMyLocation} address={myLocation} />
        </>
      }
      renderItem={({ item }) => <PredictionItem place={item} onPress={() => choose(item)} />}
      ListFooterComponent={
        <TouchableOpacity onPress={onPressMyLocationNull} my="15px" p="10px" alignSelf="center">
          <Text bold size={16} color={appTheme.blue}>
            Não encontrei meu endereço
          </Text>
        </TouchableOpacity>
      }
    />
  );
}

const PredictionItem = ({ place, onPress }: { place: PlacePrediction; onPress: () => void }) => (
  <TouchableOpacity row onPress={onPress} style={styles.item}>
    <Icon family="MaterialIcons" name="location-on" size={24} />
    <View flex={1} ml="10px">
      <Text bold size={14}>
        {place.structured_formatting.main_text}
      </Text>
      <Text mediumTiny>{place.structured_formatting.secondary_text}</Text>
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  search: { marginHorizontal: 15 },
  searchText: { color: appTheme.black, fontSize: 16 },
  attribution: { width: 100, height: 25, marginLeft: 15, marginVertical: 5 },
  item: {
    marginVertical: 7,
    marginHorizontal: 15,
    padding: 15,
    borderRadius: 7,
    alignItems: 'center',
    backgroundColor: appTheme.white,
    boxShadow: '0px 1px 5px rgba(0, 0, 0, 0.3)',
  },
});

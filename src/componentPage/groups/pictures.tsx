/*
 * Lists the entries of `images` with their names below them, so a picture added there appears
 * without a change here.
 */
import { Image, Text, View } from 'react-native';
import { images } from '../../components/images';
import { appTheme } from '../../components/theme/appTheme';
import { Samples } from '../Sample';

/**
 * Names must equal the keys in `images`; a white picture missing from this list would be drawn on
 * white and not be seen.
 */
const onColour = ['logoHorizontal', 'magniferWhite', 'saluviaWhite', 'saluviaWhiteHorizontal'];

/** Every picture in its own size; the white ones stand on the brand's colour, as on the screens. */
export default function Pictures() {
  // Entries that are functions are skipped, since `Image` takes a source and not a component.
  return (
    <Samples>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
        {Object.entries(images).map(([name, source]) =>
          typeof source === 'function' ? null : (
            <View key={name}>
              <View style={{ backgroundColor: onColour.includes(name) ? appTheme.primary : appTheme.white }}>
                <Image source={source} style={{ maxWidth: 358 }} resizeMode="contain" />
              </View>
              <Text style={{ fontSize: 11 }}>{name}</Text>
            </View>
          ),
        )}
      </View>
    </Samples>
  );
}

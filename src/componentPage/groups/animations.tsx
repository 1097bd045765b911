/*
 * Plays the animations found among the shared images, each above its name, and skips the entries
 * that aren't functions. Above them stand two animations that don't run by themselves: a press
 * moves one progress value, and both follow it.
 */
import { useRef, useState } from 'react';
import { Animated, Text, View } from 'react-native';
import { Animation } from '../../components/Animation';
import { images } from '../../components/images';
import { TouchableOpacity } from '../../components/uiKit';
import { Sample, Samples } from '../Sample';

/**
 * Keys of `images`; an entry that isn't listed here is played in a loop.
 */
const playedOnce = ['cancelled', 'completed_check'];

export default function Animations() {
  return (
    <Samples>
      <Sample name="Driven by progress: press">
        <Driven />
      </Sample>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
        {Object.entries(images).map(([name, source]) =>
          typeof source === 'function' ? (
            <View key={name} style={{ width: 110 }}>
              <Animation
                source={source}
                style={{ width: 110, height: 110 }}
                loop={!playedOnce.includes(name)}
              />
              <Text style={{ fontSize: 11 }}>{name}</Text>
            </View>
          ) : null,
        )}
      </View>
    </Samples>
  );
}

function Driven() {
  const [open, setOpen] = useState(false);
  // Kept in a ref so that the redraw after a press doesn't start again with a new value at 0.
  const progress = useRef(new Animated.Value(0)).current;
  // Stretches the shared value for the second animation, whose end lies at 0.505 instead of 0.39.
  // Both arrive together: at 0.195, halfway, this gives 0.2525.
  const straight = progress.interpolate({ inputRange: [0, 0.39], outputRange: [0, 0.505] });
  const toggle = () => {
    // Runs from wherever the value stands, so a press in mid-movement turns it round without a
    // jump.
    Animated.timing(progress, { toValue: open ? 0 : 0.39, duration: 700, useNativeDriver: false }).start();
    setOpen(!open);
  };
  return (
    <TouchableOpacity onPress={toggle} accessibilityLabel="Abrir">
      <View style={{ flexDirection: 'row', gap: 20 }}>
        <Animation source={images.plus_to_minus} style={{ width: 35, height: 35 }} progress={progress} />
        <Animation source={images.v_to_line} style={{ width: 35, height: 35 }} progress={straight} />
      </View>
    </TouchableOpacity>
  );
}

import { useRoute } from '@react-navigation/native';
import { Text, View } from 'react-native';

/** Stands in for a route whose screen isn't written yet. */
export function PlannedScreen() {
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#ffffff' }}>
      <Text>{useRoute().name}</Text>
    </View>
  );
}

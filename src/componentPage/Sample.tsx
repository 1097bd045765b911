import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { ScrollView } from '../components/uiKit';

/** The samples of a group, one below the other. */
export const Samples = ({ children }: { children: ReactNode }) => (
  <ScrollView flex={1} contentContainerStyle={{ padding: 16, paddingBottom: 60, gap: 20 }}>
    {children}
  </ScrollView>
);

type Props = {
  /** The component and the state shown. */
  name: string;
  /** Set this for a component that fills its parent. */
  height?: number;
  children: ReactNode;
};

export const Sample = ({ name, height, children }: Props) => (
  <View>
    <Text style={{ marginBottom: 4, fontSize: 12, color: '#5a5a5a' }}>{name}</Text>
    <View style={height ? { height, borderWidth: 1, borderColor: '#dddddd' } : undefined}>{children}</View>
  </View>
);

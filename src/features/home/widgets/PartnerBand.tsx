import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { appTheme } from '../../../components/theme';
import { GradientView } from '../../../components/uiKit';

type Props = {
  /** Colour at the top of the band, which fades to white. */
  color: string;
  /** Picture that overlaps the top left corner. */
  picture: ReactNode;
  children: ReactNode;
};

export const PartnerBand = ({ color, picture, children }: Props) => (
  <View style={styles.all}>
    <GradientView colors={[color, appTheme.white]} style={styles.band}>
      {children}
    </GradientView>
    <View style={styles.picture}>{picture}</View>
  </View>
);

const styles = StyleSheet.create({
  all: { marginTop: 30, paddingTop: 48 },
  band: { paddingBottom: 50 },
  picture: { position: 'absolute', top: 0, left: 14, pointerEvents: 'none' },
});

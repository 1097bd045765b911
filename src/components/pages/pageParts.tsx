/*
 * Gives pages a few pre-styled pieces: a full-height white box, two sizes of text and a thin line.
 * Apart from the line, which takes no properties, they pass their properties on to the native
 * component.
 */
import { StyleSheet, Text, type TextProps, View, type ViewProps } from 'react-native';
import { appTheme } from '../theme';

/**
 * The caller's style comes last, so it wins property by property: another backgroundColor still
 * keeps `flex: 1`.
 */
export const Container = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.page, style]} />;

export const PageInfo = ({ style, ...props }: TextProps) => (
  <Text {...props} style={[styles.heading, style]} />
);

export const Details = ({ style, ...props }: TextProps) => (
  <Text {...props} style={[styles.details, style]} />
);

export const Divider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appTheme.white },
  heading: {
    flexWrap: 'wrap',
    color: appTheme.third,
    fontFamily: appTheme.MontserratExtraBold,
    fontSize: appTheme.max,
  },
  details: {
    flexWrap: 'wrap',
    color: appTheme.gray,
    fontFamily: appTheme.MontserratExtraBold,
    fontSize: appTheme.medium,
  },
  divider: { width: '100%', height: 1, backgroundColor: appTheme.gray },
});

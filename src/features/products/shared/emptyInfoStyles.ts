import { StyleSheet } from 'react-native';
import { appTheme } from '../../../components/theme';

/** Styles of a page that has no data to show. */
export const emptyInfoStyles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', margin: 20 },
  message: {
    fontFamily: appTheme.MontserratExtraBold,
    fontSize: appTheme.max,
    color: appTheme.gray,
    textAlign: 'center',
  },
});

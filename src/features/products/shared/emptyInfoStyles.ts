import { StyleSheet } from 'react-native';
import { appTheme } from '../../../components/theme';

/** For a page that has nothing to tell. */
export const emptyInfoStyles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', margin: 20 },
  message: {
    fontFamily: appTheme.MontserratExtraBold,
    fontSize: appTheme.max,
    color: appTheme.gray,
    textAlign: 'center',
  },
});

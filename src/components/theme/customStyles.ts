import { StyleSheet } from 'react-native';

/** Icons of headings and menu rows, and the counter pill that hangs on them. */
export const customStyles = StyleSheet.create({
  ic: { width: 20, height: 20 },
  positionIcon: { marginTop: -13 },
  positionNotificationPill: {
    backgroundColor: '#ff0080',
    height: 16,
    paddingLeft: 5,
    paddingRight: 5,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: -20,
    marginBottom: -20,
    zIndex: 1,
  },
});

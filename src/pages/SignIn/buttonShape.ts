import { baseStyles } from '../../components/theme';

/** The welcome screen's buttons, one under the other, are of one size. */
export const buttonShape = {
  btnSize: { height: 52, margin: 0, marginBottom: 14 },
  btnRadius: baseStyles.radius_10,
  btnTextSize: { fontSize: 16 },
};

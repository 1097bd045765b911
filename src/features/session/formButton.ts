import { baseStyles } from '../../components/theme';

/** The look of a form's main button. */
export const formButton = {
  btnSize: { minHeight: 52, margin: 0, marginTop: 20 },
  btnRadius: baseStyles.radius_10,
  btnTextSize: { fontSize: 16 },
};

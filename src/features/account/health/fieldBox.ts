/*
 * Bordered box style that DiseaseChoice gives to its pressable field.
 */
import { baseColors } from '../../../components/theme';

export const fieldBox = {
  marginTop: 10,
  padding: 15,
  borderWidth: 1,
  borderRadius: 5,
  borderColor: baseColors.GREY_LIGHTEN_4,
};

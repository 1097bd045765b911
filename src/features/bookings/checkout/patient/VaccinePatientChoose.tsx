/*
 * Shows whom a vaccine is booked for and leaves both the data and the opening of the form to its
 * parent, so a saved name appears with the parent's next render.
 */
import { appTheme } from '../../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../../components/uiKit';

type Props = { name: string; openInfo: () => void };

/**
 * Shared by the name and the button's text, so that the two halves of the row look alike.
 */
const big = { size: 17, fontFamily: appTheme.MontserratExtraBold };

/** The name of the vaccine's patient, with a button to change their data. */
export const VaccinePatientChoose = ({ name, openInfo }: Props) => (
  <View py="8px" px="20px">
    <Text
      big
      mb={10}
      color={appTheme.gray48}
      fontFamily={appTheme.MontserratExtraBold}
      accessibilityRole="header"
    >
      Informações do Paciente{' '}
    </Text>
    <View row alignItems="center" gap={10}>
      <Text {...big} flex={1}>
        {name}
      </Text>
      <TouchableOpacity flex={1} minHeight={24} onPress={openInfo}>
        <Text {...big} right color={appTheme.primary}>
          Alterar Dados do Paciente
        </Text>
      </TouchableOpacity>
    </View>
  </View>
);

/*
 * Renders one row of the settings page, either a switch or a link that opens a PDF in the
 * `MedicineBottle` screen. Which one it is depends on the props passed, and the row keeps no state
 * of its own.
 */
import { SwitchRow } from '../../../components/inputs/SwitchRow';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { textTables } from '../../../utils/texts';
import { useNavigation } from '../../../utils/useNavigation';

type Props = { title?: string; label: string } & (
  | { value: boolean; changeValue: (value: boolean) => void }
  /** URL of a PDF; without it the option isn't shown. */
  | { pdfLink?: string }
);

const words = { size: 16 };

/** A setting with a switch, or a document with a link. */
export function SwitchOption({ title, label, ...option }: Props) {
  // Has to stay above the early return, because React requires the same hooks on every render.
  const navigation = useNavigation();
  // Checks for the key and not for a value: a switch that is off has `value` false and must still
  // be shown.
  if (!('changeValue' in option) && !option.pdfLink) return null;
  // A row without a title gets no top margin, so it reads as part of the group above. The link's
  // label includes the title, since "Ver" alone would sound the same for each document.
  return (
    <View mt={title ? 20 : 0} mb={10}>
      {!!title && (
        <Text bold size={appTheme.big} color={appTheme.dimGray} mb={10} accessibilityRole="header">
          {title}
        </Text>
      )}
      {'changeValue' in option ? (
        <SwitchRow
          label={label}
          value={option.value}
          onValueChange={option.changeValue}
          color={appTheme.blue}
          textProps={words}
        />
      ) : (
        <View row alignItems="center" justifyContent="space-between">
          <Text {...words} flex={1}>
            {label}
          </Text>
          <TouchableOpacity
            accessibilityRole="link"
            accessibilityLabel={`Ver: ${title}`}
            onPress={() =>
              navigation.navigate('MedicineBottle', {
                medicine: { nm: title, bl: option.pdfLink },
                term: true,
              })
            }
            ml={10}
          >
            <Text bold size={appTheme.big} color={appTheme.blue}>
              {textTables.configTexts.viewPdf}
            </Text>
          </TouchableOpacity>
        </View>
      )}
    </View>
  );
}

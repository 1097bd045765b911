/*
 * Draws the two vote buttons and colours the one that matches the given vote. The vote itself is
 * kept by the parent, which gets 1 or 0 through onVote.
 */
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';

/**
 * Matched strictly against 1 and 0, so null, undefined or the text "1" leaves both buttons
 * unmarked.
 */
type Props = { useful: unknown; onVote: (useful: 0 | 1) => void };

/**
 * The const assertion keeps 1 and 0 as literal types, which onVote demands; plain numbers would
 * not compile.
 */
const votes = [
  { useful: 1, icon: 'thumb-up', color: appTheme.third, label: 'Foi útil' },
  { useful: 0, icon: 'thumb-down', color: appTheme.cinnabar, label: 'Não foi útil' },
] as const;

/** The buttons below an answer for voting whether it was useful. */
export const Answer = ({ useful: given, onVote }: Props) => (
  <View alignItems="center">
    <Text color={appTheme.dimGray} mt={10} mb={30}>
      Essa informação foi útil?
    </Text>
    <View row>
      {votes.map(({ useful, icon, color, label }) => (
        <TouchableOpacity
          key={icon}
          accessibilityRole="radio"
          accessibilityLabel={label}
          aria-checked={given === useful}
          onPress={() => onVote(useful)}
          mx="20px"
          p={10}
          bg={given === useful ? color : appTheme.white}
          borderWidth={1}
          borderColor={color}
          borderRadius={30}
        >
          <Icon
            family="MaterialIcons"
            name={icon}
            size={30}
            color={given === useful ? appTheme.white : color}
          />
        </TouchableOpacity>
      ))}
    </View>
  </View>
);

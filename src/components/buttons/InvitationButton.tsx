/*
 * Puts an optional text above a row of network icons, all inside one touchable: whichever icon is
 * pressed, the same `onPress` runs.
 */
import { Icon } from '../Icon';
import { Text, TouchableOpacity, View } from '../uiKit';

type Props = { text?: string; onPress?: () => void };

/**
 * Each name is both the key and the glyph's name, so it must be unique.
 */
const networks = ['facebook', 'whatsapp', 'twitter', 'instagram'] as const;

/** A button to share the application by the system's share sheet. */
export const InvitationButton = ({ text, onPress }: Props) => (
  <TouchableOpacity onPress={onPress} accessibilityLabel={text || 'Compartilhar'} gap={12} py="10px">
    {!!text && (
      <Text bold center>
        {text}
      </Text>
    )}
    <View row justifyContent="space-evenly">
      {networks.map(name => (
        <Icon key={name} family="FontAwesome" name={name} size={40} />
      ))}
    </View>
  </TouchableOpacity>
);

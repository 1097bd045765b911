import type { ComponentType } from 'react';
import { appTheme } from '../theme';
import { Text, View } from '../uiKit';

type Props = {
  /** Drawn above the title. */
  Image?: ComponentType;
  title?: string;
  /** Lines are parted by "<br>". */
  description?: string | null;
  big?: boolean;
  showBorder?: boolean;
};

/** Shows the state of something: a picture, the state's name and a few lines. */
export const StatusHeader = ({ Image, title, description, big = false, showBorder = true }: Props) => (
  <View
    alignItems="center"
    py="10px"
    borderBottomWidth={1}
    borderBottomColor={showBorder ? appTheme.gray : appTheme.white}
  >
    {Image && <Image />}
    <Text bold center middle={big} mx="20px" accessibilityRole="header">
      {title}
    </Text>
    {!!description &&
      description.split('<br>').map((line, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: lines have nothing else of their own
        <Text key={place} center mediumTiny={!big} mt="4px" mx="20px">
          {line}
        </Text>
      ))}
  </View>
);

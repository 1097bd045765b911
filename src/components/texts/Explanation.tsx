import { type ReactNode, useState } from 'react';
import { Icon } from '../Icon';
import { appTheme } from '../theme';
import { Text, TouchableOpacity, View } from '../uiKit';

type Props = {
  title: string;
  description?: string;
  /** Fill of the box. */
  bg?: string;
  /** Paints title and arrow. */
  color?: string;
  /** In place of the description. */
  children?: ReactNode;
};

/** A box whose title opens and closes a short explanation; it starts open. */
export function Explanation({
  title,
  description,
  bg = appTheme.background_smooth,
  color = appTheme.third,
  children,
}: Props) {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <View width={1} p="10px" bg={bg} borderRadius={8}>
      <TouchableOpacity
        row
        alignItems="center"
        justifyContent="space-between"
        minHeight={24}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text bold color={color} flex={1}>
          {title}
        </Text>
        <Icon
          family="MaterialIcons"
          name={isOpen ? 'keyboard-arrow-up' : 'keyboard-arrow-down'}
          size={20}
          color={color}
        />
      </TouchableOpacity>
      {isOpen && (children ?? <Text mt="10px">{description}</Text>)}
    </View>
  );
}

/*
 * Wraps React Native's list so that it also takes the shorthand style props of `Box`, and hides
 * its scroll bars by default.
 */
import type { Ref } from 'react';
import { FlatList as ToolkitFlatList, type FlatListProps as ToolkitProps } from 'react-native';
import { type Box, boxStyles, takeStyles } from '../shortStyles';

export type FlatListProps<Item> = Box<ToolkitProps<Item>> & { ref?: Ref<ToolkitFlatList<Item>> };

export function FlatList<Item>({ style, ...props }: FlatListProps<Item>) {
  // The shorthands become one style, which `style` can override; the other props follow the
  // defaults below and so win over them.
  const [short, rest] = takeStyles(props, boxStyles);
  return (
    <ToolkitFlatList
      showsVerticalScrollIndicator={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...(rest as unknown as ToolkitProps<Item>)}
      style={[short, style]}
    />
  );
}

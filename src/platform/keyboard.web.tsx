import type { ReactNode } from 'react';
import { View } from 'react-native';

/** Browsers keep the focused field in view by themselves. */
export const KeyboardProvider = ({ children }: { children?: ReactNode }) => children;
export const AboveKeyboard = View;
export const isKeyboardOpen = () => false;

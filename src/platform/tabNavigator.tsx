// Not the top-tabs navigator moved to the bottom: that one slides, and keeps the other tabs beside the open one.
export {
  type BottomTabBarProps as TabBarProps,
  createBottomTabNavigator as createTabNavigator,
} from '@react-navigation/bottom-tabs';

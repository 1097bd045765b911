export {
  createNativeStackNavigator as createStackNavigator,
  type NativeStackNavigationOptions as StackOptions,
} from '@react-navigation/native-stack';

export {
  ActivityIndicator as SpinLoading,
  Dimensions,
  FlatList,
  StyleSheet,
  useColorScheme,
  useWindowDimensions,
} from 'react-native';
export { Text } from './Text';
export { ColorManager, Colors } from './theme/colors';
export { ThemeManager } from './theme/ThemeManager';
export { View } from './View';
export { ViewTextAuto } from './ViewTextAuto';

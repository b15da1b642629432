export {
  ActivityIndicator as SpinLoading,
  Button as TransparentButton,
  Dimensions,
  FlatList,
  StyleSheet,
  useColorScheme,
  useWindowDimensions,
} from 'react-native';
export { AutoCenter } from './AutoCenter';
export { Avatar } from './Avatar';
export { Badge } from './Badge';
export { Button } from './Button';
export { SideBar } from './bars/SideBar';
export { TabBar } from './bars/TabBar';
export { Card } from './Card';
export { Checkbox } from './choice/Checkbox';
export { CheckList } from './choice/CheckList';
export { Radio } from './choice/Radio';
export { Divider } from './Divider';
export { ErrorBlock } from './ErrorBlock';
export { Flex } from './Flex';
export { Grid } from './Grid';
export { Image } from './Image';
export { Icon } from './icon/Icon';
export { List } from './List';
export { NavBar } from './NavBar';
export { NeedWrap } from './NeedWrap';
export { Mask } from './overlay/Mask';
export { Modal, ModalPortalHost } from './overlay/Modal';
export { Notification, NotificationPortalHost } from './overlay/Notification';
export { Popup } from './overlay/Popup';
export { Portal } from './overlay/Portal';
export { Provider } from './overlay/Provider';
export { Toast } from './overlay/Toast';
export { PageIndicator } from './PageIndicator';
export { ProgressBar } from './ProgressBar';
export { Result } from './Result';
export { ResultPage } from './ResultPage';
export { Root } from './Root';
export { SafeArea } from './SafeArea';
export { Slider } from './Slider';
export { Space } from './Space';
export { Swiper } from './Swiper';
export { Switch } from './Switch';
export { Stepper } from './stepper/Stepper';
export { Tabs } from './Tabs';
export { Text } from './Text';
export { TextArea, TextInput } from './TextInput';
export { TouchableOpacity } from './TouchableOpacity';
export { ColorManager, Colors } from './theme/colors';
export { ThemeManager } from './theme/ThemeManager';
export { setTranslate } from './translate';
export { View } from './View';
export { ViewTextAuto } from './ViewTextAuto';
export { WhiteSpace } from './WhiteSpace';
export { WingBlank } from './WingBlank';

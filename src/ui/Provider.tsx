import Portal from '@ant-design/react-native/es/portal';
import { Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

// On iOS a transparent route covers the app's own view, and with it the place where the kit puts its toasts.
if (Platform.OS === 'ios') {
  const { add } = Portal;
  Portal.add = toast =>
    add(<FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{toast}</FullWindowOverlay>);
}

export { default as Provider } from '@ant-design/react-native/es/provider';

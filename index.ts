import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import App from './src/App';

registerRootComponent(App);
// The name that the phones' shells ask for.
AppRegistry.registerComponent('tavik', () => App);

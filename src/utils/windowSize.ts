import { Dimensions } from 'react-native';

/** The window as it was at the start: what is sized by it does not follow a rotation. */
export const { width: windowWidth, height: windowHeight } = Dimensions.get('window');

import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { type NativeProps, withNativeProps } from '../withNativeProps';

/** What an entry beside the active one leaves outside its rounded corner. */
export const Corner = (props: NativeProps) =>
  withNativeProps(
    props,
    <View style={{ position: 'absolute', right: 0, zIndex: 1, width: 8, height: 8 }}>
      <Svg width={8} height={8} viewBox="0 0 30 30">
        <Path d="M30 0C13.4314575 0 0 13.4314575 0 30V0z" transform="rotate(180 15 15)" fill="#F5F5F5" />
      </Svg>
    </View>,
  );

import Wheel from '@ant-design/react-native/es/picker-view/Wheel';
import { cloneElement } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Platform } from 'react-native';

const turned = new Set<Wheel>();

// On phones the kit asks a wheel where it stands only once it rests.
const { render } = Wheel.prototype;
Wheel.prototype.render = function (this: Wheel) {
  const onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { column, itemHeight } = this.props;
    const seen = column[Math.round(event.nativeEvent.contentOffset.y / itemHeight)];
    if (seen) this.selectValue = seen.value;
    turned.add(this);
    if (Platform.OS === 'web') this.onScrollForWeb(event);
  };
  return cloneElement(render.call(this), { onScroll, scrollEventThrottle: 16 });
};
Wheel.prototype.componentWillUnmount = function (this: Wheel) {
  turned.delete(this);
  clearTimeout(this.scrollBuffer);
};

/** Takes the values that the member sees on wheels that still turn. */
export function stopWheels(): void {
  for (const wheel of turned) wheel.handleSelect();
  turned.clear();
}

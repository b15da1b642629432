import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { SvgIcon } from '@/components/accountForm/SvgIcon';

interface AddIconProps {
  filled: boolean;
  focused: boolean;
}

/** The "add" mark of an empty row: it makes room for the text while the row is used or filled. */
export function AddIcon({ filled, focused }: AddIconProps) {
  const hidden = filled || focused;
  const [shown] = useState(() => new Animated.Value(hidden ? 0 : 1));
  useEffect(() => {
    const fade = Animated.timing(shown, {
      toValue: hidden ? 0 : 1,
      duration: focused ? 200 : 500,
      useNativeDriver: false,
    });
    fade.start();
    return () => fade.stop();
  }, [shown, hidden, focused]);
  const upTo = (full: number) => shown.interpolate({ inputRange: [0, 1], outputRange: [0, full] });
  return (
    <Animated.View style={{ opacity: shown, width: upTo(14), marginRight: upTo(15), overflow: 'hidden' }}>
      <SvgIcon name="add" style={{ width: 14, height: 14 }} />
    </Animated.View>
  );
}

import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { modeTabs, type ScheduleMode } from '../shared/rules/scheduleRules';
import { BODY, INK, LINE } from '../shared/ui/colors';
import { MODE_TAB_PADDING } from './scheduleLayout';

interface Props {
  mode: ScheduleMode;
  /** Where the indicator stands, in tabs. */
  position: SharedValue<number>;
  onChange: (mode: ScheduleMode) => void;
}

export const ModeBar = memo(({ mode, position, onChange }: Props) => {
  const [width, setWidth] = useState(0);
  const tabWidth = Math.max(0, width - 2 * MODE_TAB_PADDING) / modeTabs.length;
  const slid = useAnimatedStyle(() => ({ transform: [{ translateX: position.get() * tabWidth }] }));
  return (
    <View
      accessibilityRole="tablist"
      onLayout={event => setWidth(event.nativeEvent.layout.width)}
      style={styles.track}
    >
      {tabWidth > 0 && <Animated.View style={[styles.indicator, { width: tabWidth }, slid]} />}
      {modeTabs.map(({ key, title }) => (
        <Press
          key={key}
          accessibilityRole="tab"
          aria-selected={key === mode}
          hitSlop={{ top: 6, bottom: 6 }}
          onPress={() => onChange(key)}
          style={styles.tab}
        >
          <Text style={[styles.title, key === mode && styles.active]}>{title}</Text>
        </Press>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    marginHorizontal: 16,
    marginBottom: 12,
    padding: MODE_TAB_PADDING,
    borderRadius: 19,
    backgroundColor: LINE,
  },
  indicator: {
    position: 'absolute',
    top: MODE_TAB_PADDING,
    bottom: MODE_TAB_PADDING,
    left: MODE_TAB_PADDING,
    borderRadius: 15,
    backgroundColor: colors.white,
    pointerEvents: 'none',
  },
  tab: { flex: 1, minHeight: 30, alignItems: 'center', justifyContent: 'center' },
  title: { color: BODY, fontSize: 13, fontWeight: '500' },
  active: { color: INK, fontWeight: '600' },
});

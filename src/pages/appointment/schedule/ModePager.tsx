import { type ReactNode, useDeferredValue } from 'react';
import { type HostInstance, Platform, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { outOfReach } from '@/components/outOfReach';
import { modeTabs, type ScheduleMode } from '../shared/rules/scheduleRules';

/** Browsers scroll even what is hidden to the button that gets the focus, and would leave the pages askew. */
function holdStill(view: HostInstance | null) {
  // Phones call their own views by the same name.
  if (Platform.OS === 'web' && view instanceof HTMLElement) view.style.overflow = 'clip';
}

/** Pages out of view are drawn once the one in view is there. */
function Page({ shown, children }: { shown: boolean; children: ReactNode }) {
  const later = useDeferredValue(children, null);
  return (
    <View {...outOfReach(!shown)} style={styles.page}>
      {shown ? children : later}
    </View>
  );
}

interface Props {
  mode: ScheduleMode;
  /** Which page is in view; between two while they slide. */
  position: SharedValue<number>;
  pages: Record<ScheduleMode, ReactNode>;
}

/** One page a mode, side by side. All stay as the member left them; only the mode bar turns them. */
export function ModePager({ mode, position, pages }: Props) {
  const slid = useAnimatedStyle(() => ({
    transform: [{ translateX: `${(-100 * position.get()) / modeTabs.length}%` }],
  }));
  return (
    <View ref={holdStill} style={styles.window}>
      <Animated.View style={[styles.pages, slid]}>
        {modeTabs.map(({ key }) => (
          <Page key={key} shown={key === mode}>
            {pages[key]}
          </Page>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  pages: { flex: 1, flexDirection: 'row', width: `${100 * modeTabs.length}%` },
  page: { flex: 1 },
});

import { type ReactNode, useDeferredValue, useEffect, useRef } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { modeTabs, type ScheduleMode } from '../shared/rules/scheduleRules';

const inBrowser = (view: unknown) =>
  typeof HTMLElement !== 'undefined' && view instanceof HTMLElement ? view : undefined;

/** Browsers scroll even what is hidden to the button that gets the focus, and would leave the pages askew. */
function holdStill(view: HostInstance | null) {
  const element = inBrowser(view);
  if (element) element.style.overflow = 'clip';
}

/** Pages out of view are drawn once the one in view is there. */
function Page({ shown, children }: { shown: boolean; children: ReactNode }) {
  const later = useDeferredValue(children, null);
  const view = useRef<HostInstance>(null);
  useEffect(() => {
    // In a browser the keyboard must not wander into a page out of view.
    const element = inBrowser(view.current);
    if (element) element.inert = !shown;
  }, [shown]);
  return (
    <View ref={view} collapsable={false} aria-hidden={!shown} style={styles.page}>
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
    transform: [{ translateX: `${(-100 * position.value) / modeTabs.length}%` }],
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

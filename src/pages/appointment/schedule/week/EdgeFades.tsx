/*
 * Lays a gradient over the left or right edge of a strip while the scroll hint says that there is
 * more on that side. The layer covers its parent and lets touches through to what lies beneath.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { APPOINTMENT_PAGE_BACKGROUND } from '../../shared/ui/pageStyle';
import type { SyncedHorizontalScroll } from './useSyncedHorizontalScroll';

const OPAQUE = APPOINTMENT_PAGE_BACKGROUND;
/**
 * A light grey without opacity; the keyword transparent means black without opacity and can darken
 * the middle of a gradient.
 */
const CLEAR = 'rgba(244,245,247,0)';
const START = { x: 0, y: 0 };
const END = { x: 1, y: 0 };

/** Shows at which edges a strip goes on. */
export const EdgeFades = ({
  hint,
  bottom = 0,
}: {
  hint: SyncedHorizontalScroll['hint'];
  /**
   * Keeps the fades off a padding below the strip's content.
   */
  bottom?: number;
}) => (
  <View style={[styles.area, { bottom }]}>
    {hint.left && (
      <LinearGradient colors={[OPAQUE, CLEAR]} start={START} end={END} style={[styles.fade, styles.left]} />
    )}
    {hint.right && (
      <LinearGradient colors={[CLEAR, OPAQUE]} start={START} end={END} style={[styles.fade, styles.right]} />
    )}
  </View>
);

const styles = StyleSheet.create({
  area: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  fade: { position: 'absolute', top: 0, bottom: 0, width: 34 },
  left: { left: 0 },
  right: { right: 0 },
});

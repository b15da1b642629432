/*
 * Draws grey shapes in the rough layout of a decorated page, with fixed counts and sizes and no
 * data. Assistive technology meets it as a progress bar with a translated loading label.
 */
import { StyleSheet, View } from 'react-native';
import { Placeholder, PlaceholderLine, PlaceholderMedia } from '@/components/list/Placeholder';
import { tx } from '@/i18n/tx';

/** Stands for a decorated page until it has come: a banner, entries and a row of covers. */
export function PageSkeleton() {
  // Ten entries of a fifth of the width each wrap into two rows of five.
  return (
    <View accessibilityRole="progressbar" accessibilityLabel={tx('加载中...')} style={styles.page}>
      <PlaceholderLine height={172} noMargin style={styles.banner} />
      <View style={styles.entries}>
        {Array.from({ length: 10 }, (_, index) => (
          <View key={index} style={styles.entry}>
            <PlaceholderMedia size={48} style={styles.icon} />
            <PlaceholderLine width={60} height={8} noMargin />
          </View>
        ))}
      </View>
      <Placeholder>
        <PlaceholderLine width={40} height={18} />
        <View style={styles.covers}>
          {Array.from({ length: 3 }, (_, index) => (
            <PlaceholderMedia key={index} size={132} style={styles.icon} />
          ))}
        </View>
      </Placeholder>
    </View>
  );
}

/**
 * Three covers of 132 with two gaps of 15 need 426, more than many phones are wide; the hidden
 * overflow cuts the last one off at the edge.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 15, gap: 24, overflow: 'hidden' },
  banner: { borderRadius: 12 },
  entries: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20 },
  entry: { width: '20%', alignItems: 'center', gap: 10 },
  icon: { borderRadius: 12 },
  covers: { flexDirection: 'row', gap: 15 },
});

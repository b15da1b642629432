import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import { musicSubtitle } from './progress';

interface Props {
  title?: string;
  artist?: string;
  /** Stands at the right. */
  children?: ReactNode;
}

/** What plays, in words. */
export function TrackHead({ title = '', artist, children }: Props) {
  const subtitle = musicSubtitle(title, artist);
  return (
    <View style={styles.head}>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {written(title)}
        </Text>
        {subtitle !== '' && (
          <Text numberOfLines={1} style={styles.subtitle}>
            {written(subtitle)}
          </Text>
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 48 },
  texts: { flex: 1, gap: 3 },
  title: { color: colors.white, fontSize: 20, fontWeight: '600' },
  subtitle: { color: colors.nightSecond, fontSize: 14 },
});

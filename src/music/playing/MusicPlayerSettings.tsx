import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Sheet } from '@/components/Sheet';
import { Text } from '@/components/Text';
import { useLoad } from '@/components/useLoad';
import { useWrite } from '@/components/useWrite';
import { colors } from '@/config/colors';
import { success } from '@/utils/apiResponse';
import { type MusicCacheMode, musicCacheSettings } from '../cacheMode';
import { mt } from '../shared/texts';

const MODES: MusicCacheMode[] = ['all', 'wifi', 'off'];

/** The gear of the player. */
export function MusicPlayerSettings({ userId }: { userId: number }) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <LucideIcon
        name="setting"
        size={20}
        color={colors.white}
        accessibilityLabel={mt('playerSettings')}
        onPress={() => setOpen(true)}
      />
      <Sheet open={open} title={mt('playerSettings')} done={mt('done')} onClose={() => setOpen(false)}>
        <CachePreference key={userId} userId={userId} />
      </Sheet>
    </>
  );
}

function CachePreference({ userId }: { userId: number }) {
  const load = useLoad(async () => success(await musicCacheSettings.read(userId)), { quiet: true });
  const [refused, setRefused] = useState(false);
  const [choose, busy] = useWrite(async (chosen: MusicCacheMode) => {
    try {
      await musicCacheSettings.write(userId, chosen);
      setRefused(!(await load.reload()));
    } catch {
      setRefused(true);
    }
  });
  const mode = load.value ?? (load.failed && 'all');

  return (
    <View style={styles.content}>
      <Text style={styles.caption}>{mt('automaticCache')}</Text>
      {MODES.map(one => (
        <Press
          key={one}
          role="radio"
          aria-checked={one === mode}
          disabled={busy || !mode}
          onPress={() => choose(one)}
          style={styles.option}
        >
          <Text style={[styles.label, one === mode && styles.chosen]}>{mt(one)}</Text>
          {one === mode && <LucideIcon name="check" size={20} color={colors.playing} />}
        </Press>
      ))}
      {(refused || load.failed) && (
        <Text role="alert" style={styles.failed}>
          {mt('failed')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20 },
  caption: { color: colors.nightSecond, fontSize: 13, paddingBottom: 4 },
  option: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 52 },
  label: { color: colors.white, fontSize: 16 },
  chosen: { color: colors.playing, fontWeight: '600' },
  failed: { paddingVertical: 8, color: colors.playing, fontSize: 13 },
});

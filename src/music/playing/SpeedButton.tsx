import { StyleSheet } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useWrite } from '@/components/useWrite';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { ActionSheet } from '@/ui';
import { player } from '../player';
import { useMusicAccess } from '../useMusicAccess';
import { MUSIC_PLAYBACK_RATES } from './transport';
import { usePlayback } from './usePlayback';

const OPTIONS = MUSIC_PLAYBACK_RATES.map(rate => `${rate}x`);

export function SpeedButton({ userId }: { userId: number }) {
  const rate = usePlayback(playback => playback.rate);
  const access = useMusicAccess(userId);

  const [choose, busy] = useWrite(async () => {
    const allowed = await access.require('music.speed').then(
      () => true,
      // It has been explained.
      () => false,
    );
    if (!allowed) return;
    const options = [...OPTIONS, tx('取消')];
    ActionSheet.showActionSheetWithOptions(
      { title: tx('选择播放速度'), options, cancelButtonIndex: OPTIONS.length },
      index => {
        const chosen = MUSIC_PLAYBACK_RATES[index];
        if (chosen) player.setRate(chosen);
      },
    );
  });

  return (
    <Press disabled={busy} onPress={choose} style={styles.button}>
      <Text style={styles.text}>{`${tx('倍速')} ${Number(rate.toFixed(2))}x`}</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: colors.nightField,
  },
  text: { color: colors.white, fontSize: 13, fontVariant: ['tabular-nums'] },
});

/*
 * Lays out five playback buttons in a row, in a large and a small form. Going back and seeking
 * call the functions of `./transport` directly, while play or pause and next come in as callbacks.
 * Only the middle button subscribes to playback, so a change of state redraws that button and not
 * the row.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { type MusicText, mt } from '../shared/texts';
import { seekOrSay, skipToPrevious } from './transport';
import { usePlayback } from './usePlayback';

interface Props {
  /** The mini player's buttons are smaller, and all alike. */
  small?: boolean;
  onToggle: () => void;
  onNext: () => void;
}

/** Back, five seconds back, play or pause, five seconds on, next. */
export function Transport({ small = false, onToggle, onNext }: Props) {
  const size = small ? 22 : 28;
  return (
    <View style={[styles.row, small && styles.smallRow]}>
      <Control label="previousTrack" icon="skip-back" size={size} onPress={skipToPrevious} />
      <MusicSeekButton offset={-5} size={size} />
      <PlayButton small={small} onPress={onToggle} />
      <MusicSeekButton offset={5} size={size} />
      <Control label="nextTrack" icon="skip-forward" size={size} onPress={onNext} />
    </View>
  );
}

interface ControlProps {
  label: MusicText;
  icon: IconName;
  size: number;
  filled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * The icon and its children share one centred box. `filled` set to false leaves an outline, so
 * that a digit laid over the icon stays readable.
 */
const Control = ({ label, icon, size, filled = true, onPress, children }: ControlProps) => (
  <Press repeats accessibilityLabel={mt(label)} onPress={onPress} style={styles.control}>
    <LucideIcon
      name={icon}
      size={size}
      color={colors.white}
      fill={filled ? colors.white : 'none'}
      strokeWidth={1.75}
    />
    {children}
  </Press>
);

/**
 * The sign of `offset` picks the label and the arrow. The digit is fixed text, so another step
 * than five would need it changed too. Its font is a third of the icon: size 28 gives about 9.3.
 */
const MusicSeekButton = ({ offset, size }: { offset: -5 | 5; size: number }) => (
  <Control
    label={offset < 0 ? 'seekBackFive' : 'seekForwardFive'}
    icon={offset < 0 ? 'rotate-ccw' : 'rotate-cw'}
    size={size}
    filled={false}
    onPress={() => seekOrSay(offset)}
  >
    <Text style={[styles.five, { fontSize: size / 3 }]}>5</Text>
  </Control>
);

function PlayButton({ small, onPress }: { small: boolean; onPress: () => void }) {
  // `wanted` can still be true after a failure. The button then offers play, in line with
  // `togglePlayback`, which retries a failed track before it looks at `wanted`.
  const wanted = usePlayback(playback => playback.wanted && playback.state !== 'failed');
  // Both selectors give booleans, so a moving position that leaves them unchanged doesn't redraw
  // the button.
  const loading = usePlayback(({ state }) => state === 'loading');
  // The large button is a white disc and needs a dark icon; the small one has no background.
  const color = small ? colors.white : colors.night;
  return (
    <Press
      repeats
      accessibilityLabel={mt(wanted ? 'pause' : 'play')}
      aria-busy={loading}
      onPress={onPress}
      style={small ? styles.control : styles.play}
    >
      {loading ? (
        <ActivityIndicator color={color} />
      ) : (
        <LucideIcon name={wanted ? 'pause' : 'play'} size={small ? 26 : 28} color={color} fill={color} />
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    maxWidth: 360,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  smallRow: { maxWidth: 340 },
  control: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  five: { position: 'absolute', color: colors.white, fontWeight: '700' },
  play: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: colors.white,
  },
});

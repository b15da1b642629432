/*
 * Draws a full-size message with a retry button and, if the caller gave `onBack`, a back button
 * before it. It keeps no state and decides nothing: the caller has to clear its own failure in
 * `onRetry`, or this view stays.
 */
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { primaryBackgroundColor } from '@/config/config';

interface Props {
  /**
   * Called on each press, without any wait or lock here. `Guard` uses it to reset its failed flag,
   * which draws the children anew.
   */
  onRetry: () => void;
  /** Absent where there is no screen beneath. */
  onBack?: () => void;
}

/** Stands where a screen could not be loaded or drawn. */
export function FailedView({ onRetry, onBack }: Props) {
  return (
    <View style={styles.view}>
      <Text style={styles.text}>页面打开失败，请重试</Text>
      <View style={styles.buttons}>
        {onBack && <Button text="返回" onPress={onBack} />}
        <Button text="重试" onPress={onRetry} />
      </View>
    </View>
  );
}

/**
 * May stand below its use, because `FailedView` reads the constant only when it renders, after the
 * module has run.
 */
const Button = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Press onPress={onPress} style={styles.button} pressedStyle={styles.pressed}>
    <Text style={styles.buttonText}>{text}</Text>
  </Press>
);

const styles = StyleSheet.create({
  view: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    backgroundColor: primaryBackgroundColor,
  },
  text: { color: '#9CA3AF', fontSize: 15 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: {
    minWidth: 104,
    paddingVertical: 12,
    borderRadius: 22,
    alignItems: 'center',
    backgroundColor: colors.nightField,
  },
  pressed: { opacity: 0.7 },
  buttonText: { color: colors.white, fontSize: 15 },
});

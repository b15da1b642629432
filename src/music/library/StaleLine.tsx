/*
 * Shows why the rows below are out of date, as an alert that screen readers can announce, with a
 * button to try again. The owner supplies the reason, decides when the button is disabled and does
 * the retry.
 */
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { lookStyles } from '@/theme/look';
import { mt } from '../shared/texts';
import { Tool } from './Tool';

interface Props {
  reason: string;
  disabled: boolean;
  onRetry: () => void;
}

/** Above rows that could not be read anew. */
export function StaleLine({ reason, disabled, onRetry }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.line}>
      <Text role="alert" numberOfLines={2} style={styles.text}>
        {reason}
      </Text>
      <Tool icon="refresh-cw" label={mt('retry')} disabled={disabled} onPress={onRetry} />
    </View>
  );
}

const useStyles = lookStyles(look => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 8 },
  text: { flex: 1, color: look.body, fontSize: 13, lineHeight: 18 },
}));

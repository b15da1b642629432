import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import type { PageLink } from '@/services/pageRecords';
import { lookStyles } from '@/theme/look';
import { listOf } from '@/utils/listOf';
import type { PageWidgetProps } from '../shared/contract';

interface Row {
  title?: string;
  link?: PageLink;
}

/** Links as the rows of a list. */
export default function TextNav({ payload, handelLink }: PageWidgetProps<object, Row[]>) {
  const styles = useStyles();
  return (
    <View style={styles.list}>
      {listOf(payload.data).map(({ title = '', link }, index) => (
        <Press
          key={index}
          accessibilityRole="link"
          onPress={() => handelLink(link)}
          style={[styles.row, index > 0 && styles.divided]}
        >
          <Text style={styles.title}>{title}</Text>
          <LucideIcon name="chevron-right" size={18} color={colors.hint} />
        </Press>
      ))}
    </View>
  );
}

const useStyles = lookStyles(look => ({
  list: { backgroundColor: look.card, paddingLeft: 15 },
  row: {
    minHeight: 48,
    paddingVertical: 12,
    paddingRight: 15,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: look.line },
  title: { flex: 1, fontSize: 16, color: look.ink },
}));

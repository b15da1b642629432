/*
 * Draws a list row with a square picture, a title of at most two lines and an optional note, all
 * one link that runs onPress. The actions lie beside that link, not inside it, and float over its
 * lower right corner, so their presses do not open the row. A note given as a string gets the note
 * style; any other node is drawn as it is.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { written } from '@/i18n/written';
import { lookStyles } from '@/theme/look';
import { ImageCache } from './image/ImageCache';
import { Press } from './Press';
import { Text } from './Text';
import { useColumnWidth } from './useColumnWidth';

interface Props {
  img: string;
  title: string;
  onPress: () => void;
  /** Below the title. */
  note?: ReactNode;
  /** Buttons of their own, in the lower right corner. */
  actions?: ReactNode;
}

/** An article or the like as a row of a list. */
export function ContentCard({ img, title, onPress, note, actions }: Props) {
  const styles = useStyles();
  const size = useColumnWidth(4, 30);
  return (
    <View style={styles.card}>
      <Press accessibilityRole="link" onPress={onPress} style={styles.row} pressedStyle={styles.pressed}>
        <ImageCache source={{ uri: img }} style={[styles.picture, { width: size, height: size }]} />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.title}>
            {written(title)}
          </Text>
          {typeof note === 'string' ? <Text style={styles.note}>{note}</Text> : note}
        </View>
      </Press>
      {actions && <View style={styles.actions}>{actions}</View>}
    </View>
  );
}

/**
 * The hidden overflow keeps the pressed background within the card's rounded corners. `actions`
 * takes no room in the layout, so a long note can run beneath it.
 */
const useStyles = lookStyles(look => ({
  card: { marginTop: 12, borderRadius: 10, overflow: 'hidden', backgroundColor: look.card },
  row: { flexDirection: 'row', gap: 12, padding: 15 },
  pressed: { backgroundColor: look.soft },
  picture: { borderRadius: 8 },
  texts: { flex: 1, justifyContent: 'space-between', gap: 10 },
  title: { color: look.ink, fontSize: 16, lineHeight: 24 },
  note: { color: look.muted, fontSize: 12, lineHeight: 16 },
  actions: {
    position: 'absolute',
    right: 15,
    bottom: 15,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
  },
}));

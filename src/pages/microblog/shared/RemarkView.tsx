/*
 * Lays out one comment or reply: the avatar on the left, and beside it a column with name, age and
 * heart, then the text, then the children. It keeps no copy of the like; that and a tap on the
 * text go to the caller. Children stand inside the column, so they are indented by the avatar and
 * the gap of 10.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PublicAvatar } from '@/components/image/PublicAvatar';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useTime } from '@/components/useTime';
import { tx } from '@/i18n/tx';
import { written } from '@/i18n/written';
import { lookStyles } from '@/theme/look';
import { Time } from '@/utils/time';
import { NoteAct } from './NoteAct';
import type { Remark } from './useTalk';

interface Props {
  /**
   * Only these fields are needed, so a caller may pass an object that is not a whole Remark.
   */
  remark: Pick<Remark, 'user' | 'content' | 'create_time' | 'is_favorit' | 'favorit_number'>;
  /** It stands under the comment that it answers. */
  small?: boolean;
  /** Whom it answers. */
  answered?: string;
  /**
   * Without it the text does not react to a tap.
   */
  onPress?: () => void;
  onLike: () => void;
  children?: ReactNode;
}

/** A comment or reply: who said what, when, and how many like it. */
export function RemarkView({ remark, small = false, answered, onPress, onLike, children }: Props) {
  const styles = useStyles();
  const { user, content, create_time, is_favorit, favorit_number } = remark;
  const age = useTime(now => Time.getDateDiff(create_time, now));
  // The test for answered is against undefined, so an empty name still brings the prefix. The name
  // is nested in the same Text as the content, so the two wrap together as one paragraph.
  return (
    <View style={fixed.remark}>
      <PublicAvatar avatar={user?.avatar} size={small ? 24 : 36} />
      <View style={fixed.column}>
        <View style={fixed.head}>
          <View style={fixed.author}>
            <Text numberOfLines={1} style={styles.name}>
              {written(user?.nickname)}
            </Text>
            <Text style={styles.time}>{age ?? ''}</Text>
          </View>
          <NoteAct
            icon="heart"
            name="点赞"
            size={16}
            count={favorit_number}
            marked={Boolean(is_favorit)}
            onPress={onLike}
          />
        </View>
        <Press disabled={!onPress} onPress={onPress}>
          <Text style={styles.content}>
            {answered !== undefined && (
              <>
                {tx('回复 ')}
                <Text style={styles.answered}>{`@${written(answered)} `}</Text>
              </>
            )}
            {written(content)}
          </Text>
        </Press>
        {children}
      </View>
    </View>
  );
}

/**
 * The heart's act is at least 44 high; margins of -12 above and below bring the head down to 20 in
 * the layout, which is the line height of the name. A change to one of these numbers shifts the
 * text below.
 */
const fixed = StyleSheet.create({
  remark: { flexDirection: 'row', gap: 10 },
  column: { flex: 1, gap: 2 },
  author: { flex: 1, flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  // The heart is as high as a finger needs.
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginVertical: -12,
  },
});

const useStyles = lookStyles(look => ({
  name: { flexShrink: 1, color: look.muted, fontSize: 13, lineHeight: 20 },
  content: { color: look.ink, fontSize: 15, lineHeight: 22 },
  answered: { color: look.muted },
  time: { flexShrink: 0, color: look.muted, fontSize: 12 },
}));

/*
 * Shows up to five lines of a note's text and up to three of its photos, both leading to the same
 * onPress. sizesOf works out a size for each shown photo from the given width, and the photo block
 * takes the height of the first, which is what makes the others wrap beside it. With more than
 * three photos a badge gives the full number.
 */
import { StyleSheet, View } from 'react-native';
import { ImageCache } from '@/components/image/ImageCache';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { lookStyles } from '@/theme/look';
import { listOf } from '@/utils/listOf';

interface Props {
  text: string;
  images?: { url: string }[];
  /** The room that they have. */
  width: number;
  onPress: () => void;
}

const LINES = 5;
/**
 * sizesOf gives three sizes at most, so a higher number here needs more of them there.
 */
const MOST = 3;
const GAP = 5;

/** The size of each photo: one alone, two side by side, or a large one beside two small ones. */
function sizesOf(count: number, width: number): { width: number; height: number }[] {
  if (count === 1) return [{ width, height: width / 2 }];
  const half = (width - GAP) / 2;
  if (count === 2) return Array(2).fill({ width: half, height: half });
  // With a width of 311, small is 100 and large is 206 by 205: two small ones and their gap make
  // 205, and 206 + 5 + 100 fills the row. Small is rounded down and large takes what is left.
  const small = Math.floor((width - 2 * GAP) / 3);
  const large = { width: width - GAP - small, height: 2 * small + GAP };
  return [large, ...Array(2).fill({ width: small, height: small })];
}

/** What a feed shows of a note: its first lines and photos. */
export function NoteBeginning({ text, images, width, onPress }: Props) {
  const styles = useStyles();
  const photos = listOf(images);
  const sizes = sizesOf(photos.length, width);
  return (
    <>
      {text !== '' && (
        <Text accessibilityRole="link" onPress={onPress} numberOfLines={LINES} style={styles.text}>
          {text}
        </Text>
      )}
      {photos.length > 0 && (
        <Press
          accessibilityRole="link"
          accessibilityLabel={`${tx('图片')} ${photos.length}`}
          onPress={onPress}
          style={[fixed.photos, { height: sizes[0]?.height }]}
        >
          {photos.slice(0, MOST).map(({ url }, index) => (
            <ImageCache key={index} source={{ uri: url }} style={[fixed.photo, sizes[index]]} />
          ))}
          {photos.length > MOST && (
            <View style={fixed.badge}>
              <Text style={fixed.count}>{`${photos.length}张`}</Text>
            </View>
          )}
        </Press>
      )}
    </>
  );
}

const fixed = StyleSheet.create({
  // The small ones stand one below the other.
  photos: { flexDirection: 'column', flexWrap: 'wrap', gap: GAP },
  photo: { borderRadius: 3 },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 3,
    backgroundColor: 'rgba(0,0,0,0.65)',
  },
  count: { color: colors.white, fontSize: 12 },
});

const useStyles = lookStyles(look => ({ text: { color: look.ink, fontSize: 15, lineHeight: 23 } }));

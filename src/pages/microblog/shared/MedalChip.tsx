/*
 * Draws a small pill with a picture and a one-line title, and hands its tap to the caller.
 */
import { StyleSheet } from 'react-native';
import { PublicAvatar } from '@/components/image/PublicAvatar';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { written } from '@/i18n/written';
import { lookStyles } from '@/theme/look';

interface Props {
  img?: string;
  title?: string;
  onPress?: () => void;
}

/** The medal that an author wears. */
export function MedalChip({ img, title = '', onPress }: Props) {
  const styles = useStyles();
  return (
    <Press accessibilityRole="link" onPress={onPress} hitSlop={10} style={[fixed.chip, styles.chip]}>
      <PublicAvatar avatar={img} size={15} />
      <Text numberOfLines={1} style={styles.title}>
        {written(title)}
      </Text>
    </Press>
  );
}

/**
 * The pill is 22 high with a radius of half that, which rounds its ends; the hitSlop of 10 on each
 * side makes it 42 high to a finger. In a tight row flexShrink lets it give way, and the title is
 * cut.
 */
const fixed = StyleSheet.create({
  chip: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 22,
    paddingLeft: 4,
    paddingRight: 8,
    borderRadius: 11,
  },
});

const useStyles = lookStyles(look => ({
  chip: { backgroundColor: look.soft },
  title: { flexShrink: 1, color: look.muted, fontSize: 11 },
}));

/*
 * A heart button that is filled when the thing is liked and outlined when it is not. It reports
 * the press and leaves changing the liked state to the caller.
 */
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { colors } from '@/config/colors';
import { useLook } from '@/theme/look';
import { mt } from '../shared/texts';

interface Props {
  liked: boolean;
  /** Of what is liked. */
  title: string;
  disabled?: boolean;
  onPress: () => void;
}

/**
 * The heart is 18 wide, so the box gives the finger a larger target around it.
 */
const box = { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' } as const;

export function MusicFavoriteButton({ liked, title, disabled, onPress }: Props) {
  const { muted } = useLook();
  return (
    <Press
      accessibilityLabel={`${mt(liked ? 'unfavorite' : 'addFavorite')} ${title}`}
      disabled={disabled}
      onPress={onPress}
      style={box}
    >
      <LucideIcon
        name="heart"
        size={18}
        color={liked ? colors.price : muted}
        fill={liked ? colors.price : 'none'}
        strokeWidth={1.5}
      />
    </Press>
  );
}

/*
 * A button that shares a goods to a chat as a mini-program card. Both pictures come from the same
 * `img`, scaled through its URL. `size` changes the thumbnail alone; the larger picture field
 * stays at 250 by 200.
 */
import { StyleSheet } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { WechatClass } from '@/utils/wechat';

interface Props {
  /** Of the page in the mini-program. */
  path: string;
  /**
   * Sent as the description too.
   */
  title: string;
  /**
   * Must have no query of its own, since `sized` appends one that starts with `?`.
   */
  img: string;
  /** Of the thumbnail. */
  size?: 'w_250,h_200' | 'w_500,h_400';
}

/**
 * `a.jpg` with 'w_250,h_200' becomes
 * `a.jpg?x-oss-process=image/resize,m_pad,w_250,h_200/format,png`.
 */
const sized = (img: string, size: string) => `${img}?x-oss-process=image/resize,m_pad,${size}/format,png`;

/** Sends a goods into a chat; an order from there earns the member a reward. */
export const ShareGoods = ({ path, title, img, size = 'w_250,h_200' }: Props) => (
  <Press
    onPress={() =>
      WechatClass.shareMiniToSession({
        path,
        title,
        description: title,
        hdImageData: sized(img, 'w_250,h_200'),
        thumbImage: sized(img, size),
      })
    }
    style={styles.button}
  >
    <Text style={styles.text}>分享成单送红包</Text>
    <LucideIcon name="gift-outline" size={14} color={colors.brand} />
  </Press>
);

const styles = StyleSheet.create({
  button: {
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: colors.page,
  },
  text: { color: colors.second, fontSize: 12 },
});

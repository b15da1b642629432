/*
 * Centres an icon in a round badge over a title and a line of text, as the head of a form.
 */
import { StyleSheet, View } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { cardBackgroundColor } from '@/config/config';

/**
 * All three are required; the title and the text are passed to Text as they come.
 */
interface Props {
  icon: IconName;
  title: string;
  text: string;
}

/** What an account form is for, above its fields. */
export const FormHead = ({ icon, title, text }: Props) => (
  <View style={styles.heading}>
    <View style={styles.badge}>
      <LucideIcon name={icon} size={32} color={colors.white} />
    </View>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * A radius of 36 is half of the badge's 72, which makes it a circle; change the two together.
 */
const styles = StyleSheet.create({
  heading: { alignItems: 'center', paddingTop: 12 },
  badge: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 36,
    backgroundColor: cardBackgroundColor,
  },
  title: { marginTop: 16, color: colors.white, fontSize: 20, fontWeight: '600' },
  text: { marginTop: 6, color: colors.nightSecond, fontSize: 14 },
});

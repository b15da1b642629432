/*
 * Prints sample text in the variants of Text and in shared styles, with the name in the sample so
 * a line can be matched to its source. Variants are switched on as props, shared styles are passed
 * through style.
 */
import { Text } from '@ui/components/Text';
import { ScrollView, StyleSheet } from 'react-native';
import { PublicStyles, ThemeStyle } from '@/theme/styles';

const { boldTitle, title, font, descFour9, desc9, desc6, descc, overseasTag, seckillTag } = PublicStyles;
/**
 * The short form keeps the names as keys, and these become the captions. A further style has to be
 * added here and in the line above.
 */
const shared = { boldTitle, title, font, descFour9, desc9, desc6, descc, overseasTag, seckillTag };
const variants = ['h1', 'h2', 'h3', 'h4', 'h5', 'bold', 'primary', 'success', 'warning', 'danger'];

export default function Texts() {
  return (
    <ScrollView style={PublicStyles.viewOut} contentContainerStyle={styles.page}>
      <Text>芭蕾 Ballet 默认</Text>
      {variants.map(name => (
        <Text key={name} {...{ [name]: true }}>{`芭蕾 Ballet ${name}`}</Text>
      ))}
      {Object.entries(shared).map(([name, style]) => (
        <Text key={name} default={false} style={[styles.shared, style]}>{`芭蕾 Ballet ${name}`}</Text>
      ))}
      <Text style={ThemeStyle.listTagTitleDefault}>足尖鞋 listTagTitleDefault</Text>
    </ScrollView>
  );
}

/**
 * Aligning to the start lets a box hug its text, so a background or border does not stretch over
 * the full width.
 */
const styles = StyleSheet.create({ page: { padding: 20, gap: 8 }, shared: { alignSelf: 'flex-start' } });

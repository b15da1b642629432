/*
 * Shows the themed buttons, the avatar, the network image and the video upload, each in its own
 * titled section. The page keeps no state; the differences come from the props, including ones
 * left out on purpose to show what a component does without them.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { PublicAvatar } from '@/components/image/PublicAvatar';
import { Button, HeaderButton, NetworkImage, VideoUpload } from '@/spare/components/theme';
import { Section } from '../Section';

export default function ThemeParts() {
  // The three images follow the order in the section title: one with a path to a picture, one
  // without a source, and one whose address points at port 1 of the local machine, where normally
  // nothing answers, so that loading fails. The avatars vary in the same way, with and without a
  // picture or a size. The upload function resolves to true at once and sends nothing.
  return (
    <ScrollView style={styles.page}>
      <Section title="Button, HeaderButton">
        <View style={styles.row}>
          <Button type="primary">立即购买</Button>
          <Button style={{ borderRadius: 24 }}>圆角</Button>
          <Button type="ghost" size="small">
            ghost
          </Button>
          <HeaderButton accessibilityLabel="更多">
            <LucideIcon name="more-horizontal" color="#333" />
          </HeaderButton>
        </View>
      </Section>
      <Section title="PublicAvatar">
        <View style={styles.row}>
          <PublicAvatar avatar={`${location.origin}/media/picture/avatar-1-100x100.png`} size={60} />
          <PublicAvatar size={60} />
          <PublicAvatar />
          <PublicAvatar size={30} otherStyle={{ borderWidth: 1, borderColor: '#BB0724' }} />
        </View>
      </Section>
      <Section title="NetworkImage: there, missing, failed">
        <View style={styles.row}>
          <NetworkImage source={{ uri: '/media/picture/cover-200x200.png' }} style={styles.image} />
          <NetworkImage style={styles.image} />
          <NetworkImage source={{ uri: 'http://127.0.0.1:1/none.png' }} style={styles.image} />
        </View>
      </Section>
      <Section title="VideoUpload">
        <VideoUpload upload={async () => true} />
      </Section>
    </ScrollView>
  );
}

/**
 * Gives the images a fixed size, so the missing and the failed one take up the same room as the
 * loaded one.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#f8f8f8' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  image: { width: 100, height: 100 },
});

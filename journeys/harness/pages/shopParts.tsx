/*
 * Collects smaller shop parts on one page: an address card, a countdown, a rating, link rows,
 * buttons, an upload field and the password prompt. The rows and buttons are drawn twice, once on
 * a light and once on a dark ground, by switching the value given to DarkGround. Both copies open
 * the same prompt through shared state.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AddressCard } from '@/components/address/AddressCard';
import { ImageUpload } from '@/components/imageUpload/ImageUpload';
import { usePhotoUploads } from '@/components/imageUpload/usePhotoUploads';
import { LinkRow } from '@/components/LinkRow';
import type { ClearHandle } from '@/components/passwordModal/Keyboard';
import { PasswordModal } from '@/components/passwordModal/PasswordModal';
import { Rater } from '@/components/Rater';
import { SmallButton } from '@/components/SmallButton';
import { Countdown } from '@/components/time/Countdown';
import { TimeFormat } from '@/components/time/TimeFormat';
import { colors } from '@/config/colors';
import { DarkGround } from '@/theme/look';

/**
 * The const assertion keeps the exact strings as types; without it kind would widen to string and
 * no longer tell the allowed kinds apart.
 */
const kinds = ['soft', 'line', 'main', 'brandLine', 'brand'] as const;

export default function ShopParts() {
  const photos = usePhotoUploads();
  // Controlled rating: it starts at 3, and a new score is shown because onChange writes it back
  // here.
  const [score, setScore] = useState(3);
  // Set by the payment row in either half and cleared by onClose. The prompt sits outside the two
  // halves, so there is one of it and not one per ground.
  const [asking, setAsking] = useState(false);
  const modal = useRef<ClearHandle>(null);
  // Read as seconds, the countdown of 90061 is 86400 + 3600 + 60 + 1, which gives one day, one
  // hour, one minute and one second, so no unit is zero at the start. In the light half the style
  // is false, which React Native ignores, so the background of the page shows through.
  return (
    <ScrollView style={styles.page}>
      <AddressCard
        id={1}
        name="林小舞"
        phone="13812345678"
        address="上海 上海市 静安区 南京西路 1 号"
        idcard="110101199003071234"
        is_default={1}
        onEdit={() => {}}
        onDel={() => {}}
      />
      <View style={styles.row}>
        <Countdown countdown={90061} numStyle={styles.dark} symbolStyle={styles.dark} />
        <TimeFormat value={1766620800} />
        <Rater value={score} size={24} onChange={({ value }) => setScore(value)} />
      </View>
      {[false, true].map(dark => (
        <DarkGround key={String(dark)} value={dark}>
          <View style={dark && styles.darkPage}>
            <LinkRow title="联系客服" text="9:00 - 21:00" value="在线" />
            <LinkRow divided title="塔币支付" onPress={() => setAsking(true)} />
            <View style={styles.row}>
              {kinds.map(kind => (
                <SmallButton key={kind} kind={kind} label={kind} />
              ))}
              <SmallButton large disabled icon="users" label="disabled" />
            </View>
          </View>
        </DarkGround>
      ))}
      <View style={styles.darkPage}>
        <ImageUpload uploads={photos} />
      </View>
      <PasswordModal
        ref={modal}
        visible={asking}
        name="天鹅湖选段 足尖入门"
        price={88}
        onClose={() => setAsking(false)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 14, padding: 14 },
  dark: { color: colors.text },
  darkPage: { backgroundColor: colors.nightPage },
});

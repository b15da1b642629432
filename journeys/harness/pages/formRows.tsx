/*
 * Draws one set of form rows twice inside a dark ScreenFrame: first straight on the frame, then
 * under a DarkGround set to false for the light look. Rows keeps its state in hooks, so the two
 * copies change independently of each other. The data is fixed here, apart from what the user
 * toggles, picks or uploads.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceRow, PhoneAreaRow, PicturesRow, RegionRow, SwitchRow } from '@/components/form/choiceRows';
import { TextareaRow } from '@/components/form/TextareaRow';
import { CodeRow, PasswordRow, PhoneRow, TextRow } from '@/components/form/textRows';
import { usePhotoUploads } from '@/components/imageUpload/usePhotoUploads';
import { ScreenFrame } from '@/components/ScreenFrame';
import { colors } from '@/config/colors';
import { DarkGround } from '@/theme/look';
import { getAntAreaList } from '@/utils/areaOptions';

const areas = [{ name: '中国', area: 'CN', code: '86' }];
/**
 * Three nested levels, region, city and district, converted once at module load into what
 * RegionRow takes.
 */
const regions = getAntAreaList([
  { id: 1, name: '上海', children: [{ id: 11, name: '上海市', children: [{ id: 111, name: '静安区' }] }] },
]);

/** Every kind of form row, on dark and on light ground. */
export default function FormRows() {
  return (
    <ScreenFrame dark title="表单" contentStyle={styles.content}>
      <Rows />
      <DarkGround value={false}>
        <View>
          <Rows />
        </View>
      </DarkGround>
    </ScreenFrame>
  );
}

/**
 * Has to sit below DarkGround as a component of its own, so that each copy takes its ground from
 * where it is placed.
 */
function Rows() {
  const [masked, setMasked] = useState(true);
  const photos = usePhotoUploads();
  const [on, setOn] = useState(true);
  // An array even for a single choice, as ChoiceRow reports it; empty means nothing is picked yet.
  const [reason, setReason] = useState<(string | number)[]>([]);
  // A function, so CodeRow can ask for the parameters when it needs them. The const assertions
  // keep the literal types, which would otherwise widen to string.
  const code = () => ({
    channel_type: 'sms' as const,
    behavior: 'bind_phone' as const,
    receiver: '13800000000',
    phone_country_code: '86',
  });
  return (
    <>
      <PhoneAreaRow areas={areas} value="CN" />
      <PhoneRow message="手机号格式不正确" />
      <CodeRow getParams={code} />
      <PasswordRow value="plie1234" masked={masked} onToggleMask={() => setMasked(!masked)} />
      <TextRow title="昵称" value="林小舞" />
      <TextRow title="退款金额" desc="最多可退 ¥128.00" placeholder="0.00" />
      <ChoiceRow
        title="货物状态"
        options={['未收到货', '已收到货'].map(label => ({ label, value: label }))}
        value={reason}
        placeholder="请选择"
        onChange={setReason}
      />
      <RegionRow title="所在地区" regions={regions} />
      <SwitchRow title="设为默认地址" value={on} onChange={setOn} />
      <TextareaRow title="说明" placeholder="补充描述" rows={3} />
      <PicturesRow title="上传凭证" max={6} uploads={photos} />
    </>
  );
}

const styles = StyleSheet.create({ content: { padding: 20, gap: 12, backgroundColor: colors.nightPage } });

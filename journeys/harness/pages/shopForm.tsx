import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AddressCard, Area, Cell, Countdown, Field, Rater, TimeFormat } from '@/components/faKit';
import { ImageUpload } from '@/components/imageUpload/ImageUpload';
import type { ClearHandle } from '@/components/passwordModal/Keyboard';
import { PasswordModal } from '@/components/passwordModal/PasswordModal';
import { Amount } from '@/components/price/amount';
import { Button } from '@/ui';
import { getAntAreaList } from '@/utils/areaOptions';

const areaList = getAntAreaList([
  {
    id: 1,
    name: '上海',
    children: [
      {
        id: 11,
        name: '上海市',
        children: [
          { id: 111, name: '静安区' },
          { id: 112, name: '徐汇区' },
        ],
      },
    ],
  },
  { id: 2, name: '浙江', children: [{ id: 21, name: '杭州市', children: [{ id: 211, name: '西湖区' }] }] },
]);
const reasons = ['未收到货', '已收到货'].map(label => ({ label, value: label }));

export default function ShopForm() {
  const [name, setName] = useState('林小舞');
  const [money, setMoney] = useState('');
  const [note, setNote] = useState('');
  const [reason, setReason] = useState<(string | number)[] | null>(null);
  const [region, setRegion] = useState('');
  const [on, setOn] = useState(true);
  const [score, setScore] = useState(3);
  const [asking, setAsking] = useState(false);
  const modal = useRef<ClearHandle>(null);
  return (
    <ScrollView style={styles.page}>
      <Field title="收货人" value={name} onChange={({ value }) => setName(value)} placeholder="请输入姓名" />
      <Field
        title="退款金额"
        desc="最多可退 ¥128.00"
        value={money}
        inputType="numeric"
        placeholder="0.00"
        onChange={({ value }) => setMoney(Amount.input(value))}
      />
      <Field
        type="picker"
        title="货物状态"
        data={reasons}
        value={reason}
        placeholder="请选择"
        onChange={({ value }) => setReason(value)}
      />
      <Field
        type="area"
        title="所在地区"
        areaList={areaList}
        areaNames={region || '请选择地区'}
        value={[]}
        onChange={({ value }) => setRegion(value.join(' '))}
      />
      <Field type="switch" title="设为默认地址" checked={on} onChange={({ value }) => setOn(value)} />
      <Field
        type="textarea"
        title="退款说明"
        rows={3}
        value={note}
        placeholder="补充描述"
        onChange={({ value }) => setNote(value)}
      />
      <Field type="uploader" title="上传凭证" uploaderMaxNum={6} />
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
      <Cell title="联系客服" label="9:00 - 21:00" extra="在线" arrow="horizontal" />
      <View style={styles.row}>
        <Countdown countdown={90061} numStyle={styles.dark} symbolStyle={styles.dark} />
        <TimeFormat value={1766620800} />
        <Rater value={score} size={24} onChange={({ value }) => setScore(value)} />
        <Area />
      </View>
      <Button type="primary" onPress={() => setAsking(true)}>
        塔币支付
      </Button>
      <View style={styles.darkPage}>
        <ImageUpload />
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
  page: { flex: 1, backgroundColor: '#f8f8f8' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 14, padding: 14 },
  dark: { color: '#333' },
  darkPage: { backgroundColor: '#0D0A0E' },
});

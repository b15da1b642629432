/*
 * Puts the shop form's field types on one page, from plain text and pickers to regions, a switch
 * and uploads. Controlled fields read their value from state here and write it back through
 * onChange, which passes an object with a value in it. Some fields are left without a value or
 * handler to show them on their own.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { usePhotoUploads } from '@/components/imageUpload/usePhotoUploads';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { Area, Cell, Field, FieldCell, OrderLogistics } from '@/spare/components/faKit';
import { getAntAreaList } from '@/utils/areaOptions';

/**
 * Built once outside the component, so the region field and the separate Area get the same list on
 * every render. One branch goes through a city level named much like its province, the other
 * through a differently named city.
 */
const areaList = getAntAreaList([
  {
    id: 1,
    name: '上海',
    children: [{ id: 11, name: '上海市', children: [{ id: 111, name: '静安区' }] }],
  },
  { id: 2, name: '浙江', children: [{ id: 21, name: '杭州市', children: [{ id: 211, name: '西湖区' }] }] },
]);
/**
 * Label and value are the same text, so the chosen value can be read without a lookup.
 */
const reasons = ['未收到货', '已收到货'].map(label => ({ label, value: label }));

export default function ShopForm() {
  const photos = usePhotoUploads();
  const [name, setName] = useState('林小舞');
  const [note, setNote] = useState('');
  // Null stands for nothing chosen yet. The picker reports a list, even though there is a single
  // set of reasons to choose from.
  const [reason, setReason] = useState<(string | number)[] | null>(null);
  // Keeps the chosen parts as one line joined by spaces, for display. While it is empty the field
  // shows the prompt instead, and the value passed to the field stays an empty list whatever was
  // chosen.
  const [region, setRegion] = useState('');
  const [on, setOn] = useState(true);
  // The logistics picture builds its URL from location.origin, so the page needs an environment
  // that has the browser's location object. The second area field is given no list, which covers
  // the time before the regions have arrived.
  return (
    <ScrollView style={styles.page}>
      <OrderLogistics
        dataSource={{
          options: {
            align: 'center',
            background_color: colors.white,
            leading_image: { url: `${location.origin}/media/picture/cover-100x100.png` },
            title: '物流',
          },
        }}
      />
      <Field title="收货人" value={name} onChange={({ value }) => setName(value)} placeholder="请输入姓名">
        <Text>below the row</Text>
      </Field>
      <Field title="退款金额" desc="最多可退 ¥128.00" inputType="numeric" placeholder="0.00" />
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
      <Field type="area" title="regions on their way" />
      <Field type="switch" title="设为默认地址" checked={on} onChange={({ value }) => setOn(value)} />
      <Field
        type="textarea"
        title="退款说明"
        rows={3}
        value={note}
        placeholder="补充描述"
        onChange={({ value }) => setNote(value)}
      />
      <Field type="uploader" title="上传凭证" uploaderMaxNum={6} uploads={photos} />
      <FieldCell title="FieldCell" desc="desc" right={<Text>right</Text>} />
      <View style={styles.area}>
        <Area areaList={areaList} />
      </View>
      <Cell title="联系客服" label="9:00 - 21:00" extra="在线" arrow="horizontal" />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  area: { flexDirection: 'row', padding: 15 },
});

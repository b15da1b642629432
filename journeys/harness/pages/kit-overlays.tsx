/*
 * Shows the kit's pickers and overlays, each opened from a row or button on the page, plus an
 * inline date picker and a short list. Date, course and the visibility of the two modals are held
 * in state here. The toasts and the action sheet are opened by direct calls instead and need no
 * state. The modals sit at the end of the page and are driven by the dialog and popup flags.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import {
  ActionSheet,
  Button,
  DatePicker,
  DatePickerView,
  List,
  ListView,
  Modal,
  Picker,
  Popover,
  Toast,
} from '@/ui';
import { Section } from '../Section';

const options = ['基训', '足尖', '剧目', '现代'].map(label => ({ label, value: label }));
/**
 * The action sheet requires a callback for the chosen option, and this page does nothing with the
 * choice.
 */
const noop = () => {};
/**
 * Months count from 0 in this constructor, so these bounds are 1 January 2000 and 1 January 2030.
 */
const FIRST = new Date(2000, 0, 1);
const LAST = new Date(2030, 0, 1);

export default function KitOverlays() {
  // Month 4 is May, so the picker starts at 20 May 2010, within the bounds above.
  const [date, setDate] = useState(new Date(2010, 4, 20));
  // The picker works with one value per column, so even a single column needs an array.
  const [chosen, setChosen] = useState<(string | number)[]>(['足尖']);
  const [dialog, setDialog] = useState(false);
  const [popup, setPopup] = useState(false);
  // The pickers pass toggle to their child function, and the row must call it on press to open
  // them. In the action sheet, cancelButtonIndex 2 points at 取消, counted from 0. Each modal closes
  // only when its onClose sets the flag back to false. ListView's onFetch ignores the page and
  // hands over the same two rows at once.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Section title="DatePicker, Picker">
        <List>
          <DatePicker value={date} minDate={FIRST} maxDate={LAST} onChange={setDate}>
            {({ toggle }) => (
              <List.Item arrow="horizontal" onPress={toggle}>
                生日
              </List.Item>
            )}
          </DatePicker>
          <Picker data={options} cols={1} value={chosen} onChange={setChosen}>
            {({ toggle }) => (
              <List.Item arrow="horizontal" onPress={toggle}>
                课程
              </List.Item>
            )}
          </Picker>
        </List>
      </Section>
      <Section title="Toast">
        <View style={styles.row}>
          <Button size="small" onPress={() => Toast.info('已复制')}>
            info
          </Button>
          <Button size="small" onPress={() => Toast.success('预约成功')}>
            success
          </Button>
          <Button size="small" onPress={() => Toast.fail('网络不可用')}>
            fail
          </Button>
          <Button size="small" onPress={() => Toast.loading('加载中', 1)}>
            loading
          </Button>
        </View>
      </Section>
      <Section title="Modal, ActionSheet, Popover">
        <View style={styles.row}>
          <Button size="small" onPress={() => setDialog(true)}>
            dialog
          </Button>
          <Button size="small" onPress={() => setPopup(true)}>
            popup
          </Button>
          <Button
            size="small"
            onPress={() =>
              ActionSheet.showActionSheetWithOptions(
                { options: ['保存图片', '分享', '取消'], cancelButtonIndex: 2 },
                noop,
              )
            }
          >
            sheet
          </Button>
          <Popover
            onSelect={value => Toast.info(String(value))}
            overlay={
              <>
                <Popover.Item value="edit">编辑</Popover.Item>
                <Popover.Item value="remove">删除</Popover.Item>
              </>
            }
          >
            <Text>popover</Text>
          </Popover>
        </View>
      </Section>
      <Section title="DatePickerView, ListView">
        <DatePickerView defaultValue={date} precision="day" />
        <View style={styles.list}>
          <ListView
            onFetch={(_page, start) => start(['第一行', '第二行'], 2)}
            renderItem={(item: string) => <Text>{item}</Text>}
          />
        </View>
      </Section>
      <Modal visible={dialog} maskClosable title="发现新版本" onClose={() => setDialog(false)}>
        <Text>修复了一些问题。</Text>
      </Modal>
      <Modal popup visible={popup} maskClosable onClose={() => setPopup(false)}>
        <Text style={styles.sheet}>规则说明</Text>
      </Modal>
    </ScrollView>
  );
}

/**
 * The list gets a bounded height of 120, as it would otherwise have none to scroll within inside
 * the page's ScrollView.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#f5f5f9' },
  content: { padding: 14 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  list: { height: 120 },
  sheet: { height: 200, padding: 20 },
});

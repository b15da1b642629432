/*
 * Gathers a second set of kit components from the ui module in titled sections, from list rows and
 * inputs to carousel, drawer and tab bar. No state is kept here: components start from fixed props
 * or default values, and those that can change look after that themselves. One options array
 * supplies several of the samples.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import {
  Accordion,
  Card,
  Carousel,
  Drawer,
  Grid,
  ImagePicker,
  InputItem,
  List,
  NoticeBar,
  Pagination,
  PickerView,
  Radio,
  Result,
  SearchBar,
  Slider,
  Steps,
  SwipeAction,
  TabBar,
  Tabs,
  TextareaItem,
} from '@/ui';
import { Section } from '../Section';

/**
 * Label and value are the same text, so the radio group's default 足尖 must match an entry here
 * exactly.
 */
const options = ['基训', '足尖', '剧目', '现代'].map(label => ({ label, value: label }));

export default function KitMore() {
  // The options take a different form for each component: Radio.Group gets them as they are, Grid
  // gets objects with a text field, and PickerView gets them wrapped in an outer array as a single
  // column, with cascade off. The swipe action's onPress is empty, so pressing 删除 removes nothing.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Section title="List, InputItem, TextareaItem, Radio">
        <List>
          <List.Item arrow="horizontal" extra="详情">
            会员卡
          </List.Item>
          <InputItem clear placeholder="请输入姓名">
            姓名
          </InputItem>
          <TextareaItem rows={2} count={50} placeholder="备注" />
          <SwipeAction right={[{ text: '删除', onPress() {} }]}>
            <List.Item>向左滑动</List.Item>
          </SwipeAction>
        </List>
        <Radio.Group options={options} defaultValue="足尖" />
      </Section>
      <Section title="SearchBar, NoticeBar, Slider, Pagination">
        <SearchBar placeholder="搜索" />
        <NoticeBar>本周六场馆检修，课程顺延</NoticeBar>
        <Slider defaultValue={40} />
        <Pagination total={5} current={2} />
      </Section>
      <Section title="Tabs, Steps, Accordion">
        <View style={styles.tabs}>
          <Tabs tabs={[{ title: '课程' }, { title: '老师' }]}>
            <Text>课程内容</Text>
            <Text>老师内容</Text>
          </Tabs>
        </View>
        <Steps current={1} direction="horizontal">
          <Steps.Step title="申请" />
          <Steps.Step title="受理" />
          <Steps.Step title="完成" />
        </Steps>
        <Accordion>
          <Accordion.Panel header="常见问题">
            <Text>内容</Text>
          </Accordion.Panel>
        </Accordion>
      </Section>
      <Section title="Carousel, Grid, Card, Result, ImagePicker, PickerView">
        <Carousel style={styles.carousel}>
          <Text style={styles.slide}>第一页</Text>
          <Text style={styles.slide}>第二页</Text>
        </Carousel>
        <Grid data={options.map(({ label }) => ({ text: label }))} columnNum={4} isCarousel={false} />
        <Card>
          <Card.Header title="卡片" extra="更多" />
          <Card.Body>
            <Text style={styles.slide}>内容</Text>
          </Card.Body>
          <Card.Footer content="底部" />
        </Card>
        <Result title="支付成功" message="¥128.00" />
        <ImagePicker files={[{ url: '/media/picture/a-80x80.png' }]} />
        <PickerView data={[options]} cascade={false} />
      </Section>
      <View style={styles.drawer}>
        <Drawer open sidebar={<Text style={styles.slide}>侧栏</Text>} drawerWidth={120}>
          <Text>Drawer</Text>
        </Drawer>
      </View>
      <View style={styles.tabs}>
        <TabBar>
          <TabBar.Item title="首页" selected />
          <TabBar.Item title="我的" />
        </TabBar>
      </View>
    </ScrollView>
  );
}

/**
 * Tabs, drawer and carousel get fixed heights because inside a ScrollView there is no bounded
 * height for them to fill. The tabs style is shared by the Tabs sample and the TabBar, so changing
 * it resizes both.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#f5f5f9' },
  content: { padding: 14 },
  tabs: { height: 100 },
  drawer: { height: 120 },
  carousel: { height: 60 },
  slide: { padding: 12 },
});

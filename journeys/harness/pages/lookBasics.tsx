/*
 * Lays out the basic components of the UI kit in one scrolling page, grouped under titled
 * sections: icons, buttons, containers, lists, navigation and progress parts, and result screens.
 * The page holds no state and loads nothing, so what it shows follows from the fixed props written
 * here and from the set of icon drawings. Press handling is reduced to an empty function on one
 * list row. To show another variant, add it to the section of its component.
 */
import {
  Avatar,
  Badge,
  Button,
  Card,
  Colors,
  Divider,
  ErrorBlock,
  Flex,
  Grid,
  Icon,
  List,
  NavBar,
  PageIndicator,
  ProgressBar,
  Result,
  ResultPage,
  Slider,
  Space,
  Text,
} from '@ui/components';
import { drawings } from '@ui/components/icon/drawings';
import { ScrollView, View } from 'react-native';
import { colors } from '@/config/colors';
import { Section } from '../Section';

/**
 * Passed to Icon as its name, next to the names taken from the drawings, so that the page covers
 * inline SVG text as well as named icons. The circle carries its own black fill while the Icon is
 * also given a colour, which puts the two side by side in one case.
 */
const markup = '<svg viewBox="0 0 10 10"><circle cx="5" cy="5" r="5" fill="black"/></svg>';

export default function LookBasics() {
  // The icon section walks the keys of drawings, so a newly added drawing appears here without a
  // change to this page. Elsewhere the variants are written out by hand, often as pairs that
  // differ in one respect: a Divider with text and one with a colour, a Badge with the number 5
  // and one with Badge.dot, a List.Item with onPress and one without. The four detail rows of
  // ResultPage share one value, and their distinct labels tell them apart.
  return (
    <ScrollView style={{ flex: 1, backgroundColor: colors.white }} contentContainerStyle={{ padding: 14 }}>
      <Section title="Icon">
        <Space wrap gap={[12, 8]}>
          {Object.keys(drawings).map(name => (
            <Icon key={name} name={name} size={24} color="#333" />
          ))}
          <Icon name={markup} size={24} color="BB0724" />
        </Space>
      </Section>
      <Section title="Button">
        <Space wrap center>
          <Button>确定</Button>
          <Button small>小</Button>
          <Button large primary>
            立即预约
          </Button>
          <Button mini danger>
            删除
          </Button>
          <Button large fillOutline round>
            再看看
          </Button>
          <Button large primary loading>
            提交中
          </Button>
          <Button large disabled>
            不可用
          </Button>
        </Space>
      </Section>
      <Section title="Card, Divider, Flex, Grid">
        <View style={{ padding: 10, backgroundColor: '#F5F5F5' }}>
          <Card title="基训课" extra="更多">
            每周三晚七点
          </Card>
        </View>
        <Divider contentPosition="left">
          <Text>课程</Text>
        </Divider>
        <Divider color="#BB0724" />
        <Flex justify="between">
          <Grid>
            {['一', '二', '三'].map(day => (
              <Text key={day}>{day}</Text>
            ))}
          </Grid>
          <Text bold>between</Text>
        </Flex>
      </Section>
      <Section title="List">
        <List header="我的课程">
          <List.Item title="今天" description="剩余 3 个名额" extra="详情" onPress={() => {}}>
            芭蕾基训
          </List.Item>
          <List.Item prefix={<Icon name="user" />} bordered={false}>
            没有箭头的一行
          </List.Item>
        </List>
      </Section>
      <Section title="NavBar, Avatar, Badge, PageIndicator, ProgressBar, Slider">
        <NavBar back={<Text>返回</Text>} right={<Icon name="search" />}>
          <Text bold>标题</Text>
        </NavBar>
        <Space gap={20} center>
          <Avatar />
          <Badge content={5}>
            <Avatar size={32} />
          </Badge>
          <Badge content={Badge.dot} bordered>
            <Icon name="mail" size="large" />
          </Badge>
          <View style={{ width: 60 }}>
            <PageIndicator total={4} current={1} stretch />
          </View>
        </Space>
        <ProgressBar percent={60} />
        <Slider trackColor={Colors.border} thumbTintColor={Colors.primary} />
      </Section>
      <Section title="Result, ResultPage, ErrorBlock">
        <Flex justify="around">
          <Result status="success" title="预约成功" description="请提前十分钟到场" />
          <ErrorBlock title="加载失败" description="请稍后再试" />
        </Flex>
        <ResultPage
          status="waiting"
          title="等待付款"
          description="订单将保留十五分钟"
          details={['课程', '时间', '老师', '教室'].map(label => ({ label, value: '芭蕾基训' }))}
          primaryButtonText="去付款"
          secondaryButtonText="取消"
        />
      </Section>
    </ScrollView>
  );
}

/*
 * Shows the basic kit components in titled sections: type, buttons, choice marks, notices and
 * small indicators. Most samples are fixed, and the only state held here is one boolean shared by
 * two switches. Components given a default value, such as the first checkbox and the stepper, keep
 * their later changes to themselves.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/config/colors';
import { RadioIcon } from '@/spare/components/radio/RadioIcon';
import {
  ActivityIndicator,
  Badge,
  Button,
  Checkbox,
  Flex,
  Link,
  Notify,
  Paragraph,
  Progress,
  SegmentedControl,
  Space,
  Stepper,
  Switch,
  Tag,
  Title,
} from '@/ui';
import { Section } from '../Section';

export default function Kit() {
  // Drives two switches that always show opposite values. Starting from true, the second shows
  // off; turning it on reports true, which stores false, so the first goes off and the second on.
  const [on, setOn] = useState(true);
  // The const assertions on the level arrays keep the numbers as literal types; without them each
  // level would be a plain number, too wide for a prop that takes certain levels. Titles skip
  // level 2, while paragraphs run from 0 to 4. The agreement checkbox and the last switch have a
  // fixed checked value and no handler, so nothing here changes them.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Section title="Title, Paragraph, Link">
        {([1, 3, 4, 5, 6] as const).map(level => (
          <Title key={level} level={level}>{`标题 ${level} 芭蕾基训`}</Title>
        ))}
        {([0, 1, 2, 3, 4] as const).map(level => (
          <Paragraph key={level} level={level}>{`正文 ${level} 每周三晚七点`}</Paragraph>
        ))}
        <Link title="注册新用户" />
      </Section>
      <Section title="Button">
        <Flex justify="between">
          <Button type="primary" size="small">
            primary
          </Button>
          <Button size="small">default</Button>
          <Button type="ghost" size="small">
            ghost
          </Button>
          <Button type="warning" size="small">
            warning
          </Button>
        </Flex>
        <Button type="primary">立即预约</Button>
        <Flex justify="between">
          <Button type="primary" disabled>
            不可用
          </Button>
          <Button type="primary" loading>
            提交中
          </Button>
          <Button type="ghost">再看看</Button>
        </Flex>
      </Section>
      <Section title="Checkbox, Radio mark, Switch">
        <Space size={16}>
          <Checkbox defaultChecked>已选</Checkbox>
          <Checkbox>未选</Checkbox>
          <Checkbox disabled>禁用</Checkbox>
          <RadioIcon name="check" />
          <RadioIcon name="checked" />
        </Space>
        <Checkbox.AgreeItem checked>《用户协议》和《隐私协议》</Checkbox.AgreeItem>
        <Space size={16}>
          <Switch checked={on} onChange={setOn} accessibilityLabel="开关" />
          <Switch checked={!on} onChange={value => setOn(!value)} />
          <Switch checked disabled />
        </Space>
      </Section>
      <Section title="Notify">
        <Notify title="预约成功" mode="closable">
          请提前十分钟到场
        </Notify>
        <Notify title="查看课程安排" mode="link" />
      </Section>
      <Section title="Badge, Tag, Progress, Stepper, SegmentedControl">
        <Space size={20}>
          <Badge text={5}>
            <View style={styles.box} />
          </Badge>
          <Badge dot>
            <View style={styles.box} />
          </Badge>
          <Tag>标签</Tag>
          <Tag selected>选中</Tag>
          <ActivityIndicator />
          <Stepper defaultValue={2} min={1} max={9} />
        </Space>
        <Progress percent={60} />
        <SegmentedControl values={['全部', '进行中', '已结束']} />
      </Section>
    </ScrollView>
  );
}

/**
 * The grey box gives each Badge something to sit on, so the position of the count and the dot can
 * be seen.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { padding: 14 },
  box: { width: 24, height: 24, borderRadius: 4, backgroundColor: '#ddd' },
});

/*
 * Shows the kit's choice and input components with preset values, so that selected, disabled and
 * half-selected looks are visible without a touch. Most of them are given a default value and keep
 * their own state from there. The Tabs and the two Switches are controlled instead: they take
 * their value from this page's state and report changes back to it.
 */
import {
  Checkbox,
  CheckList,
  Radio,
  SideBar,
  Space,
  Stepper,
  Swiper,
  Switch,
  TabBar,
  Tabs,
  Text,
  TextArea,
  TextInput,
} from '@ui/components';
import { Icon } from '@ui/components/icon/Icon';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { colors } from '@/config/colors';
import { Section } from '../Section';

/**
 * The title doubles as the key, so the active key held in state is the same text that the tab
 * shows.
 */
const days = ['周一', '周二', '周三', '周四'].map(title => ({ key: title, title }));

export default function LookChoices() {
  // Has to equal one of the keys in days for a tab to start out active; this one is the third of
  // four.
  const [tab, setTab] = useState('周三');
  // Shared by both switches. The second shows the opposite value and negates what it reports:
  // turning it on calls setOn(false), which turns the first one off. They therefore never show the
  // same value.
  const [on, setOn] = useState(true);
  // The steppers cover two different cases: one starts at 1.5 and moves by 0.1 with two digits,
  // the other starts at its own minimum of 0. In the TabBar the icon of item b is a function of
  // the active flag, while item a passes a ready element and item c has no icon at all. The swiper
  // uses its colour strings as key, background and caption at once, so they have to stay distinct.
  return (
    <ScrollView style={{ flex: 1, backgroundColor: colors.white }} contentContainerStyle={{ padding: 14 }}>
      <Section title="Radio, Checkbox">
        <Radio.Group defaultValue="基训">
          <Space gap={16}>
            <Radio value="基训">基训</Radio>
            <Radio value="技巧">技巧</Radio>
            <Radio value="拉伸" disabled>
              拉伸
            </Radio>
          </Space>
        </Radio.Group>
        <Checkbox defaultChecked>已选</Checkbox>
        <Checkbox defaultChecked indeterminate>
          部分
        </Checkbox>
        <Checkbox defaultChecked disabled>
          不可用
        </Checkbox>
      </Section>
      <Section title="CheckList">
        <CheckList multiple defaultValue={[1]}>
          <CheckList.Item value={1}>初级</CheckList.Item>
          <CheckList.Item value={2} description="需要一年基础">
            中级
          </CheckList.Item>
        </CheckList>
      </Section>
      <Section title="Stepper, TextInput, TextArea, Switch">
        <Space gap={24}>
          <Stepper defaultValue={1.5} digits={2} step={0.1} inputStyle={{ width: 60 }} />
          <Stepper defaultValue={0} min={0} inputStyle={{ width: 40 }} />
        </Space>
        <TextInput placeholder="请输入" />
        <TextArea placeholder="请输入备注" />
        <Switch value={on} onValueChange={setOn} switchLeftText="到店" switchRightText="邮寄" />
        <Switch
          value={!on}
          onValueChange={value => setOn(!value)}
          switchLeftText="到店"
          switchRightText="邮寄"
        />
      </Section>
      <Section title="Tabs, TabBar, SideBar, Swiper">
        <Tabs stretch items={days} activeKey={tab} onChange={setTab} />
        <TabBar defaultActiveKey="b">
          <TabBar.Item key="a" icon={<Icon name="star" />} title="首页" badge={3} />
          <TabBar.Item
            key="b"
            icon={active => <Icon name="user" color={active ? '#BB0724' : '#333'} />}
            title="我的"
          />
          <TabBar.Item key="c" title="更多" badge="新" />
        </TabBar>
        <Space gap={20}>
          <SideBar defaultActiveKey="b" style={{ width: 100, height: 160, backgroundColor: colors.white }}>
            <SideBar.Item key="a" title="舞鞋" />
            <SideBar.Item key="b" title="舞衣" badge={2} />
            <SideBar.Item key="c" title="配件" />
          </SideBar>
          <Swiper width={200} height={120} autoplay loop bottom={10}>
            {['#EEE', '#DDD', '#CCC'].map(backgroundColor => (
              <Swiper.Item key={backgroundColor}>
                <View style={{ flex: 1, backgroundColor }}>
                  <Text>{backgroundColor}</Text>
                </View>
              </Swiper.Item>
            ))}
          </Swiper>
        </Space>
      </Section>
    </ScrollView>
  );
}

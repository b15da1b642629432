/*
 * Puts a toast, a notification and an open popup on screen at once, with buttons to bring them up
 * again and to show a modal. Toast, Notification and Modal are called as functions from outside
 * the tree, while Popup is rendered here and follows the open state.
 */
import { Button, Modal, Notification, Popup, Provider, Space, Text, Toast } from '@ui/components';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { colors } from '@/config/colors';

/**
 * Long enough, at 60000 milliseconds, for the messages to stay up while the page is looked at.
 */
const minute = 60_000;
const say = () => Toast.show({ icon: 'success', title: '预约成功', content: '请提前到场', duration: minute });
const notify = () =>
  Notification.show({ type: 'fail', title: '付款失败', content: '余额不足', duration: minute });

export default function LookOverlays() {
  // Starts true so the popup is there on the first render; a press on the mask closes it and the
  // Popup button opens it again.
  const [open, setOpen] = useState(true);
  // The empty dependency list makes this run once per mount, not again when the popup opens or
  // closes.
  useEffect(() => {
    // The hosts are there a moment later.
    const timer = setTimeout(() => {
      say();
      notify();
    }, 50);
    // Cancels the pending messages if the page goes away within the 50 milliseconds.
    return () => clearTimeout(timer);
  }, []);
  return (
    <Provider>
      <View style={{ flex: 1, padding: 14, backgroundColor: colors.white }}>
        <Space wrap>
          <Button large onPress={say}>
            Toast
          </Button>
          <Button large onPress={notify}>
            Notification
          </Button>
          <Button
            large
            onPress={() => Modal.show({ title: '标题', transparent: false, onMaskPress: Modal.hide })}
          >
            Modal
          </Button>
          <Button large onPress={() => setOpen(true)}>
            Popup
          </Button>
        </Space>
      </View>
      <Popup visible={open} onMaskPress={() => setOpen(false)}>
        <View style={{ padding: 24 }}>
          <Text h4>选择课程</Text>
        </View>
      </Popup>
    </Provider>
  );
}

/*
 * Shows a full-screen modal with the goods' name, their price in coins, six cells and a keypad.
 * The keypad reports its entry through onChange into digits, which the cells draw as dots, and
 * hands the full password straight to onPasswordFilled, so it never passes through state here.
 * Opening and closing both empty the entry, and the caller can empty it through the ref while the
 * modal stays open.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { NB } from '@/components/price/NB';
import { useBottomSpace } from '@/components/useBottomSpace';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { Modal, Paragraph, Title, WhiteSpace } from '@/ui';
import { type ClearHandle, Keyboard } from './Keyboard';
import { Placehoder } from './Placehoder';

interface PasswordModalProps {
  /**
   * Takes the same ClearHandle that the keypad gives, so a caller can have the digits entered
   * anew, say after a wrong password.
   */
  ref?: Ref<ClearHandle>;
  visible?: boolean;
  /** What is being bought, and its price in coins. */
  name?: string;
  /**
   * NB cuts or pads this to two decimals: 12.5 is shown as "12.50".
   */
  price?: number | string;
  onClose?: () => void;
  /** Called each time the sixth digit is entered: the caller must not pay twice. */
  onPasswordFilled?: (password: string) => void;
}

/** Asks for the six digits that pay with coins. They are kept nowhere and go when it closes. */
export function PasswordModal({
  ref,
  visible = false,
  name = '',
  price = 0,
  onClose = () => {},
  onPasswordFilled,
}: PasswordModalProps) {
  const { width, height } = useWindowDimensions();
  const paddingBottom = useBottomSpace(20);
  const keyboard = useRef<ClearHandle>(null);
  // Only a copy for the cells. The keypad keeps its own entry, so clear has to empty both, or dots
  // and keypad would disagree.
  const [digits, setDigits] = useState<string[]>([]);
  const clear = () => {
    keyboard.current?.clear();
    setDigits([]);
  };
  // Without a dependency list the handle is made anew on each render. That does no harm, as clear
  // uses only a ref and a state setter, which stay the same.
  useImperativeHandle(ref, () => ({ clear }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: only opening and closing count
  useEffect(clear, [visible]);

  // The first Press fills the column behind the rest, so a tap beside the card closes the modal.
  // The spacer above the card lets touches through to it. It is left out of accessibility because
  // the labelled close button does the same.
  return (
    <Modal
      visible={visible}
      label="请输入学生密码"
      onClose={onClose}
      style={{ ...styles.modal, width, height }}
      bodyStyle={styles.body}
    >
      <View style={[styles.column, { height }]}>
        <Press accessible={false} onPress={onClose} style={StyleSheet.absoluteFill} />
        <View style={[styles.above, { height: height * 0.17 }]} />
        <View style={styles.card}>
          <Press accessibilityLabel={tx('关闭')} onPress={onClose} style={styles.close}>
            <LucideIcon name="close" size={25} color={colors.text} />
          </Press>
          <View style={styles.item}>
            <Title level={5}>请输入学生密码</Title>
            <WhiteSpace size={20} />
            <Paragraph level={4} textAlign="center" numberOfLines={3}>
              {name}
            </Paragraph>
            <WhiteSpace size={15} />
            <NB price={price} iconSize={28} fontStyle={styles.price} />
          </View>
          <View style={styles.line} />
          <View style={styles.label}>
            <Title level={5}>我的积分</Title>
          </View>
          <Placehoder num={6} value={digits} />
        </View>
        <View style={[styles.keypad, { paddingBottom }]}>
          <Keyboard ref={keyboard} num={6} onChange={setDigits} onFullFill={onPasswordFilled} />
        </View>
      </View>
    </Modal>
  );
}

/**
 * The spacer asks for 17 % of the window's height, 136 of 800, and may shrink.
 */
const styles = StyleSheet.create({
  modal: {
    paddingTop: 0,
    borderRadius: 0,
    backgroundColor: 'rgba(204,204,204,0.1)',
  },
  body: { paddingHorizontal: 0, paddingBottom: 0 },
  // Gives way where the keypad needs the room.
  above: { flexShrink: 1, pointerEvents: 'none' },
  column: { justifyContent: 'space-between', alignItems: 'center' },
  card: {
    alignSelf: 'stretch',
    marginHorizontal: 50,
    paddingVertical: 30,
    paddingHorizontal: 20,
    borderRadius: 20,
    backgroundColor: colors.white,
  },
  close: { position: 'absolute', top: 0, right: 0, padding: 15, zIndex: 1 },
  item: { alignItems: 'center' },
  price: { fontSize: 30, color: colors.text },
  line: { height: 1, marginTop: 20, marginBottom: 15, backgroundColor: colors.page },
  label: { flexDirection: 'row', justifyContent: 'flex-end', marginBottom: 15 },
  keypad: { alignSelf: 'stretch', backgroundColor: colors.white },
});

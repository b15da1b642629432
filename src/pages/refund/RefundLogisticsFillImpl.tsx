/*
 * Collects the carrier, number, phone, and optional note and pictures of a return shipment, and
 * stores them on a refund. Two ids come with the route: order_goods_id lets OrderLineFrame show
 * the goods, while id names the refund that is written and read back. The draft lives in useFields
 * above the frame; submit checks it first and then sends it through useSend.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { PicturesRow } from '@/components/form/choiceRows';
import { TextareaRow } from '@/components/form/TextareaRow';
import { PhoneRow, TextRow } from '@/components/form/textRows';
import { useFields } from '@/components/form/useFields';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { MainButton } from '@/components/MainButton';
import { useAppNavigation, useParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { useSend } from '@/components/useSend';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { type RefundRecord, refundService } from '@/services/refund';
import { mapResult } from '@/utils/apiResponse';
import { changeOnce } from '@/utils/once';
import { toasts } from '@/utils/toasts';
import { OrderLineFrame } from './OrderLineFrame';

export const screenProps = { options: standardOptions() };

/**
 * Also gives the form its type. Without the cast the empty array would say nothing of its
 * elements, and picture paths could not be typed.
 */
const empty = {
  tracking_company: '',
  tracking_no: '',
  tracking_phone: '',
  tracking_explain: '',
  tracking_images: [] as string[],
};

/**
 * The order counts: submit reports the first gap, so a wholly empty form asks for the carrier. The
 * same list decides which fields isSent compares.
 */
const REQUIRED = [
  ['tracking_company', '请输入物流公司'],
  ['tracking_no', '请输入物流单号'],
  ['tracking_phone', '请输入联系电话'],
] as const;

/**
 * Tells whether the refund already holds this shipment. Both sides are trimmed, so 'AB1 ' in the
 * draft equals 'AB1' on the refund, and a field the refund lacks equals nothing. The optional note
 * and pictures are not compared, so a difference there goes unnoticed.
 */
const isSent = (wanted: typeof empty, held: RefundRecord) =>
  REQUIRED.every(([field]) => held[field]?.trim() === wanted[field].trim());

/** Tells the shop how the goods come back. */
export default function RefundLogisticsFillImpl() {
  const navigation = useAppNavigation();
  const { id, order_goods_id } = useParams<'refund/logisticsFill'>();
  const form = useFields(empty);
  const { draft, change, field, photos } = form;
  // One guard for the life of the screen, so a second press of the button meets the same one as
  // the first.
  const [once] = useState(changeOnce);
  const [send, busy] = useSend(form, () => toasts.success('提交成功'));

  function submit() {
    // Spaces alone count as missing.
    const missing = REQUIRED.find(([field]) => !draft[field].trim());
    if (missing) return toasts.fail(missing[1]);
    // Both functions close over the draft of this render, so the refund is compared with exactly
    // what was sent, even if the fields change meanwhile.
    send(() =>
      once(
        () => refundService.setTrackingNo({ id, ...draft }),
        async () => mapResult(await refundService.info({ id }), refund => isSent(draft, refund)),
      ),
    );
  }

  return (
    <OrderLineFrame
      id={order_goods_id}
      title="填写退货物流"
      footer={<MainButton label="提交" busy={busy} onPress={submit} />}
    >
      {() => (
        <View>
          <TextRow
            title="物流公司："
            placeholder="请输入物流公司"
            maxLength={40}
            {...field('tracking_company')}
          />
          <TextRow
            title="物流单号："
            placeholder="请输入物流单号"
            autoCapitalize="characters"
            autoCorrect={false}
            maxLength={40}
            {...field('tracking_no')}
            after={
              <LucideIcon
                name="scan"
                size={20}
                color={colors.second}
                accessibilityLabel={tx('扫码')}
                onPress={() =>
                  navigation.navigate('qr/scan', { onCode: tracking_no => change({ tracking_no }) })
                }
              />
            }
          />
          <PhoneRow
            icon={undefined}
            title="联系电话："
            placeholder="请输入联系电话"
            maxLength={20}
            {...field('tracking_phone')}
          />
          <TextareaRow title="退货说明：" placeholder="选填" rows={3} {...field('tracking_explain')} />
          <PicturesRow
            title="上传凭证："
            max={6}
            uploads={photos}
            onChange={tracking_images => change({ tracking_images })}
          />
        </View>
      )}
    </OrderLineFrame>
  );
}

/*
 * Replaces Alipay in a browser: the answer to a question becomes the reply's status, and only
 * agreement returns the order text.
 */
import type { Alipay } from './alipay.types';
import { askInPlaceOf } from './sandbox.web';

const STATUS = { agreed: '9000', refused: '4000', cancelled: '6001' };

export const alipay: Alipay = {
  async pay(content) {
    const resultStatus = STATUS[await askInPlaceOf('支付宝', '确认支付')];
    return { resultStatus, memo: '', result: resultStatus === STATUS.agreed ? content : '' };
  },
};

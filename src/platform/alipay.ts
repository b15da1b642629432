/*
 * Hands payments to the native module, or rejects each one where the build lacks it.
 */
import { NativeModules } from 'react-native';
import type { Alipay } from './alipay.types';

const without: Alipay = { pay: () => Promise.reject(new Error('this build has no Alipay SDK')) };

export const alipay: Alipay = NativeModules.TavikAlipay ?? without;

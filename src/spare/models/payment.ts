/*
 * Holds the payment methods, a code and a title each, that paymentService.list reads.
 */
import { paymentService } from '@/spare/services/payment';
import { emptyList } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';

export const payment = createModel(
  createSlice('payment', { list: emptyList<{ code: string; title: string }>() }),
  plainEffects(paymentService, 'list'),
);

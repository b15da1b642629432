/*
 * Draws one movement of coins as a ledger row, for the lists of coin movements.
 */
import { LedgerRow } from '@/pages/balance/shared/LedgerRow';
import type { PointsLogEntry } from '@/services/wallet';

export const drawPoints = ({ item: { msg, create_time, points } }: { item: PointsLogEntry }) => (
  <LedgerRow title={msg} time={create_time} amount={points} />
);

import { useTime } from '@/components/useTime';
import type { ClassTime } from '../api/records';
import { startMoment } from './classTimes';

/** A moment that parts the classes that have begun from those to come. It moves on only when another one begins. */
export const useBegun = (classes: ClassTime[]): number =>
  useTime(now => Math.max(0, ...classes.map(startMoment).filter(start => start <= now)));

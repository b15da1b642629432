import { Easing, withTiming } from 'react-native-reanimated';
import { MODE_TAB_ANIMATION_DURATION } from './scheduleLayout';

/** How the indicators and pages of the schedule move to another position. */
export const slideTo = (position: number): number =>
  withTiming(position, { duration: MODE_TAB_ANIMATION_DURATION, easing: Easing.out(Easing.cubic) });

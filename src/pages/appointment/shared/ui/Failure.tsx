import type { ComponentProps } from 'react';
import { LoadFailed } from '@/components/LoadFailed';
import { appointmentLoadErrorMessage } from '../api/errors';

type Props = Omit<ComponentProps<typeof LoadFailed>, 'reason'>;

/** The booking screens never show the server's own words for a failed load. */
export const Failure = (props: Props) => (
  <LoadFailed icon="calendar-days" reason={appointmentLoadErrorMessage()} {...props} />
);

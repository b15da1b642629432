/*
 * Shows the text that sessionParticipationText gives for a session and a booking, and renders
 * nothing when the text is empty or nobody is logged in.
 */
import { memo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/components/Text';
import type { AppointmentBooking, AppointmentSession } from '../api/records';
import { sessionParticipationText } from '../rules/states';

interface Props {
  session?: AppointmentSession | null;
  booking?: AppointmentBooking | null;
  loggedIn: boolean;
  style?: StyleProp<TextStyle>;
}

/** How the signed-in member takes part in a session; nothing where they don't. */
export const AppointmentParticipationStatus = memo(({ session, booking, loggedIn, style }: Props) => {
  // Without a login the rule is not asked, and text is false.
  const text = loggedIn && sessionParticipationText(session, booking);
  return text ? (
    <Text accessibilityLabel={text} style={style}>
      {text}
    </Text>
  ) : null;
});

import type { ComponentProps, ReactNode } from 'react';
import { BackArrow, NavHeader } from '@/components/header/NavHeader';
import { ScreenFrame } from '@/components/ScreenFrame';
import { useBackButton } from '@/components/useBackButton';
import { APPOINTMENT_PAGE_BACKGROUND, appointmentTransparentHeaderProps } from './pageStyle';

interface Props extends Omit<ComponentProps<typeof ScreenFrame>, 'header' | 'dark' | 'backgroundColor'> {
  title: string;
  onBack: () => void;
  right?: ReactNode;
}

/** The frame of a booking screen: light, its header melting into the page. The phone's back button does as its arrow. */
export function BookingScreen({ title, onBack, right, ...content }: Props) {
  useBackButton(true, onBack);
  return (
    <ScreenFrame
      {...content}
      backgroundColor={APPOINTMENT_PAGE_BACKGROUND}
      header={
        <NavHeader
          {...appointmentTransparentHeaderProps}
          title={title}
          left={<BackArrow onPress={onBack} />}
          right={right}
        />
      }
    />
  );
}

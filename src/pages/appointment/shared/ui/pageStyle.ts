export const APPOINTMENT_PAGE_BACKGROUND = '#F4F5F7';
export const APPOINTMENT_NAV_ICON_COLOR = '#111827';
export const APPOINTMENT_NAV_ACTION_BACKGROUND = 'rgba(17,24,39,0.08)';
export const APPOINTMENT_NAV_ACTION_TEXT = '#111827';

/** Every booking screen's header melts into the page. */
export const appointmentTransparentHeaderProps = {
  transparent: true,
  backgroundColor: APPOINTMENT_PAGE_BACKGROUND,
  statusBarTranslucent: true,
} as const;

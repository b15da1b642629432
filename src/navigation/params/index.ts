import type { BookingRoutes } from './bookings';
import type { CommunityRoutes } from './community';
import type { ContentRoutes } from './content';
import type { MemberRoutes } from './member';
import type { ShopRoutes } from './shop';

/**
 * The parameters of every route: what a screen can't do without is required, so that a wrong `navigate` does not
 * compile.
 */
export interface RouteParams
  extends BookingRoutes,
    CommunityRoutes,
    ContentRoutes,
    MemberRoutes,
    ShopRoutes {}

export type TabName = 'Home' | 'Music' | 'Checkin' | 'Article' | 'User';

import { get, post } from '@/utils/service';

export interface UserSelf {
  id: number;
  phone?: string;
}

export const userService = {
  self: get<object, UserSelf>('/server/user/self'),
  logout: post('/server/user/logout'),
};

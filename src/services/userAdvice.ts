import { post } from '@/utils/service';

export interface UserAdviceRequest {
  content: string;
  /** Paths of uploaded pictures. */
  images: string[];
  /** A phone number to call back. */
  mobile: string;
}

export const userAdviceService = { add: post<UserAdviceRequest>('/server/userAdvice/add') };

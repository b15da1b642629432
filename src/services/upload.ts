import { post } from '@/utils/service';

export interface UploadImageRequest {
  type: 'base64';
  /** A data address of a JPEG or PNG. */
  image: string;
}

export interface UploadedImage {
  origin: { path: string };
}

const SLOW_LINE = 3 * 60_000;

export const uploadService = {
  addImage: post<UploadImageRequest, UploadedImage>('/server/upload/addImage', SLOW_LINE),
};

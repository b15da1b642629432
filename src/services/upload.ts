import { post } from '@/utils/service';

export interface UploadImageRequest {
  type: 'base64';
  /** A data address of a JPEG or PNG. */
  image: string;
}

export interface UploadedImage {
  origin: { path: string };
}

export const uploadService = {
  addImage: post<UploadImageRequest, UploadedImage>('/server/upload/addImage'),
};

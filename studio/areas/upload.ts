import { type Area, Refusal, text } from '../studio.ts';

const upload: Area = studio => ({
  'POST /server/upload/addImage': ({ data, member }) => {
    member();
    const [, kind = '', base64 = ''] =
      /^data:image\/(jpeg|png);base64,([A-Za-z0-9+/=\s]+)$/.exec(text(data.image)) ?? [];
    if (data.type !== 'base64' || !base64) throw new Refusal(1, '图片格式不正确');
    const path = `/media/upload/${studio.uploads.size + 1}.${kind === 'png' ? 'png' : 'jpg'}`;
    studio.uploads.set(path, Buffer.from(base64, 'base64'));
    return { origin: { path } };
  },
});

export default upload;

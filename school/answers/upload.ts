import { type Answers, Plain, Refusal } from '../asked.ts';

const pngStart = Buffer.from('89504e47', 'hex');

/** The object storage: takes pictures as Base64 text under a key, and gives them back. */
export const upload: Answers = {
  '*': ({ path, school, authorization, body }) => {
    const [, encoded] = path.match(/^\/putb64\/-1\/key\/(.+)$/) ?? [];
    if (encoded) {
      if (!authorization.startsWith('UpToken ')) throw new Refusal('缺少上传凭证', 401);
      const key = Buffer.from(encoded, 'base64').toString();
      school.uploads.set(key, Buffer.from(body.toString(), 'base64'));
      return new Plain({ key });
    }
    const picture = school.uploads.get(path.slice(1));
    if (!picture) throw new Refusal('没有这张图片', 404);
    return new Plain(picture, picture.subarray(0, 4).equals(pngStart) ? 'image/png' : 'image/jpeg');
  },
};

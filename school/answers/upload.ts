import { type Answers, type Asked, Plain, Refusal } from '../asked.ts';
import { readParts } from '../parts.ts';

const pngStart = Buffer.from('89504e47', 'hex');
const jpegStart = Buffer.from('ffd8', 'hex');

const startsWith = (file: Buffer, start: Buffer) => file.subarray(0, start.length).equals(start);

/** A picture by what it begins with; anything else is a video. */
function typeOf(file: Buffer) {
  if (startsWith(file, pngStart)) return 'image/png';
  return startsWith(file, jpegStart) ? 'image/jpeg' : 'video/mp4';
}

/** What the signer gives for the storage that takes whole files. */
const signature = { OSSAccessKeyId: 'sample-key', Signature: 'sample-signature' };

/** Takes a form of a key, the signer's values and the file, which comes last. */
function takeFile({ path, school, body }: Asked) {
  const form = readParts(body);
  const field = (name: string) => form.get(name)?.toString() ?? '';
  const key = field('key');
  const file = form.get('file');
  const isSigned = Object.entries(signature).every(([name, value]) => field(name) === value);
  if (!isSigned || !key || !file?.length) return new Plain({}, undefined, isSigned ? 400 : 403);
  school.uploads.set(`${path.slice(1)}/${key}`, file);
  return new Plain({ key });
}

/** The object storages: one takes pictures as Base64 text under a key, the other whole files. Both give them back. */
export const upload: Answers = {
  '/oss/signature': () => signature,
  '/oss/signature/lectures': () => signature,
  '*': (asked) => {
    const { path, school, authorization, body } = asked;
    const [, encoded] = path.match(/^\/putb64\/-1\/key\/(.+)$/) ?? [];
    if (encoded) {
      if (!authorization.startsWith('UpToken ')) throw new Refusal('缺少上传凭证', 401);
      const key = Buffer.from(encoded, 'base64').toString();
      school.uploads.set(key, Buffer.from(body.toString(), 'base64'));
      return new Plain({ key });
    }
    if (body.length > 0 && path.startsWith('/oss/')) return takeFile(asked);
    const file = school.uploads.get(path.slice(1));
    if (!file) throw new Refusal('没有这个文件', 404);
    return new Plain(file, typeOf(file));
  },
};

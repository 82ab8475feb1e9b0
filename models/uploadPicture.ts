import { askSignedIn } from '../core/askSignedIn';
import { answerWithin } from '../core/requests/answerWithin';
import { succeeded } from '../core/requests/succeeded';
import { appConfig } from '../core/settings';
import { GetUpToken } from '../services/account';

/** On a line that is dead, Android would wait for ever. */
const longest = 180_000;

/** Puts a picture, given as Base64, into the object storage under a key of letters and digits. Gives its address. */
export async function uploadPicture(key: string, picture: string): Promise<string> {
  const reply = await askSignedIn(GetUpToken);
  if (!succeeded(reply) || !reply.data?.token || !reply.data.returnUrl) throw new Error('提交失败');
  const { token, returnUrl } = reply.data;
  const stored = await answerWithin(longest, async (signal): Promise<{ key?: string }> => {
    const response = await fetch(`${appConfig.answerPictureUploadUrl}/putb64/-1/key/${btoa(key)}`, {
      method: 'POST',
      headers: { Authorization: `UpToken ${token}`, 'Content-Type': 'application/octet-stream' },
      body: picture,
      signal,
    });
    return response.ok ? response.json() : {};
  });
  if (!stored.key) throw new Error('提交失败');
  return `${returnUrl}/${stored.key}`;
}

import type { SharedWebPage } from '../../../components/share/share';
import { local, readKept } from '../../../core/storage';
import { sameId } from '../../../models/ids';
import type { AdvertSlots } from '../../../services/advertSlots';
import type { Id } from '../../../services/records';

/** What can be shared of the league for a subject. */
export function pageOf(
  pages: AdvertSlots[127] | undefined,
  major: Id | null,
  subject: Id | null,
): SharedWebPage | undefined {
  const ofMajor = pages?.Info.find(({ majorid }) => sameId(majorid, major));
  const page = ofMajor?.subInfo.find(({ subid }) => sameId(subid, subject));
  return page && { title: page.title, description: page.desc, thumbnail: page.imgIcon, url: page.url };
}

// The league's papers that were shared on this phone, by whomever

interface SharedPapers {
  subid: Id | null;
  testid: Id[];
}

const key = 'leagueShare';
const sharedPapers = async () =>
  (await readKept<{ share: SharedPapers[] }>(key, { share: [{ testid: [] }] }))?.share ?? [];

export const isShared = async (subject: Id | null, paper: Id) =>
  (await sharedPapers()).some(({ subid, testid }) => sameId(subid, subject) && testid.some((id) => sameId(id, paper)));

export async function rememberShared(subject: Id | null, paper: Id) {
  const all = await sharedPapers();
  const own = all.find(({ subid }) => sameId(subid, subject));
  const papers = { subid: subject, testid: [...(own?.testid ?? []), paper] };
  await local.set(key, { share: [...all.filter((other) => other !== own), papers] });
}

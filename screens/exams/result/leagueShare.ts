import type { SharedWebPage } from '../../../components/share/share';
import { changeKept, readKept } from '../../../core/storage';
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
interface Shared {
  share: SharedPapers[];
}
const shape = { share: [{ testid: [] }] } as const;

export const isShared = async (subject: Id | null, paper: Id) =>
  !!(await readKept<Shared>(key, shape))?.share.some(
    ({ subid, testid }) => sameId(subid, subject) && testid.some((id) => sameId(id, paper)),
  );

export const rememberShared = (subject: Id | null, paper: Id) =>
  changeKept<Shared>(key, shape, ({ share: all } = { share: [] }) => {
    const own = all.find(({ subid }) => sameId(subid, subject));
    const papers = { subid: subject, testid: [...(own?.testid ?? []), paper] };
    return { share: [...all.filter((other) => other !== own), papers] };
  });

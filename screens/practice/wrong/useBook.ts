import { useState } from 'react';
import { nothing, useLoaded } from '../../../components/loading/useLoaded';
import { filled } from '../../../components/question/rules';
import { useNewest } from '../../../components/useNewest';
import { tellFailure } from '../../../core/messages';
import { mapData, succeeded } from '../../../core/requests';
import { useSelector } from '../../../core/store';
import {
  type ErrorBookPage,
  type ErrorBookTab,
  myErrorGetTag,
  myErrorGetTagTitle,
  myErrorSaveUserSetting,
} from '../../../services/mistakes';
import { type BookSetup, entryIds, refusingNothing, sameSetup, settingOf, setupOf } from './book';

const start = { tab: 0, entry: 0, group: 0 as number | null };

/** The groups of an entry, with where they stand: they stay while those of another are on their way. */
interface Groups extends ErrorBookPage {
  tab?: ErrorBookTab;
  entry?: ErrorBookTab['tag'][number];
}
const noGroups: Groups = { commen: [], paper: [] };
const tellUnsaved = tellFailure('选择提交数据失败msg--', '选择提交数据失败err--');

/** Whether it was saved; if not, the student is told. */
async function saveSetting(setting: Parameters<typeof myErrorSaveUserSetting>[0]) {
  try {
    const reply = await myErrorSaveUserSetting(setting);
    if (succeeded(reply) || filled(reply?.data)) return true;
    tellUnsaved(reply);
  } catch (error) {
    tellUnsaved(undefined, error);
  }
  return false;
}

/** The user's wrong-question book: its tabs, the entries of the chosen one, and what the chosen entry holds. */
export function useBook() {
  const subId = useSelector((state) => state.app.currentMajor.subjectId ?? '');
  const userId = useSelector((state) => state.app.user.id ?? '');
  const [place, setPlace] = useState(start);
  const [saved, setSaved] = useState<BookSetup>();

  const head = useLoaded(() => myErrorGetTagTitle({ subId, userId }).then(refusingNothing), [], {
    onReturn: 'behindAnswers',
    onFailure: tellFailure('错题头部标签数据请求失败--msg，', '错题头部标签数据请求失败--catch，'),
  });
  const tabs = head.data?.tag_title;
  const setup = saved ?? setupOf(head.data?.user_setting);
  const tab = tabs?.[place.tab];
  const entry = tab?.tag[place.entry];
  const ids = tab && entry ? entryIds(tab, entry) : undefined;

  const page = useLoaded<Groups>(
    async () =>
      ids
        ? mapData(refusingNothing(await myErrorGetTag({ subId, userId, ...ids })), (found) => ({
            ...found,
            tab,
            entry,
          }))
        : nothing(),
    [ids?.typeId, ids?.tagId, ids?.subTypeId, setup.removal, setup.showsPoints],
    { onReturn: 'behindAnswers', onFailure: tellFailure('获取列表数据失败--msg--', '获取列表数据失败--err--') },
  );
  // What was shown before stays until the reply.
  const shown = useNewest({ loading: undefined, loaded: page.data, failed: noGroups }[page.state]);

  async function save(next: BookSetup) {
    const isSaved = await saveSetting({ subject_id: subId, user_id: userId, ...settingOf(next) });
    if (!isSaved || sameSetup(next, setup)) return;
    setSaved(next);
    setPlace(start);
    head.reload();
  }

  return {
    head,
    tab,
    entry,
    place,
    setup,
    /** Missing until the first groups have come. */
    page: shown,
    save,
    /** Also loads anew what is chosen already. */
    choose(tab: number, entry = 0) {
      setPlace({ ...place, tab, entry });
      page.reload();
    },
    /** Opens a group in place of the open one, or closes it. */
    toggle: (group: number) => setPlace({ ...place, group: group === place.group ? null : group }),
  };
}

export type Book = ReturnType<typeof useBook>;

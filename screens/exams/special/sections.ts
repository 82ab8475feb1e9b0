import { showToast } from '../../../core/messages';
import { routerNavigate } from '../../../core/pages';
import { mapData, type Reply } from '../../../core/requests';
import { currentStudent } from '../../../models/app/currentStudent';
import { sameId } from '../../../models/ids';
import { getSpecialChapterInfo, type SpecialSection } from '../../../services/practice';

/** The special practice of the current subject; a subject without any has no sections. */
export async function loadSections(): Promise<Reply<SpecialSection[]>> {
  const { userId, subjectId } = currentStudent();
  const reply = await getSpecialChapterInfo({ user_id: userId, subject_id: subjectId });
  if (Number(reply?.ret) === 400) return { ret: 200, data: [] };
  return mapData(reply, ({ sections }) => sections);
}

export function openSection({ id, chapter_id, section_name, total_count, is_special }: SpecialSection) {
  if (!(Number(total_count) > 0)) return showToast({ msg: '当前练习暂无试题！！！' });
  const section = { sectionId: id, chapterId: chapter_id };
  if (sameId(is_special, 0)) return routerNavigate('SpecialPracticeTest', section, '专项练习');
  const list = { ...section, headName: section_name, isSpecial: is_special };
  routerNavigate('SpecialPracticeListView', list, '易错易混题练习');
}

/*
 * Shows the client's own screens for mistakes, collected questions and notes, filled with records
 * saved beforehand, and a separate page with two components on local data. `screen` gives
 * `OpenClient` a step that waits for `study` and only then navigates, so the records exist when
 * the target screen loads. `Test` goes without the client and keeps its own state.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { showToast } from '../../core/messages';
import { navigate } from '../../core/navigation';
import { dispatch, getState } from '../../core/store';
import { ErrTestlist } from '../../screens/unplaced/ErrTestlist';
import { SelectTab } from '../../screens/unplaced/SelectTab';
import { chapterTestSaveCollect } from '../../services/collected';
import { myErrorSaveResult, saveErrorTag } from '../../services/mistakes';
import { saveQuestionNote } from '../../services/notes';
import { OpenClient } from './openClient';
import type { GalleryPages } from './Root';

/**
 * Three chapters with seven questions each give 21 ids, from 3101 × 1000 + 0 = 3101000 to 3103006.
 */
const questions = [3101, 3102, 3103].flatMap((chapter) => [0, 1, 2, 3, 4, 5, 6].map((place) => chapter * 1000 + place));
const points = [3101500, 3101501];

/** Gives the visitor mistakes, collected questions and notes to look at again. */
async function study() {
  // Must be read after the sign-in, which is why `study` runs inside `open` and not when the
  // module loads.
  const { user, currentMajor } = getState().app;
  const who = { user_id: user.id, subject_id: currentMajor.subjectId };
  // The calls run one after another, and each mistake is saved before its tag. A rejected call
  // ends the run, so `open` is not reached.
  for (const question_id of questions) {
    const given = { test_result: '2', test_answer: 'E', answer_image_url: '' };
    await myErrorSaveResult({ ...who, question_id, ...given });
    await saveErrorTag({ user_id: user.id, question_id, tag_set: '1' });
    const source = { source_type: 'chapter', source_id: 1, chapter_id: '', paper_id: '' };
    await chapterTestSaveCollect({ ...who, question_id, ...source });
  }
  // Note type 1 belongs to questions and type 2 to points. `as const` keeps each pair a tuple, so
  // `about` is typed as a list of ids.
  for (const [note_type, about] of [
    [1, questions],
    [2, points],
  ] as const) {
    for (const relation_id of about) {
      // Gives notes of one to five sentences: 3101000 has remainder 0 and gets one, 3101004 has
      // remainder 4 and gets five.
      const content = '合理损耗计入存货成本，非合理损耗计入当期损益。'.repeat((relation_id % 5) + 1);
      await saveQuestionNote({ ...who, relation_id, note_type, content });
    }
  }
}

const screen = (open: () => void) => () => (
  <OpenClient
    open={async () => {
      await study();
      open();
    }}
  />
);

const chapters = Array.from({ length: 8 }, (_, place) => ({ id: place, chapter_name: `第${place + 1}章 存货` }));

function Test() {
  const [chapter, setChapter] = useState<{ id: number | string; chapter_name: string } | undefined>(chapters[0]);
  const [isOpen, setOpen] = useState(false);
  // Prints all the arguments it is given, which shows what `ErrTestlist` passes on.
  const say = (...place: unknown[]) => showToast({ msg: JSON.stringify(place) });
  const item = { id: 1, qid: 1, test_type: '3', test_title: '合理损耗计入存货成本。', test_op1: '对', test_op2: '错' };
  // The set holds groups by type, and each group its questions. A is given where B is right, so
  // this one counts as a mistake.
  const test = { testset: [{ testtype: '3', testlib: [{ ...item, alias_id: '3', test_ans: 'A', test_answer: 'B' }] }] };
  return (
    <View style={{ flex: 1 }}>
      {chapter && (
        <SelectTab
          choice={setChapter}
          data={chapters}
          info={chapter}
          isSelect={isOpen}
          isShow={() => setOpen(!isOpen)}
        />
      )}
      <ErrTestlist errTest={test} goErrtest={say} isCollect={1} istestid={1} />
    </View>
  );
}

/**
 * The ids passed to `ErrcountDetail` match the saved records: chapter 3101 is the first in
 * `questions`, and 3101500 the first of `points`.
 */
export const pages: GalleryPages = {
  WrongBook: screen(() => dispatch(navigate('ErrorQuestionType'))),
  WrongList: screen(() =>
    dispatch(
      navigate('ErrcountDetail', {
        headName: '第一章 存货',
        typeId: 1,
        subTypeId: 1,
        tagId: '',
        chapterId: 3101,
        knowledgeId: 3101500,
        paperId: '',
      }),
    ),
  ),
  Collected: screen(() => dispatch(navigate('CollectQuestionTypeView'))),
  MyNotes: screen(() => dispatch(navigate('MyNotesDetails', { typeInx: 0 }))),
  TestReview: Test,
};

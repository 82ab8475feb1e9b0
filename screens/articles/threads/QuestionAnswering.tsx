import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { colors, font, size } from '../../../components/theme';
import { useParams } from '../../../core/navigation';
import { useSelector } from '../../../core/store';
import type { Id } from '../../../services/records';
import { AskingForm } from './AskingForm';
import { AnswerNavigation } from './cards/AnswerNavigation';
import { MajorButton } from './MajorButton';
import { useAskingForm } from './useAskingForm';
import { type ChosenMajor, useMajorChoice } from './useMajorChoice';

/** 提问: a student asks the teachers something, or asks further. */
export function QuestionAnswering() {
  const { parentId } = useParams<'QuestionAnswering'>();
  return parentId ? <FollowUp parentId={parentId} /> : <NewQuestion />;
}

/** It goes out under the subject that is chosen now. */
function FollowUp({ parentId }: { parentId: Id }) {
  const { questionNum } = useParams<'QuestionAnswering'>();
  const { majorId, subjectId } = useSelector((state) => state.app.currentMajor);
  const fields = useAskingForm();
  return (
    <AskingForm about={{ major_id: majorId ?? '', subject_id: subjectId ?? '', parent_id: parentId }} fields={fields}>
      <View style={styles.notice}>
        <Label style={styles.noticeText}>
          【温馨提示】该问题剩余<Label style={styles.count}>{questionNum}</Label>次追问次数
        </Label>
      </View>
    </AskingForm>
  );
}

/** "all", or a major without a word of its subject, begins with the first. */
const firstSubject = ({ major, subjectId }: ChosenMajor) =>
  (subjectId !== 'all' && subjectId) || (major.subjects[0]?.id ?? '');

function NewQuestion() {
  const { pageType, localIndexData: place } = useParams<'QuestionAnswering'>();
  const fields = useAskingForm();
  const { held, loaded, choose, chooser } = useMajorChoice(
    fields.form.place ??
      (place && pageType !== 'chapterAll'
        ? { majorId: place.majorIndex, collegeIndex: place.collegeDataIndex, subjectId: place.subjectIndex }
        : undefined),
  );
  const [subject, setSubject] = useState<{ of: ChosenMajor | undefined; id: Id }>();
  return (
    <>
      <WhenLoaded loaded={loaded}>
        {(chosen) => {
          const { major, collegeIndex } = chosen;
          const subjectId = subject?.of === held && subject ? subject.id : firstSubject(chosen);
          return (
            <AskingForm
              about={{ major_id: major.id, subject_id: subjectId }}
              fields={fields}
              place={{ majorId: major.id, collegeIndex, subjectId }}
            >
              <View style={styles.choice}>
                <Label style={styles.title}>选择科目</Label>
                <MajorButton name={major.major_name} onPress={choose} />
              </View>
              <AnswerNavigation
                onSubject={({ id }) => setSubject({ of: held, id })}
                subjectId={subjectId}
                subjectInfo={major.subjects}
              />
            </AskingForm>
          );
        }}
      </WhenLoaded>
      {chooser}
    </>
  );
}

const styles = StyleSheet.create({
  notice: { padding: size(12), borderRadius: size(8), backgroundColor: colors.brandSoft },
  noticeText: { fontSize: font(12), color: colors.textSoft },
  count: { color: colors.brand },
  choice: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: size(16) },
  title: { flexShrink: 0, fontSize: font(16), fontWeight: 'bold', color: colors.text },
});

import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { GradientButton } from '../../../components/buttons';
import { NoteSheet } from '../../../components/dialogs/NoteSheet';
import { ListFoot } from '../../../components/loading/ListFoot';
import { colors, font, size } from '../../../components/theme';
import { useArrived, useHeldForm } from '../../../components/writing/useHeldForm';
import { useWriting } from '../../../components/writing/useWriting';
import { showToast, tellFailure } from '../../../core/messages';
import { succeeded } from '../../../core/requests/succeeded';
import { useSelector } from '../../../core/store';
import { currentStudent } from '../../../models/app/currentStudent';
import { addLessonAppraise, type LessonAppraisal } from '../../../services/besideLessons';
import type { Id } from '../../../services/records';
import { AppraisalRow } from './AppraisalRow';

interface InteractEvaluateViewProps {
  lessonId?: Id | null;
  lessonAppraiseListData: readonly LessonAppraisal[];
  /** Loads the list anew, after the student has added one. */
  getLessonAppraiseListData: () => void;
}

const pageSize = 10;
const footWords = { more: '点击加载更多', end: '没有更多数据了' };

/** What students wrote about a lesson, and the window in which one writes more. */
export function InteractEvaluateView({
  lessonId,
  lessonAppraiseListData,
  getLessonAppraiseListData,
}: InteractEvaluateViewProps) {
  const list = useRef<ScrollViewInstance>(null);
  const [isWriting, setWriting] = useState(false);
  const { form, isSending, send, clear } = useHeldForm(useWriting('comment'), {
    about: `lesson ${lessonId}`,
    text: '',
  });
  const name = useSelector(({ app }) => app.user.user_nicename);
  const own = lessonAppraiseListData.filter(({ user_nicename }) => user_nicename === name);
  useArrived(
    'comment',
    own.map(({ content }) => content),
  );
  const pages = useGrowingCount(lessonAppraiseListData.length);

  function renew() {
    setWriting(false);
    pages.startAnew();
    getLessonAppraiseListData();
    // What is new comes first.
    list.current?.scrollTo({ y: 0 });
  }

  function add(content: string) {
    const ask = () => addLessonAppraise({ lesson_id: lessonId, user_id: currentStudent().userId, content });
    void send(ask, {
      fields: { text: content },
      isDone: (reply) => succeeded(reply) && !!reply.data,
      onFailure: tellFailure('提交失败msg---', '提交失败err---'),
      onUnanswered: renew,
      onDone() {
        showToast({ msg: '提交成功！' });
        renew();
      },
    });
  }

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.list} ref={list}>
        {lessonAppraiseListData.slice(0, pages.count).map((appraisal, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: nothing else tells two of them apart.
          <AppraisalRow appraisal={appraisal} key={place} />
        ))}
        {lessonAppraiseListData.length > 0 && <ListFoot list={pages} words={footWords} />}
      </ScrollView>
      <GradientButton
        btnText="分享我的心得"
        customBtnStyle={styles.button}
        customTextStyle={styles.buttonText}
        onClickBtn={() => setWriting(true)}
      />
      {isWriting && (
        <NoteSheet
          isSaving={isSending}
          note={form.text}
          onCancel={() => {
            setWriting(false);
            if (!isSending) clear();
          }}
          onSave={add}
          placeholder="请输入内容"
          title="评论"
        />
      )}
    </View>
  );
}

/** How much of a list that is already here is shown: ten entries, and ten more for each press. */
function useGrowingCount(length: number) {
  const [count, setCount] = useState(pageSize);
  const [state, setState] = useState<'loaded' | 'loading'>('loaded');
  useEffect(() => {
    if (state === 'loaded') return;
    const timer = setTimeout(() => {
      setCount((shown) => shown + pageSize);
      setState('loaded');
    }, 500);
    return () => clearTimeout(timer);
  }, [state]);
  const more = () => setState('loading');
  return { count, state, isEnd: count >= length, more, retry: more, startAnew: () => setCount(pageSize) };
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingHorizontal: size(16) },
  button: { width: size(343), height: Math.max(40, size(44)), marginVertical: size(8), alignSelf: 'center' },
  buttonText: { fontSize: font(16), color: colors.card },
});

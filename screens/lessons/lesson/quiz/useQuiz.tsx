import { useState } from 'react';
import { ModalFloatButton } from '../../../../components/dialogs/ModalFloatButton';
import { nothing, useLoaded } from '../../../../components/loading/useLoaded';
import { tellReason } from '../../../../core/messages';
import { hideKeyboard } from '../../../../platform/keyboard';
import { getCourseTestModal } from '../../../../services/besideLessons';
import { answerWith, followQuiz, groupQuiz, isRight, type QuizGroup } from '../../papers/quizRules';
import { TestQuestions } from '../../papers/TestQuestions';
import type { VideoPlayerParams } from '../params';
import { trackLesson } from '../visit/trackLesson';

/** A quiz as the student sees it. */
interface Shown {
  group: QuizGroup;
  answers: Record<string, string>;
  isHandedIn: boolean;
}

interface Quiz {
  onQuiz: () => void;
  /** Android's back button, while a quiz is open. */
  onLeave: () => void;
}

/** 课堂小测: the questions that come up at their places in a lesson's video, each once a visit. */
export function useQuiz(lesson: VideoPlayerParams, { onQuiz, onLeave }: Quiz) {
  const lessonId = lesson.videoData.id;
  const hasQuiz = Number(lesson.showQuePopup ?? 0) !== 0;
  const { data: questions = [] } = useLoaded(
    async () => (hasQuiz ? getCourseTestModal({ lessonId }) : nothing()),
    [lessonId, hasQuiz],
    { onFailure: tellReason },
  );
  const groups = groupQuiz(questions);
  const [follow] = useState(followQuiz);
  const [past, setPast] = useState<readonly number[]>([]);
  const [shown, setShown] = useState<Shown>();

  function press({ group, answers, isHandedIn }: Shown) {
    if (isHandedIn) return setShown(undefined);
    setShown({ group, answers, isHandedIn: true });
    const [first] = group.list;
    if (!first) return;
    const answer = answers[first.id] ?? '';
    trackLesson('CourseQuestionModal', lesson, {
      lesson_id: first.lesson_id,
      question_id: first.id,
      has_ans: answer !== '',
      is_right: isRight(first, answer),
    });
  }

  return {
    isOpen: !!shown,
    /** Hears how far the video has come. True: that brings a quiz. */
    reach(position: number) {
      const group = follow(
        position,
        groups.filter(({ second }) => !past.includes(second)),
      );
      if (!group) return false;
      setPast([...past, group.second]);
      setShown({ group, answers: {}, isHandedIn: false });
      // Whoever is writing about the lesson would have it over the quiz.
      hideKeyboard();
      onQuiz();
      return true;
    },
    window: (
      <ModalFloatButton
        butText={shown?.isHandedIn ? '关闭' : '提交'}
        isShow={!!shown}
        isShowCloseBtn={false}
        modalTitle="课堂小测"
        onClose={onLeave}
        onConfirm={() => shown && press(shown)}
      >
        {shown && (
          <TestQuestions
            answers={shown.answers}
            desc="Classroom test"
            isShowAnswer={shown.isHandedIn}
            onLetter={(question, letter) => {
              const answer = answerWith(question, shown.answers[question.id] ?? '', letter);
              setShown({ ...shown, answers: { ...shown.answers, [question.id]: answer } });
            }}
            questions={shown.group.list}
          />
        )}
      </ModalFloatButton>
    ),
  };
}

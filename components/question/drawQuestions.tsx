/*
 * Draws one question of a list as an answering screen would, so that a test sees a view's own
 * changes come back to it. The store is reset and the questions are loaded before the first
 * render; after that onChange writes to the list by key, and useQuestions gives Screen the changed
 * question to draw again. The returned list lets a test read what was written.
 */
import { act, render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { currentToast, hideToast } from '../../core/messages/toast';
import { appStore, dispatch, useSelector } from '../../core/store';
import { startAnew } from '../../models/testStore';
import { createQuestionList, type QuestionList, useQuestions } from './questionList';
import type { Question } from './rules';
import type { QuestionViewProps } from './viewProps';

const metrics = { frame: { x: 0, y: 0, width: 375, height: 667 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

type Draw = (view: QuestionViewProps) => ReactNode;

function Screen({ list, draw }: { list: QuestionList; draw: Draw }) {
  const { questions, index } = useQuestions(list);
  const setup = useSelector((state) => state.tiku.testSetup);
  const question = questions[index];
  return question && draw({ question, setup, onChange: (fields) => list.change(question.key, fields) });
}

// A toast hides itself after a while, for which no test waits.
afterEach(hideToast);

/** For tests: draws the current question as a screen does, which holds what the views change. */
export async function drawQuestions(draw: Draw, ...questions: Question[]) {
  await act(async () => {
    startAnew();
    dispatch({ type: 'app/updateState', payload: { user: { id: 7 } } });
  });
  const list = createQuestionList();
  // The position among the arguments becomes the key, in place of whatever key a question brought:
  // the first one has key 0.
  list.load(
    undefined,
    questions.map((question, key) => ({ ...question, key })),
  );

  const { unmount } = await render(
    <Provider store={appStore.getStore()}>
      <SafeAreaProvider initialMetrics={metrics}>
        <Screen draw={draw} list={list} />
      </SafeAreaProvider>
    </Provider>,
  );
  return { list, unmount };
}

export const toast = () => currentToast.get()?.msg;

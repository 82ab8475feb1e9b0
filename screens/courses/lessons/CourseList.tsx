import { Fragment, useEffect, useEffectEvent, useRef } from 'react';
import { type LayoutChangeEvent, type ScrollViewInstance, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LongPage } from '../../../components/longLists/LongPage';
import { useGrowing } from '../../../components/longLists/useGrowing';
import { size } from '../../../components/theme';
import { sameId } from '../../../models/ids';
import type { Lesson, LessonChapter, LessonEntry, StageLessons } from '../../../services/lessons';
import type { Id } from '../../../services/records';
import { ChapterHeader, chapterHeight } from './ChapterHeader';
import { EntryRow } from './EntryRow';
import { NewCourseListPredict, previewHeight } from './NewCourseListPredict';

const gap = size(12);
/** So many rows fill a screen. */
const screenful = 10;

interface Props {
  list: StageLessons;
  announced?: Lesson;
  /** The open chapter, if any. */
  open: Id | null;
  onOpen: (chapter: Id | null) => void;
}

/** The lessons of a stage with all that stands among them, in chapters of which one at a time is open, or without. */
export function CourseList({ list, announced, open, onOpen }: Props) {
  const scroller = useRef<ScrollViewInstance>(null);
  const { bottom } = useSafeAreaInsets();
  const scrollTo = (y: number) => scroller.current?.scrollTo({ y, animated: true });

  const chapter = list.ischapterlist ? list.coursedetails.find(({ id }) => sameId(id, open)) : undefined;
  const entries = list.ischapterlist ? (chapter?.lesson ?? []) : list.coursedetails;
  const drawn = useGrowing(entries.length, open);

  // The student goes on where they stopped, unless they have opened a chapter or looked around by then. That lesson comes to
  // the top once there are rows enough below it.
  const last = entries.findIndex((entry) => 'id' in entry && sameId(entry.id, list.last_lesson_id));
  const lowest = Math.min(last + screenful, entries.length - 1);
  const tops = useRef(new Map<number, number>());
  const isPlaced = useRef(false);
  const placeLast = (place: number, { nativeEvent }: LayoutChangeEvent) => {
    tops.current.set(place, nativeEvent.layout.y);
    const top = tops.current.get(last);
    if (isPlaced.current || top === undefined || !tops.current.has(lowest)) return;
    isPlaced.current = true;
    scrollTo(top - gap);
  };
  const rows = () =>
    entries
      .slice(0, drawn)
      .map((entry, place) => (
        <EntryRow
          entry={entry}
          isLast={place === last}
          key={keyOf(entry, place)}
          onLayout={last >= 0 && [last, lowest].includes(place) ? (event) => placeLast(place, event) : undefined}
        />
      ));

  // The chapter that was open above it has closed, so that the one just opened may have moved out of sight.
  const showOpened = useEffectEvent((chapters: LessonChapter[]) => {
    const place = chapters.findIndex(({ id }) => sameId(id, open));
    const above = announced ? previewHeight + gap : 0;
    if (place >= 0) scrollTo(above + place * (chapterHeight + gap));
  });
  const shown = useRef(open);
  useEffect(() => {
    if (shown.current === open) return;
    shown.current = open;
    isPlaced.current = true;
    if (list.ischapterlist) showOpened(list.coursedetails);
  }, [open, list]);

  return (
    <LongPage
      contentContainerStyle={[styles.content, { paddingBottom: size(76) + bottom }]}
      onTouchStart={() => {
        isPlaced.current = true;
      }}
      ref={scroller}
      showsVerticalScrollIndicator={false}
    >
      {announced && <NewCourseListPredict lesson={announced} />}
      {list.ischapterlist
        ? list.coursedetails.map(({ id, stage_name }) => {
            const isOpen = sameId(id, open);
            return (
              <Fragment key={id}>
                <ChapterHeader isOpen={isOpen} name={stage_name} onPress={() => onOpen(isOpen ? null : id)} />
                {isOpen && rows()}
              </Fragment>
            );
          })
        : rows()}
    </LongPage>
  );
}

/** A card and a test may have the same advert's and paper's id as a lesson. */
const keyOf = (entry: LessonEntry, place: number) => ('id' in entry ? `lesson ${entry.id}` : `other ${place}`);

const styles = StyleSheet.create({ content: { paddingTop: gap, gap, alignItems: 'center' } });

/*
 * Shows chapters as a list of cards, with a panel of buttons under the open one. The place of the
 * open chapter is the only state: a press on a card goes through toggle, the list redraws its
 * rows, and the row at that place adds its panel. Each row binds its own chapter to the caller's
 * callbacks, so the panel needs to pass on no more than a practice code.
 */
import { memo, useState } from 'react';
import { FlatList, LayoutAnimation, StyleSheet } from 'react-native';
import type { Chapter } from '../../../services/questions';
import { DefContents } from '../../defaultPages';
import { colors, size } from '../../theme';
import { ChapterCard, cardHeight } from './ChapterCard';
import { OpenChapter, type PracticeCode, panelHeight } from './OpenChapter';

interface Callbacks {
  /** The chapter's sections are wanted. */
  showModal: (chapter: Chapter) => void;
  goChptest: (code: PracticeCode, chapter: Chapter) => void;
  clearChapterInfo: (chapter: Chapter) => void;
}

/** The chapters of a subject, of which one at a time is open. */
export function ChaptFoldlist({ list, ...callbacks }: Callbacks & { list?: readonly Chapter[] }) {
  // A place in the list and not a chapter id, so after a change of list the same place stays open.
  // Null means that all are closed.
  const [open, setOpen] = useState<number | null>(0);
  const toggle = (place: number) => {
    // Animates the next layout change only, so it has to come before the state is set.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOpen((before) => (before === place ? null : place));
  };
  // The row heights are computed, not measured, and must match the styles of the card and the
  // panel. With row 1 open, row 1 is cardHeight + panelHeight long and row 3 starts at 3 *
  // cardHeight + panelHeight. The data stay the same when a row opens, so extraData is what tells
  // the list to redraw.
  return (
    <FlatList
      contentContainerStyle={styles.content}
      data={list}
      extraData={open}
      // Without it, every row is measured again when one opens.
      getItemLayout={(_, index) => ({
        index,
        length: cardHeight + (index === open ? panelHeight : 0),
        offset: index * cardHeight + (open !== null && open < index ? panelHeight : 0),
      })}
      initialNumToRender={8}
      keyExtractor={(_, place) => String(place)}
      ListEmptyComponent={<DefContents msg="暂无数据" />}
      renderItem={({ item, index }) => (
        <Row {...callbacks} chapter={item} isOpen={index === open} place={index} toggle={toggle} />
      )}
      style={styles.list}
      windowSize={7}
    />
  );
}

interface RowProps extends Callbacks {
  chapter: Chapter;
  place: number;
  isOpen: boolean;
  toggle: (place: number) => void;
}

/** Drawn anew only when it opens or closes: the list may be long. */
const Row = memo(function Row({ chapter, place, isOpen, toggle, showModal, goChptest, clearChapterInfo }: RowProps) {
  return (
    <>
      <ChapterCard chapter={chapter} isOpen={isOpen} onPress={() => toggle(place)} />
      {isOpen && (
        <OpenChapter
          chapter={chapter}
          onClear={() => clearChapterInfo(chapter)}
          onPractise={(code) => goChptest(code, chapter)}
          onSections={() => showModal(chapter)}
        />
      )}
    </>
  );
});

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.page },
  content: { paddingBottom: size(20) },
});

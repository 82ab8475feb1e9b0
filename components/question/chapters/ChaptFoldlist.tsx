import { useState } from 'react';
import { FlatList, LayoutAnimation, StyleSheet } from 'react-native';
import type { Chapter } from '../../../services/questions';
import { colors, size } from '../../theme';
import { ChapterCard } from './ChapterCard';
import { OpenChapter, type PracticeCode } from './OpenChapter';

interface Props {
  list?: readonly Chapter[];
  /** The chapter's sections are wanted. */
  showModal: (chapter: Chapter) => void;
  goChptest: (code: PracticeCode, chapter: Chapter) => void;
  clearChapterInfo: (chapter: Chapter) => void;
}

/** The chapters of a subject, of which one at a time is open. */
export function ChaptFoldlist({ list, showModal, goChptest, clearChapterInfo }: Props) {
  const [open, setOpen] = useState<number | null>(0);
  const toggle = (place: number) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOpen(place === open ? null : place);
  };
  return (
    <FlatList
      contentContainerStyle={styles.content}
      data={list}
      extraData={open}
      initialNumToRender={8}
      keyExtractor={(_, place) => String(place)}
      renderItem={({ item, index }) => (
        <>
          <ChapterCard chapter={item} isOpen={index === open} onPress={() => toggle(index)} />
          {index === open && (
            <OpenChapter
              chapter={item}
              onClear={() => clearChapterInfo(item)}
              onPractise={(code) => goChptest(code, item)}
              onSections={() => showModal(item)}
            />
          )}
        </>
      )}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.page },
  content: { paddingBottom: size(20) },
});

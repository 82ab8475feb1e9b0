import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DefContents, Loading } from '../../../components/defaultPages';
import { GuidePage } from '../../../components/guides/GuidePage';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { colors } from '../../../components/theme';
import { back, replace, setParams, useBackButton, useParams, useRoute } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { outOfReach } from '../../../platform/outOfReach';
import type { ReviewGroup } from '../../../services/mistakes';
import { BookHeader } from './BookHeader';
import { BookSettings } from './BookSettings';
import { BookTabs } from './BookTabs';
import { groupsOf } from './book';
import { GroupList, type Portion } from './GroupList';
import { ModeMenu } from './ModeMenu';
import { NewMistakesTip } from './NewMistakesTip';
import { useBook } from './useBook';

/** The wrong-question book. */
export function ErrorQuestionType() {
  const { key } = useRoute();
  const params = useParams<'ErrorQuestionType'>();
  const isExercising = params.isExercisesMode !== false;
  const book = useBook();
  const { bottom } = useSafeAreaInsets();
  const [hasPanel, setPanel] = useState(false);
  const [hasMenu, setMenu] = useState(false);
  const [hasTip, setTip] = useState(false);
  const { head, tab, entry, page } = book;
  const isCovered = hasPanel || hasMenu;

  function leave() {
    if (hasPanel) setPanel(false);
    else dispatch(back());
  }
  useBackButton(leave);

  const practise = ({ chapter_id }: ReviewGroup, portion: Portion = {}) =>
    dispatch(
      replace('ErrorExercises', {
        typeid: 'err',
        typeIdData: page?.tab?.type_id ?? '',
        tagId: page?.entry?.id ?? '',
        subTypeId: page?.entry?.sub_type_id ?? '',
        chapterId: chapter_id ?? '',
        sectionId: portion.section_id ?? '',
        knowledgeId: portion.knowledge_id ?? '',
        paperId: portion.paper_id ?? '',
        isExercisesMode: isExercising,
        pageSourceParams: params,
      }),
    );

  function endGuide() {
    if (!params.pageName && page?.pop && Number(page.pop.total_add) > 0) setTip(true);
  }

  return (
    <View style={styles.page}>
      <BookHeader
        hasMenu={hasMenu}
        hasPanel={hasPanel}
        isExercising={isExercising}
        onBack={leave}
        onMode={() => setMenu(!hasMenu)}
        onSettings={() => setPanel(!hasPanel)}
      />
      <View style={styles.page}>
        <View {...outOfReach(isCovered)} style={styles.page}>
          <WhenLoaded
            empty={<DefContents msg="暂无数据" />}
            isEmpty={() => !tab || !entry}
            loaded={head}
            loading={<Loading msg="正在加载，请稍后！" />}
          >
            {({ tag_title: tabs }) => (
              <>
                <BookTabs book={book} tabs={tabs} />
                {page && (
                  <GroupList
                    groups={groupsOf(page)}
                    onPractise={practise}
                    onToggle={book.toggle}
                    open={book.place.group}
                  />
                )}
              </>
            )}
          </WhenLoaded>
        </View>
        {isCovered && <View style={[styles.cover, { bottom: -bottom }]} />}
        {hasPanel && !hasMenu && (
          <BookSettings
            onSave={(setup) => {
              setPanel(false);
              void book.save(setup);
            }}
            setup={book.setup}
          />
        )}
        {hasMenu && !hasPanel && (
          <ModeMenu
            onChoose={(isExercisesMode) => {
              setMenu(false);
              dispatch(setParams<'ErrorQuestionType'>(key, { isExercisesMode }));
            }}
          />
        )}
      </View>
      {hasTip && page?.pop && <NewMistakesTip onClose={() => setTip(false)} {...page.pop} />}
      <GuidePage onClose={endGuide} pageId={6} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
});

/*
 * Lists the special courses of the current major page by page and opens one on a press. usePages
 * holds what has come so far: WhenLoaded draws by its loaded state, the list asks for more when
 * its end comes near, and the foot tells how the next page is doing. The course's title goes along
 * with its id, so the details page has a heading before its own data is there.
 */
import { StyleSheet } from 'react-native';
import { ListFoot } from '../../../components/loading/ListFoot';
import { usePages } from '../../../components/loading/usePages';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { SpacedList } from '../../../components/longLists/SpacedList';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, size } from '../../../components/theme';
import { navigate } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import { getSpecialCourseList } from '../../../services/publicLessons';
import { SpecialCourseCard } from './SpecialCourseCard';

/**
 * Stands outside the component, so it is the same function at each drawing. User and major are
 * read anew for each page asked for.
 */
function askForCourses(pageNum: number) {
  const { user, currentMajor } = getState().app;
  return getSpecialCourseList({
    userId: user.id,
    majorId: currentMajor.majorId,
    pageNum,
  });
}

/** All special courses of the major. */
export function SpecialCourseList() {
  // An answer without data or without a list counts as an empty page. The id that tells entries
  // apart here is the one the list uses as its key.
  const courses = usePages(askForCourses, [], { entries: (data) => data?.list ?? [], id: ({ id }) => id });
  return (
    <>
      <StackHeader background={colors.page} backSize={13} title="专题课" />
      <WhenLoaded loaded={courses.loaded}>
        {(entries) => (
          <SpacedList
            contentContainerStyle={styles.content}
            data={entries}
            keyExtractor={({ id }) => String(id)}
            ListFooterComponent={<ListFoot list={courses} words={{ more: '' }} />}
            onEndReached={() => void courses.more()}
            onEndReachedThreshold={0.1}
            renderItem={({ item }) => (
              <SpecialCourseCard
                course={item}
                onOpen={() =>
                  void dispatch(navigate('SpecialCourseDetails', { specialId: item.id, title: item.special_title }))
                }
              />
            )}
            showsVerticalScrollIndicator={false}
            space={size(16)}
          />
        )}
      </WhenLoaded>
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: size(12), paddingHorizontal: size(16) },
});

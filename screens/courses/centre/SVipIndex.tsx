import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CourseRecord } from '../../../components/courseHome/CourseRecord';
import { NewLivePublicList } from '../../../components/courseHome/NewLivePublicList';
import { Loading } from '../../../components/defaultPages';
import { chooseSubject } from '../../../components/subjects/chooseSubject';
import { SubjectList } from '../../../components/subjects/SubjectList';
import { SubjectStrip } from '../../../components/subjects/SubjectStrip';
import { ModalDropdown } from '../../../components/tabHeader/ModalDropdown';
import { colors, size } from '../../../components/theme';
import { UniversalBar } from '../../../components/UniversalBar';
import { navigate } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import { currentMajorRecord } from '../../../models/app/currentSubject';
import type { Subject } from '../../../models/app/records';
import { CoursesSection } from './CoursesSection';
import { useCentreData } from './useCentreData';
import { useContinue } from './useContinue';

/** The learning centre: what the school has for the student's courses, and these themselves. */
export function SVipIndex() {
  const barHeight = useSelector((state) => state.app.barHeight);
  const { subjectId } = useSelector((state) => state.app.currentMajor);
  const major = useSelector((state) => currentMajorRecord(state.app));
  const [listedMajor, setListedMajor] = useState<unknown>(null);
  const { courses, publicLessons, record, closeRecord } = useCentreData();
  const continueLesson = useContinue();
  const subjects = major?.subjects ?? [];
  const isListed = !!major && listedMajor === major.id;
  const closeList = () => setListedMajor(null);
  const chooseAndClose = (chosen: Subject) => {
    closeList();
    chooseSubject(chosen);
  };
  return (
    <UniversalBar barHeight={barHeight} bgColor={colors.page}>
      <ModalDropdown originalPage="课程" />
      {subjects.length > 0 && (
        <SubjectStrip
          onChoose={chooseAndClose}
          onList={() => setListedMajor(isListed ? null : major?.id)}
          subjectId={subjectId}
          subjects={subjects}
        />
      )}
      <View style={styles.all}>
        <ScrollView contentContainerStyle={[styles.content, record && styles.aboveRecord]}>
          {publicLessons.length > 0 && (
            <NewLivePublicList
              goPublicList={() => dispatch(navigate('PublicDetails', { sourcePage: 'xueIndex' }))}
              goPublicReservation={({ lesson_id: lessonId }) => dispatch(navigate('PublicReservation', { lessonId }))}
              publicCourseList={publicLessons}
            />
          )}
          <CoursesSection courses={courses} />
        </ScrollView>
        {courses.isLoading && (
          <View style={styles.loading}>
            <Loading />
          </View>
        )}
        {record && (
          <CourseRecord
            courseRecord={record}
            onClose={closeRecord}
            onContinue={() => {
              closeRecord();
              continueLesson(record);
            }}
          />
        )}
        {isListed && (
          <SubjectList onChoose={chooseAndClose} onClose={closeList} subjectId={subjectId} subjects={subjects} />
        )}
      </View>
    </UniversalBar>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  content: {
    flexGrow: 1,
    paddingHorizontal: size(16),
    paddingTop: size(10),
    paddingBottom: size(24),
    gap: size(24),
  },
  aboveRecord: { paddingBottom: size(80) },
  loading: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: colors.page },
});

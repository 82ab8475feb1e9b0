import { StyleSheet } from 'react-native';
import { buttonLooks, LessonButton } from '../../../components/live/LessonButton';
import { lessonAction } from '../../../components/live/publicLesson';
import { colors, size } from '../../../components/theme';
import { TopicCard } from '../../../components/topics/TopicCard';
import { TopicStrip } from '../../../components/topics/TopicStrip';
import { useNow } from '../../../components/useNow';
import { picture } from '../../../core/settings';
import type { PublicLesson } from '../../../services/publicLessons';

const looks = {
  reserve: { label: '预约中', text: '预约' },
  cancel: { label: '已预约', text: '已预约', fill: '#EBFCF8', color: colors.brand, border: colors.brand },
  live: { label: '直播中', ...buttonLooks.live },
  replay: { label: '查看回放', text: '回放' },
  play: { label: '播放', text: '播放' },
};

/** A count of 0 is shown here, its text is not. */
const reservations = ({ subscribe_count: count }: PublicLesson) =>
  count == null || count === '0' ? undefined : `${count}人预约`;

interface PublicListProps {
  publicCourseList: readonly PublicLesson[];
  goPublicReservation: (lesson: PublicLesson) => void;
  goPublicList: () => void;
}

/** 精选专题: the public lessons. */
export function NewLivePublicList({ publicCourseList, goPublicReservation, goPublicList }: PublicListProps) {
  const now = useNow();
  return (
    <TopicStrip onAll={goPublicList} title="精选专题">
      {publicCourseList.map((lesson) => {
        const action = lessonAction(lesson, now, 'play');
        return (
          <TopicCard
            button={
              <LessonButton
                look={looks[action]}
                onPress={() => goPublicReservation(lesson)}
                style={styles.button}
                width={56}
              />
            }
            cover={lesson.entrance_image || picture('/rn/app/course/publicCover.png')}
            key={lesson.lesson_id}
            label={looks[action].label}
            labelColor={action === 'live' ? colors.underWay : colors.brand}
            note={reservations(lesson)}
            startTime={lesson.start_time}
            title={lesson.course_name}
          />
        );
      })}
    </TopicStrip>
  );
}

const styles = StyleSheet.create({ button: { borderRadius: size(4) } });

/*
 * Shows the public lessons as a strip of cards, each with a button whose text and colour follow
 * what can be done with the lesson now. The current time and the lesson go to `lessonAction`,
 * whose answer picks an entry of `looks`. The entry's fill then also decides the border, the icon
 * and the text colours. Taps go back to the caller, and the list keeps no record of them.
 */
import { StyleSheet } from 'react-native';
import { picture } from '../../core/settings';
import { Gradient } from '../Gradient';
import { IconFont } from '../IconFont';
import { Label } from '../Label';
import { lessonAction, type PublicLesson, reservations } from '../live/publicLesson';
import { PressArea, reach } from '../PressArea';
import { colors, font, size } from '../theme';
import { TopicCard } from '../topics/TopicCard';
import { TopicStrip } from '../topics/TopicStrip';
import { useNow } from '../useNow';

/**
 * These arrays also serve as marks: the card compares `fill` with `live` and `pale` by reference.
 * A copy with the same colours would lose the icon or the border.
 */
const live = ['#FFD454', '#FFAA6D'] as const;
/**
 * Two equal stops make the gradient a flat colour.
 */
const green = [colors.brand, colors.brand] as const;
const pale = ['#EBFCF8', '#EBFCF8'] as const;

/**
 * The keys are the answers of `lessonAction`. `label` goes on the card and `button` on its button,
 * so a reserved lesson reads 已预约 in both places, but a replay reads 查看回放 and 回放.
 */
const looks = {
  reserve: { label: '预约中', button: '预约', fill: green },
  cancel: { label: '已预约', button: '已预约', fill: pale },
  live: { label: '直播中', button: '直播中', fill: live },
  replay: { label: '查看回放', button: '回放', fill: green },
  play: { label: '播放', button: '播放', fill: green },
};

interface PublicListProps {
  publicCourseList: readonly PublicLesson[];
  /**
   * Called for a tap on the button whatever its look, so the receiver has to tell by itself
   * whether to reserve, play or replay.
   */
  goPublicReservation: (lesson: PublicLesson) => void;
  goPublicList: () => void;
}

/** 精选专题: the public lessons. */
export function NewLivePublicList({ publicCourseList, goPublicReservation, goPublicList }: PublicListProps) {
  // Read once for the whole list, so that the cards are all judged by the same moment.
  const now = useNow();
  return (
    <TopicStrip onAll={goPublicList} title="精选专题">
      {publicCourseList.map((lesson) => {
        const { label, button, fill } = looks[lessonAction(lesson, now, 'play')];
        return (
          <TopicCard
            button={
              <PressArea hitSlop={reach(size(24))} onPress={() => goPublicReservation(lesson)}>
                <Gradient colors={fill} style={[styles.button, fill === pale && styles.reserved]}>
                  {fill === live && <IconFont color="#FFFFFF" name="zu1561" size={10} />}
                  <Label style={[styles.text, fill === pale && styles.reservedText]}>{button}</Label>
                </Gradient>
              </PressArea>
            }
            cover={lesson.entrance_image || picture('/rn/app/course/publicCover.png')}
            key={lesson.lesson_id}
            label={label}
            labelColor={fill === live ? '#FF8833' : colors.brand}
            note={reservations(lesson)}
            startTime={lesson.start_time}
            title={lesson.course_name}
          />
        );
      })}
    </TopicStrip>
  );
}

const styles = StyleSheet.create({
  button: {
    width: size(56),
    height: size(24),
    borderRadius: size(4),
    flexDirection: 'row',
    gap: size(2),
    alignItems: 'center',
    justifyContent: 'center',
  },
  reserved: { borderWidth: 1, borderColor: colors.brand },
  text: { fontSize: font(12), color: '#FFFFFF' },
  reservedText: { color: colors.brand },
});

import { Label } from '../../../../components/Label';
import { PressArea } from '../../../../components/PressArea';
import { useLessonActions } from '../LessonActions';
import type { Lesson } from '../records';

export function PlayButton({ lesson }: { lesson: Lesson }) {
  const { play } = useLessonActions();
  return (
    <PressArea onPress={() => play(lesson)}>
      <Label>播放</Label>
    </PressArea>
  );
}

import { useState } from 'react';
import { DefContents } from '../../../components/defaultPages';
import type { Loaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import type { StageLessons } from '../../../services/lessons';
import type { Id } from '../../../services/records';
import { CourseList } from './CourseList';
import { firstOpen } from './chapters';
import { CourseFoot } from './tools/CourseFoot';
import type { StageAdvert } from './tools/useStageAdvert';
import { useAnnounced } from './useAnnounced';

interface Props {
  lessons: Loaded<StageLessons>;
  advert?: StageAdvert;
}

export function LessonsPane({ lessons, advert }: Props) {
  /** Null: all chapters are closed. The first list that comes decides; from then on it is the student's choice. */
  const [open, setOpen] = useState<Id | null>();
  if (open === undefined && lessons.data) setOpen(firstOpen(lessons.data));
  const announced = useAnnounced(lessons);
  return (
    <>
      <WhenLoaded
        empty={<DefContents msg="暂无课程" type="live" />}
        isEmpty={({ coursedetails }) => coursedetails.length === 0}
        loaded={lessons}
      >
        {(list) => <CourseList announced={announced} list={list} onOpen={setOpen} open={open ?? null} />}
      </WhenLoaded>
      <CourseFoot advert={advert} />
    </>
  );
}

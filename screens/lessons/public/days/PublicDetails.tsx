import { useParams } from '../../../../core/navigation';
import { LiveForecast } from './LiveForecast';
import { PublicLessons } from './PublicLessons';

/** Live lessons by day: the public ones of the major, or those of the student's courses. */
export function PublicDetails() {
  const { sourcePage } = useParams<'PublicDetails'>();
  return sourcePage === 'liveIndex' ? <LiveForecast /> : <PublicLessons />;
}

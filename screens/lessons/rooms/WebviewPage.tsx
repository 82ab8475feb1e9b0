import { useParams } from '../../../core/navigation';
import { LessonRoom } from './LessonRoom';
import { PlainPage } from './PlainPage';

/** Any web page within the client. */
export const WebviewPage = () => (useParams<'webview'>().type === 'course' ? <LessonRoom /> : <PlainPage />);

import { evaluations } from '../data/evaluations.ts';
import { timeText } from '../times.ts';

const day = 86_400_000;

/** What learners had written before the school opened, the newest first. */
export const earlierAppraisals = () =>
  evaluations.map(([user_nicename, days, score, content, pictures = []], place) => ({
    user_nicename,
    image_icon: place % 3 === 2 ? '' : `/files/students/${1 + (place % 4)}.png`,
    score,
    create_time: timeText(Date.now() - days * day - place * 1_260_000),
    content,
    image_url: pictures.map((name) => `/files/articles/${name}.png`),
  }));

import { readFileSync } from 'node:fs';
import { join } from 'node:path';

interface KindOfQuestion {
  alias: string;
  /** How it is answered: 1 one letter, 2 and 4 several, 3 true or false, 7 in words. */
  type: string;
  name: string;
  /** Points in a whole paper; what a wrong answer takes off; what each letter of an incomplete answer earns. */
  score: number;
  deduct?: number;
  letter?: number;
  /** How many a whole paper has of them, if the subject has so many. */
  inPaper: number;
}

export type Kind = '单选' | '多选' | '判断' | '不定项' | '案例' | '计算' | '材料';

/** The kinds of questions under their names in the papers. */
export const kinds: Record<Kind, KindOfQuestion> = {
  单选: { alias: '1', type: '1', name: '单选题', score: 2, inPaper: 15 },
  多选: { alias: '2', type: '2', name: '多选题', score: 2, letter: 0.5, inPaper: 7 },
  判断: { alias: '3', type: '3', name: '判断题', score: 1, deduct: 0.5, inPaper: 9 },
  不定项: { alias: '4', type: '4', name: '不定项选择题', score: 2, inPaper: 3 },
  案例: { alias: '5', type: '4', name: '案例分析题', score: 3, letter: 1, inPaper: 7 },
  计算: { alias: '7', type: '7', name: '计算分析题', score: 10, inPaper: 2 },
  材料: { alias: '8', type: '7', name: '材料分析题', score: 15, inPaper: 2 },
};

export interface Point {
  id: number;
  name: string;
  level: number;
  examRate: number;
  text: string;
  chapter: Chapter;
}

export interface Question {
  id: number;
  kind: Kind;
  chapter: Chapter;
  section?: Section;
  points: Point[];
  material: string;
  stem: string;
  options: string[];
  answer: string;
  analysis: string;
  /** How many students got it wrong, where that is many. */
  oftenWrong: number;
}

export interface Section {
  id: number;
  name: string;
  questions: Question[];
}

export interface Chapter {
  id: number;
  subject: number;
  name: string;
  difficulty: number;
  examRate: number;
  importance: number;
  sections: Section[];
  points: Point[];
  questions: Question[];
}

/** The lesson that explains questions and knowledge points. */
export const lessonVideo = '/files/videos/lesson.mp4';
/** Its first 20 seconds, for all that happens at the end of a video. */
export const shortVideo = '/files/videos/clip.mp4';

/** Reads `# 第一章 存货 3 4 5`: the name, then difficulty, exam frequency and importance. */
function readChapter(line: string, subject: number, place: number): Chapter {
  const [, id, name = '', ...ratings] = line.match(/^# (?:(\d+) )?(.+) (\d) (\d) (\d)$/) ?? [];
  const [difficulty = 0, examRate = 0, importance = 0] = ratings.map(Number);
  return {
    id: Number(id ?? subject * 100 + place),
    subject,
    name,
    difficulty,
    examRate,
    importance,
    sections: [],
    points: [],
    questions: [],
  };
}

/** Reads `- 折旧范围 2 3 除已提足折旧……`: the name, difficulty, exam frequency, what the point says. */
function readPoint(line: string, chapter: Chapter): Point {
  const [, name = '', level, examRate, text = ''] = line.match(/^- (\S+) (\d) (\d) (.+)$/) ?? [];
  const id = chapter.id * 1000 + 500 + chapter.points.length;
  return { id, name, level: Number(level), examRate: Number(examRate), text, chapter };
}

/** Reads a question: its kind and points, the stem, the options, then the lines that begin with a keyword. */
function readQuestion(lines: string[], chapter: Chapter): Question {
  const [head = '', ...rest] = lines;
  const [, kind, names = ''] = head.match(/^【(.+)】(.*)$/) ?? [];
  const keyword = (word: string) => rest.find((line) => line.startsWith(`${word} `))?.slice(word.length + 1) ?? '';
  const isText = (line: string) => !/^([A-E]\.|资料|答案|解析|错) /.test(line);
  const material = keyword('资料');
  return {
    id: chapter.id * 1000 + chapter.questions.length,
    kind: kind as Kind,
    chapter,
    section: chapter.sections.at(-1),
    points: names.split('，').flatMap((name) => chapter.points.find((point) => point.name === name) ?? []),
    // The questions of a case share the material of its first one.
    material: material || (kind === '案例' ? (chapter.questions.at(-1)?.material ?? '') : ''),
    stem: rest.filter(isText).join('<br>'),
    options:
      kind === '判断' ? ['正确', '错误'] : rest.filter((line) => /^[A-E]\. /.test(line)).map((line) => line.slice(3)),
    answer: keyword('答案'),
    analysis: keyword('解析'),
    oftenWrong: Number(keyword('错')),
  };
}

function readChapters(file: string, subject: number) {
  const chapters: Chapter[] = [];
  const text = readFileSync(join(import.meta.dirname, 'data/questions', file), 'utf8');
  for (const block of text.trim().split(/\n\n+/)) {
    const lines = block.split('\n');
    const chapter = chapters.at(-1);
    if (block.startsWith('# ')) chapters.push(readChapter(block, subject, chapters.length + 1));
    else if (!chapter) throw new Error(`${file} begins without a chapter`);
    else if (block.startsWith('## ')) {
      chapter.sections.push({
        id: chapter.id * 100 + chapter.sections.length + 1,
        name: block.slice(3),
        questions: [],
      });
    } else if (block.startsWith('- ')) for (const line of lines) chapter.points.push(readPoint(line, chapter));
    else {
      const question = readQuestion(lines, chapter);
      chapter.questions.push(question);
      question.section?.questions.push(question);
    }
  }
  return chapters;
}

/** A chapter of a thousand questions, for measuring how the client copes with it. */
function longChapter(model: Chapter): Chapter {
  const chapter: Chapter = { ...model, id: 9999, name: '第九十九章 千题练习', sections: [], questions: [] };
  for (let place = 0; place < 1000; place += 1) {
    const question = model.questions[place % model.questions.length] as Question;
    chapter.questions.push({ ...question, id: 9_999_000 + place, chapter, section: undefined, oftenWrong: 0 });
  }
  return chapter;
}

/** The chapters of each subject that has a question bank of its own. */
export const chaptersOf: Record<number, Chapter[]> = {
  21: readChapters('beginners.md', 21),
  31: readChapters('accounting.md', 31),
  32: readChapters('finance.md', 32),
  33: readChapters('law.md', 33),
  121: readChapters('teaching.md', 121),
  215: readChapters('interview.md', 215),
};

const chapters = Object.values(chaptersOf).flat();
chapters.push(longChapter(chapters[0] as Chapter));

export const findChapter = (id: number) => chapters.find((chapter) => chapter.id === id);
const points = chapters.flatMap((chapter) => chapter.points);
export const findPoint = (id: number) => points.find((point) => point.id === id);
export const findPointByName = (name: string) => points.find((point) => point.name === name);

const questions = new Map(chapters.flatMap((chapter) => chapter.questions.map((question) => [question.id, question])));
export const findQuestion = (id: number) => questions.get(id);

export const questionsOf = (subject: number) => (chaptersOf[subject] ?? []).flatMap((chapter) => chapter.questions);
export const pointsOf = (subject: number) => (chaptersOf[subject] ?? []).flatMap((chapter) => chapter.points);

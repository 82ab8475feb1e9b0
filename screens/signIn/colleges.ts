import { sameId } from '../../models/ids';
import type { College, Id } from '../../services/records';

/** A major to choose, or the entry that stands for several levels of one. */
export interface Tile {
  key: string;
  name: string;
  icon: string;
  /** Missing where the level is asked for first. */
  majorId?: Id;
}

export interface ShapedCollege {
  id: Id;
  name: string;
  tiles: Tile[];
}

export interface Level {
  index: number;
  name: string;
}

export interface Catalogue {
  colleges: ShapedCollege[];
  levels: Level[];
}

/** The college of teachers shows the written exams of all levels as one entry, and beside it only some majors. */
const teachers = 3;
const levelNames: Record<string, string> = { 11: '幼儿', 12: '小学', 13: '中学' };
const shownBeside = ['18', '19', '26'];
const allLevels: Tile = { key: 'levels', name: '教资笔试', icon: 'jsbs' };

/** Pictures by college and major. */
const icons: Record<string, string> = {
  '1-2': 'cj',
  '1-3': 'zj',
  '1-4': 'zckjs',
  '1-14': 'kjsx',
  '1-20': 'sws',
  '2-5': 'cjjjs',
  '2-6': 'zjjjs',
  '2-7': 'yhcyzg',
  '2-8': 'zqcyzg',
  '2-22': 'jjcyzg',
  '3-18': 'xkzsbs',
  '3-19': 'jsms',
  '3-26': 'jszp',
  '4-9': 'yjjzs',
  '4-10': 'ejjzs',
  '4-15': 'yjxfs',
  '6-17': 'jsjej',
  '8-24': 'zyhs',
  '8-25': 'cjhs',
};

/** The colleges as the choice of major shows them. */
export function shapeColleges(colleges: readonly College[]): Catalogue {
  const levels: Level[] = [];
  const shaped = colleges.map(({ id, college_name, majors }) => {
    const tiles = majors.map(
      (major): Tile => ({
        key: String(major.id),
        name: major.major_name,
        icon: icons[`${id}-${major.id}`] ?? 'ky',
        majorId: major.id,
      }),
    );
    if (!sameId(id, teachers)) return { id, name: college_name, tiles };
    for (const { key } of tiles) {
      const name = levelNames[key];
      if (name) levels.push({ index: Number(key), name });
    }
    return { id, name: college_name, tiles: [allLevels, ...tiles.filter(({ key }) => shownBeside.includes(key))] };
  });
  return { colleges: shaped, levels };
}

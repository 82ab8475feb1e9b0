/*
 * Holds the table of guides, each with its storage key and its picture addresses, and looks one up
 * by page number. The addresses are built once, when the module loads, so the platform's choice
 * for page 5 is settled then too.
 */
import { picture } from '../../core/settings';
import { os } from '../../platform/os';

interface Guide {
  /** Where it is stored that the guide was seen. */
  key: string;
  /**
   * In the order of the steps. `GuidePage` opens the guide only once the first has loaded.
   */
  pictures: string[];
}

const pictures = (folder: string, names: string[]) =>
  names.map((name) => picture(`/rn/app/xueIndex/guide/${folder}/${name}.png`));

const myPage = ['pCenter1', 'pCenter2', 'pCenter3'];

/**
 * A changed key makes its guide count as unseen for everyone. Entry 1 must stay, as `guideOf`
 * falls back on it.
 */
const guides: Record<number, Guide> = {
  1: { key: 'XueIndex1', pictures: pictures('indexPage/new_24_04_17_guide', ['index1', 'index2', 'index3', 'index4']) },
  2: {
    key: 'TiKuIndex1',
    pictures: pictures('tikuPage/new_24_04_17_guide', ['tiku1', 'tiku2', 'tiku3', 'tiku4', 'tiku5']),
  },
  3: {
    key: 'SVipIndex1',
    pictures: pictures('coursePage/new_24_04_17_guide', ['curriculum3', 'curriculum1', 'curriculum2', 'curriculum4']),
  },
  4: { key: 'ShoppingMall1', pictures: pictures('mallPage/new_24_04_17_guide', ['shoppingMall1', 'shoppingMall2']) },
  5: {
    key: 'MyCenterIndex1',
    pictures:
      os === 'ios'
        ? pictures('myPage/new_24_04_17_ios_guide', myPage.slice(0, 2))
        : pictures('myPage/new_24_04_17_guide', myPage),
  },
  6: {
    key: 'ErrorQuestionType',
    pictures: pictures('errorTypePage/new_25_07_11_guide', ['errorType1', 'errorType2', 'errorType3']),
  },
};

/** The guide of a page; an unknown page has the home tab's. */
export const guideOf = (pageId: number) => (guides[pageId] ?? guides[1]) as Guide;

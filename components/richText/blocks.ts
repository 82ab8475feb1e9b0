import type { TextStyle } from 'react-native';
import { pictureLink } from '../../core/richText';
import { type Element, type Node, parseHtml } from './html';
import { type OwnLook, readStyle } from './ownLook';
import { lowered, raised } from './scripts';

export interface Picture {
  address: string;
  alt?: string;
  /** In units of the screen, or a share of the room such as "50%". */
  width?: string;
  height?: string;
  /** Opens the viewer. */
  linked: boolean;
}

export type Run = { text: string; style?: TextStyle } | { picture: Picture };

export interface Cell {
  rows: number;
  columns: number;
  head: boolean;
  blocks: Block[];
}

export type Block = {
  /** Stands apart from the block before it, as paragraphs do. */
  apart: boolean;
} & (
  | { kind: 'text'; runs: Run[]; align?: TextStyle['textAlign'] }
  /** A list's entry with its marker, or indented lines. */
  | { kind: 'item'; marker: string; blocks: Block[] }
  | { kind: 'table'; rows: Cell[][] }
  | { kind: 'rule' }
);

type Content = Block extends infer B ? (B extends Block ? Omit<B, 'apart'> : never) : never;

export interface ReadingRules {
  fontSize: number;
  /** Line feeds of the source break the line. */
  keepsLines: boolean;
  /** Colours, sizes and alignment that the author gave are kept. */
  keepsLook: boolean;
  paragraphColor?: string;
}

interface Inherited extends OwnLook {
  linked: boolean;
  /** Blanks and lines as they are written. */
  asWritten: boolean;
}

const marks = new Map<string, TextStyle>([
  ...['b', 'strong', 'dt'].map((tag) => [tag, { fontWeight: 'bold' }] as const),
  ...['i', 'em', 'cite'].map((tag) => [tag, { fontStyle: 'italic' }] as const),
  ...['u', 'ins'].map((tag) => [tag, { textDecorationLine: 'underline' }] as const),
  ...['s', 'del', 'strike'].map((tag) => [tag, { textDecorationLine: 'line-through' }] as const),
]);
const scales = new Map([
  ['h1', 1.6],
  ['h2', 1.4],
  ['h3', 1.2],
  ['h4', 1.1],
  ['h5', 1],
  ['h6', 1],
  ['small', 0.85],
  ['sub', 0.7],
  ['sup', 0.7],
]);
/** Elements that begin and end a line, and those of them that stand apart. */
const lines =
  /^(?:p|div|h[1-6]|section|article|header|footer|main|nav|aside|center|address|figure|figcaption|d[ltd]|pre|form|fieldset|ul|ol|li|blockquote|table|hr|caption|t(?:head|body|foot|r|d|h))$/;
const paragraphs = /^(?:p|h[1-6]|figure|dl|pre|ul|ol|blockquote|table|hr)$/;
/** Looked for only where blanks begin: thousands of them in the middle of a text would else be read again and again. */
const lastBlanks = /(?<![ \n])[ \n]+$/;

/** What is drawn of a text from the school's editors. */
export function readHtml(html: string, rules: ReadingRules): Block[] {
  const start = { style: {}, linked: false, asWritten: false };
  // Most options are a few plain words.
  return /[<&]/.test(html) ? layOut(parseHtml(html), start, rules) : layOut([html], start, rules);
}

/** What an element hands down to its content; nothing where it is hidden. */
function inside({ tag, attributes }: Element, outer: Inherited, rules: ReadingRules): Inherited | undefined {
  const scale = scales.get(tag);
  const own = rules.keepsLook && attributes.style ? readStyle(attributes.style, rules.fontSize) : undefined;
  if (own?.hidden) return;
  return {
    style: {
      ...outer.style,
      ...marks.get(tag),
      ...(scale && { fontSize: rules.fontSize * scale }),
      ...(/^h[1-6]$/.test(tag) && { fontWeight: 'bold' }),
      ...(tag === 'p' && rules.paragraphColor && { color: rules.paragraphColor }),
      ...own?.style,
    },
    align: own?.align ?? (tag === 'center' ? 'center' : outer.align),
    indent: own?.indent ?? outer.indent,
    linked: outer.linked || !!attributes.href?.startsWith(pictureLink),
    asWritten: outer.asWritten || tag === 'pre',
  };
}

const elementsIn = ({ children }: Element, ...tags: string[]): Element[] =>
  children.flatMap((child) =>
    typeof child === 'string'
      ? []
      : tags.includes(child.tag)
        ? [child]
        : /^t(?:head|body|foot)$/.test(child.tag)
          ? elementsIn(child, ...tags)
          : [],
  );

const span = (written = '1') => Math.min(Math.max(Number.parseInt(written, 10) || 1, 1), 50);

function layOut(nodes: readonly Node[], start: Inherited, rules: ReadingRules): Block[] {
  const blocks: Block[] = [];
  let runs: Run[] = [];
  let apart = false;
  let blankLine = false;

  const add = (content: Content) => {
    blocks.push({ ...content, apart } as Block);
    apart = false;
  };
  const lastText = () => {
    const last = runs.at(-1);
    return last && 'text' in last ? last : undefined;
  };

  function endLine({ align }: Inherited, isParagraph = false) {
    for (let last = lastText(); last; last = lastText()) {
      last.text = last.text.replace(lastBlanks, '');
      if (last.text) break;
      runs.pop();
    }
    if (runs.length) add({ kind: 'text', runs, align });
    else if (blankLine && isParagraph) add({ kind: 'text', runs: [{ text: ' ' }] });
    runs = [];
    blankLine = false;
  }

  function addText(written: string, { style, indent, asWritten }: Inherited) {
    let text = written;
    if (!asWritten) {
      text = rules.keepsLines
        ? text
            .replace(/\r/g, '')
            .replace(/[ \t\f]+/g, ' ')
            .replace(/ ?\n ?/g, '\n')
        : text.replace(/[ \t\r\n\f]+/g, ' ');
      const before = lastText()?.text.at(-1);
      if (!runs.length) text = text.replace(/^[ \n]+/, '');
      // A line feed after a break is the same break written twice.
      else if (before === ' ' || before === '\n') text = text.replace(before === ' ' ? /^ / : /^[ \n]/, '');
    }
    if (!text) return;
    if (!runs.length && indent) text = '\u3000'.repeat(indent) + text;
    runs.push({ text, style: Object.keys(style).length ? style : undefined });
  }

  function breakLine() {
    if (runs.length) runs.push({ text: '\n' });
    else blankLine = true;
  }

  function write(node: Node, inherited: Inherited) {
    if (typeof node === 'string') return addText(node, inherited);
    const { tag, children } = node;
    if (tag === 'br') return breakLine();
    if (tag === 'img') return addPicture(node, inherited);

    const own = inside(node, inherited, rules);
    if (!own) return;
    if (!lines.test(tag)) {
      const script = tag === 'sub' ? lowered(children) : tag === 'sup' ? raised(children) : undefined;
      if (script) addText(script, inherited);
      else for (const child of children) write(child, own);
      return;
    }
    endLine(inherited);
    apart ||= paragraphs.test(tag);
    if (tag === 'hr') add({ kind: 'rule' });
    else if (tag === 'table') addTable(node, own);
    else if (tag === 'ul' || tag === 'ol') addList(node, own);
    else if (tag === 'blockquote' || tag === 'dd')
      add({ kind: 'item', marker: '', blocks: layOut(children, own, rules) });
    else {
      for (const child of children) write(child, own);
      endLine(own, tag === 'p');
    }
    apart ||= paragraphs.test(tag);
  }

  function addPicture({ attributes: { src, alt, width, height } }: Element, { linked }: Inherited) {
    if (src) runs.push({ picture: { address: src, alt, width, height, linked } });
  }

  function addList({ tag, attributes, children }: Element, own: Inherited) {
    let number = Number(attributes.start) || 1;
    for (const child of children) {
      if (typeof child === 'string') continue;
      const marker = child.tag !== 'li' ? '' : tag === 'ol' ? `${number++}.` : '•';
      add({ kind: 'item', marker, blocks: layOut(child.tag === 'li' ? child.children : [child], own, rules) });
    }
  }

  function addTable(table: Element, own: Inherited) {
    const rows = elementsIn(table, 'tr').map((row) =>
      elementsIn(row, 'td', 'th').map((cell) => ({
        rows: span(cell.attributes.rowspan),
        columns: span(cell.attributes.colspan),
        head: cell.tag === 'th',
        blocks: layOut(cell.children, inside(cell, own, rules) ?? own, rules),
      })),
    );
    for (const caption of elementsIn(table, 'caption')) for (const child of caption.children) write(child, own);
    endLine(own);
    if (rows.some((cells) => cells.length)) add({ kind: 'table', rows });
  }

  for (const node of nodes) write(node, start);
  endLine(start);
  return blocks;
}

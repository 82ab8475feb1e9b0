import { withCharacters } from './entities';

export interface Element {
  tag: string;
  attributes: Record<string, string>;
  children: Node[];
}
export type Node = string | Element;

/** Scripts, styles and comments, which nobody sees, and tags. */
const markup =
  /<!--[\s\S]*?(?:-->|$)|<[!?][^<>]*>|<(script|style|title|head|iframe|noscript)\b[\s\S]*?(?:<\/\1\s*>|$)|<(\/?)([a-z][a-z0-9:-]*)(?=[\s/>])((?:"[^"]*"|'[^']*'|[^"'<>])*)>/gi;
const attribute = /([^\s=/"']+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"']+)))?/g;
const empty = /^(?:br|hr|img|input|col|wbr|meta|link|source|embed)$/;
/** Further in, content stands beside its element: hundreds of levels, which only malice writes, would end the client. */
const deepest = 50;
/** In "x<y 且 y>1" the y is none. */
const oneLetter = /^[abipqsu]$/;

/** Which open tags a tag ends, as far up as the nearest of the second kind. */
const ends = new Map<string, [RegExp, RegExp]>([
  ['p', [/^p$/, /^(?:div|li|td|th|blockquote)$/]],
  ['li', [/^li$/, /^(?:ul|ol)$/]],
  ['td', [/^t[dh]$/, /^(?:tr|table)$/]],
  ['th', [/^t[dh]$/, /^(?:tr|table)$/]],
  ['tr', [/^tr$/, /^table$/]],
  ['tbody', [/^(?:tr|thead|tbody)$/, /^table$/]],
]);

function attributesOf(text: string) {
  const attributes: Record<string, string> = {};
  for (const [, name = '', quoted, single, bare] of text.matchAll(attribute)) {
    attributes[name.toLowerCase()] ??= withCharacters(quoted ?? single ?? bare ?? '');
  }
  return attributes;
}

/** The tree of a text from the school's editors, which close their tags as it pleases them. */
export function parseHtml(html: string): Node[] {
  const root: Element = { tag: '', attributes: {}, children: [] };
  let open = [root];
  let from = 0;
  const add = (node: Node) => open.at(-1)?.children.push(node);
  const addText = (to: number) => to > from && add(withCharacters(html.slice(from, to)));

  for (const found of html.matchAll(markup)) {
    const [written, , closing, name, rest = ''] = found;
    const tag = name?.toLowerCase();
    if (tag?.length === 1 && !oneLetter.test(tag)) continue;
    addText(found.index);
    from = found.index + written.length;
    if (!tag) continue;
    if (closing) {
      const place = open.findLastIndex((element) => element.tag === tag);
      if (place > 0) open = open.slice(0, place);
      continue;
    }
    const [ended, border] = ends.get(tag) ?? [];
    if (ended && border) {
      const start = open.findLastIndex((element) => border.test(element.tag)) + 1;
      const place = open.findIndex((element, index) => index >= start && ended.test(element.tag));
      if (place > 0) open = open.slice(0, place);
    }
    const element: Element = { tag, attributes: attributesOf(rest), children: [] };
    add(element);
    if (!empty.test(tag) && open.length <= deepest) open.push(element);
  }
  addText(html.length);
  return root.children;
}

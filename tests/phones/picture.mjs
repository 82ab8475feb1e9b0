/** Draws what the phone shows, roughly, to look at. */
import { Buffer } from 'node:buffer';
import { globSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { root } from '../../scripts/setup.mjs';
import { isText, linesOf } from './layout.mjs';
import { request } from './network.mjs';
import { isField, isScroll } from './views.mjs';

const colour = (number) => {
  if (typeof number !== 'number') return 'none';
  const [alpha, ...parts] = [24, 16, 8, 0].map((shift) => (number >>> shift) & 255);
  return `rgba(${parts},${alpha / 255})`;
};
const marked = (text) => text.replace(/[&<>]/g, (mark) => `&#${mark.charCodeAt(0)};`);
const tag = (name, attributes, content = '') =>
  `<${name} ${Object.entries(attributes)
    .map(([key, value]) => `${key}="${value}"`)
    .join(' ')}>${content}</${name}>`;

/** The phones name the client's own pictures differently; this is the same for both. */
const nameOf = (address) =>
  address
    .toLowerCase()
    .replace(/^.*assets[/_]/, '')
    .replace(/@\dx|\.png$/g, '')
    .replace(/[^a-z0-9]/g, '');

const filesOf = (kind) => globSync(`app/assets/**/*.${kind}`, { cwd: root }).map((name) => join(root, name));
const own = new Map(filesOf('png').map((file) => [nameOf(file), file]));
const fontFiles = filesOf('ttf');

/** The part of a box that those around it leave to be seen. */
function windowOf(box, screen) {
  let [left, top, right, bottom] = [0, 0, screen.width, screen.height];
  let opacity = 1;
  for (let one = box; one; one = one.holder) {
    opacity *= one.opacity;
    if (one === box || !(one.node.props.overflow === 'hidden' || isScroll(one.node))) continue;
    [left, top] = [Math.max(left, one.x), Math.max(top, one.y)];
    [right, bottom] = [Math.min(right, one.x + one.width), Math.min(bottom, one.y + one.height)];
  }
  const [x, y] = [Math.max(left, box.x), Math.max(top, box.y)];
  const [width, height] = [Math.min(right, box.x + box.width) - x, Math.min(bottom, box.y + box.height) - y];
  return width >= 1 && height >= 1 && opacity > 0 && { frame: { x, y, width, height }, opacity };
}

function* background({ node: { props }, x, y, width, height }, id) {
  const line = props.borderWidth ?? props.borderBottomWidth ?? 0;
  const round = props.borderRadii?.[0] ?? props.borderRadius ?? props.borderTopLeftRadius ?? 0;
  const place = { x, y, width, height, rx: Math.min(round, height / 2) };
  const edge = line && {
    stroke: colour(props.borderColor ?? props.borderBottomColor ?? 0xff000000),
    'stroke-width': line,
  };
  yield tag('rect', { ...place, fill: colour(props.backgroundColor), ...edge });
  if (!Array.isArray(props.colors)) return;
  const stops = props.colors.map((each, at, all) =>
    tag('stop', { offset: at / (all.length - 1), 'stop-color': colour(each) }),
  );
  const [[x1, y1], [x2, y2]] = [props.startPoint ?? [0.5, 0], props.endPoint ?? [0.5, 1]];
  yield tag('linearGradient', { id: `g${id}`, x1, y1, x2, y2 }, stops.join(''));
  yield tag('rect', { ...place, fill: `url(#g${id})` });
}

async function image({ node: { props }, x, y, width, height }) {
  const uri = [props.source].flat()[0]?.uri ?? '';
  const file = own.get(nameOf(uri));
  const content = /^http/.test(uri) ? (await request({ url: uri }).catch(() => ({}))).body : file && readFileSync(file);
  const href = content ? `data:image/png;base64,${Buffer.from(content).toString('base64')}` : uri;
  if (!href.startsWith('data:')) return tag('rect', { x, y, width, height, fill: '#fdd' });
  const preserveAspectRatio = props.resizeMode === 'stretch' ? 'none' : 'xMidYMid';
  return tag('image', { x, y, width, height, preserveAspectRatio, href });
}

function* letters({ node, x, y, width }) {
  for (const line of linesOf(node, width)) {
    let at = x + ({ center: (width - line.width) / 2, right: width - line.width }[node.props.textAlign] ?? 0);
    for (const piece of line.pieces) {
      const font = {
        'font-size': piece.size,
        'font-family': piece.family ?? 'Noto Sans CJK SC',
        'font-weight': piece.weight ?? 'normal',
      };
      const place = { x: at, y: y + line.height / 2 + piece.size * 0.36 };
      yield tag('text', { ...place, ...font, fill: colour(piece.colour ?? 0xff000000) }, marked(piece.text));
      at += piece.width;
    }
    y += line.height;
  }
}

/** What a field shows, as a text. */
function written(phone, { node, x, y, width, height }) {
  const { props } = node;
  const own = props.text || phone.views.stateOf(node).text;
  const look = own ? props : { ...props, color: props.placeholderTextColor };
  const text = own || props.placeholder || '';
  const [side, above] = [props.paddingLeft ?? props.paddingHorizontal, props.paddingTop ?? props.paddingVertical];
  const [left, top] = [side, above].map((size) => size ?? props.padding ?? 0);
  const middle = (height - (props.fontSize ?? 14) * 1.3) / 2;
  return {
    node: { view: 'RCTText', props: look, children: [{ view: 'RCTRawText', props: { text } }] },
    x: x + left,
    y: y + (props.textAlignVertical === 'top' ? top : middle),
    width: width - 2 * left,
  };
}

export async function draw(phone, file) {
  const { screen } = phone;
  const parts = [];
  for (const [id, box] of phone.views.boxes().entries()) {
    const shown = windowOf(box, screen);
    if (!shown) continue;
    const drawn = [...background(box, id)];
    if (box.node.view === 'RCTImageView') drawn.push(await image(box));
    if (isText(box.node)) drawn.push(...letters(box));
    if (isField(box.node)) drawn.push(...letters(written(phone, box)));
    parts.push(tag('clipPath', { id: `c${id}` }, tag('rect', shown.frame)));
    parts.push(tag('g', { 'clip-path': `url(#c${id})`, opacity: shown.opacity }, drawn.join('')));
  }
  const paper = tag('rect', { width: '100%', height: '100%', fill: '#fff' });
  const svg = tag(
    'svg',
    { xmlns: 'http://www.w3.org/2000/svg', width: screen.width, height: screen.height },
    paper + parts.join(''),
  );
  writeFileSync(file, new Resvg(svg, { font: { fontFiles } }).render().asPng());
}

import { appConfig } from './settings';

const tag = (names: string) => new RegExp(`<(?:${names})(?=[\\s/>])(?:"[^"]*"|'[^']*'|[^"'<>])*>`, 'gi');

/**
 * The address of a picture in a question. The editor writes those of the question bank's own site as "/statics/…" or
 * "statics/…".
 */
export const questionPicture = (address: string) =>
  address.replace(/^\/?statics(?=\/)/, `${appConfig.staticFilesUrl}/tiku/statics/`);

/** Joins the lines that "<br/>" breaks. */
export const withoutBreaks = (html: string) => html.replace(/<br\/>/gi, '');

const styleOfTag = /\sstyle\s*=\s*(?:"[^"]*"|'[^']*'|[^\s"'>]+)/gi;

/** Leaves the look of an article's tables to the client. */
export const withoutTableStyles = (html: string) =>
  html.replace(tag('table|tbody|th|tr|td'), (found) => found.replace(styleOfTag, ''));

export const pictureLink = 'tvl-img://';

const source = /\ssrc\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+))/i;

function addressOf(image: string) {
  const [, quoted, single, bare] = source.exec(image) ?? [];
  return quoted ?? single ?? bare;
}

/** The addresses of a text's pictures, as they are written there. */
export const picturesIn = (html: string) => [...html.matchAll(tag('img'))].flatMap(([image]) => addressOf(image) || []);

/** Makes every picture of an article a link that names it. */
export const linkPictures = (html: string) =>
  html.replace(tag('img'), (found) => {
    const address = addressOf(found);
    return address ? `<a href="${pictureLink}${address.replaceAll('"', '&quot;')}">${found}</a>` : found;
  });

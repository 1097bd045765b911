import { DomUtils, parseDocument } from 'htmlparser2';

const { isTag, isText } = DomUtils;
type ChildNode = ReturnType<typeof parseDocument>['children'][number];

export type Piece = { text: string; bold?: boolean; italic?: boolean; link?: string };
/** A heading, a paragraph, an item of a list, or any other text. */
export type Block = { kind: 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'p' | 'li' | 'text'; pieces: Piece[] };

const kinds: Partial<Record<string, Block['kind']>> = {
  h1: 'h1',
  h2: 'h2',
  h3: 'h3',
  h4: 'h4',
  h5: 'h5',
  h6: 'h5',
  p: 'p',
  li: 'li',
};
const breaks = new Set(
  'div ul ol table thead tbody tr td th section article header footer blockquote hr dl dt dd main aside nav center address pre figure figcaption caption fieldset form details summary'.split(
    ' ',
  ),
);
const unseen = new Set(['script', 'style', 'head', 'title', 'template']);
const webAddress = /^https?:\/\//i;

/**
 * Returns the text of a plan's HTML. Users read it before they sign, so every word is kept, whatever the markup. Only
 * text, emphasis and links to web pages are taken from it.
 */
export function readPlanText(html: string): Block[] {
  const blocks: Block[] = [];
  let open: Block = { kind: 'text', pieces: [] };
  const begin = (kind: Block['kind']) => {
    const pieces = tidy(open.pieces);
    if (pieces.length) blocks.push({ ...open, pieces });
    open = { kind, pieces: [] };
  };
  const walk = (nodes: ChildNode[], kind: Block['kind'], look: Omit<Piece, 'text'>) => {
    for (const node of nodes) {
      if (isText(node)) open.pieces.push({ ...look, text: node.data.replace(/[ \t\r\n\f]+/g, ' ') });
      if (!isTag(node) || unseen.has(node.name)) continue;
      const { name, children, attribs } = node;
      const own = kinds[name];
      if (name === 'br') open.pieces.push({ text: '\n' });
      else if (kind === 'li' && name !== 'li' && (own || breaks.has(name))) {
        // Paragraphs within a list item become lines, so that the item has only one bullet.
        open.pieces.push({ text: '\n' });
        walk(children, kind, look);
        open.pieces.push({ text: '\n' });
      } else if (own || breaks.has(name)) {
        begin(own ?? kind);
        walk(children, own ?? kind, look);
        begin(kind);
      } else {
        walk(children, kind, {
          ...look,
          ...((name === 'b' || name === 'strong') && { bold: true }),
          ...((name === 'i' || name === 'em') && { italic: true }),
          ...(name === 'a' && webAddress.test(attribs.href ?? '') && { link: attribs.href }),
        });
      }
    }
  };
  walk(parseDocument(html).children, 'text', {});
  begin('text');
  return blocks;
}

/** Removes lines without text and blanks at line ends, and reduces repeated blanks to one, even across pieces. */
function tidy(pieces: Piece[]): Piece[] {
  const kept: Piece[] = [];
  let end = '\n';
  for (const piece of pieces) {
    let { text } = piece;
    if (text === '\n') {
      if (end === '\n') continue;
      const last = kept.at(-1);
      if (last) last.text = last.text.trimEnd();
    } else if (/\s/.test(end)) text = text.replace(/^ /, '');
    if (!text) continue;
    kept.push({ ...piece, text });
    end = text.slice(-1);
  }
  while (kept.length && !kept[kept.length - 1].text.trim()) kept.pop();
  const last = kept.at(-1);
  if (last) last.text = last.text.trimEnd();
  return kept;
}

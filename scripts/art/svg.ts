/*
 * Turns a drawing into the text of an SVG file in two steps: `elements` walks the nested groups
 * and shapes and builds a tree of tags, then `write` prints that tree with indentation. Cutting
 * shapes can't stay where they are used, so the walk collects them in a `clips` array that is
 * handed down through each call and changed in place. `svg` therefore has to finish the walk
 * before it puts the `defs` block together. Clip ids come from the length of that array, so they
 * are unique within one array but repeat from one file to the next.
 */
import { brand, brandFill } from './palette';
import type { Drawing, Group, Shape } from './shapes';

/**
 * Attribute names are kept in camel case, such as `strokeWidth`, until `write` turns them into
 * SVG's spelling. Attributes are printed in the order in which they were added.
 */
export type Element = { tag: string; attributes: Record<string, string | number>; children: Element[] };

/**
 * Keeps two decimals, so 12.3456 becomes 12.35. Anything nearer to zero than 0.005 becomes 0,
 * which matters for very small sizes.
 */
const round = (value: number) => Math.round(value * 100) / 100;

/**
 * Makes one childless tag from a shape. The first of `path`, `box` and `oval` that is present
 * decides the tag, so a shape should carry just one of them.
 */
function shapeElement(shape: Shape): Element {
  const a: Record<string, string | number> = {};
  let tag = 'path';
  // Only numbers with digits on both sides of a decimal point are rewritten: `8.500` becomes
  // `8.5`, while whole numbers and command letters stay as they are.
  if (shape.path !== undefined)
    a.d = shape.path.trim().replace(/-?\d+\.\d+/g, number => String(round(Number(number))));
  else if (shape.box) {
    // A corner radius of 0 is left out, which gives square corners. Where there is one, `rx` is
    // enough, because SVG uses it for `ry` as well.
    tag = 'rect';
    const [x, y, width, height, rx] = shape.box.map(round);
    Object.assign(a, { x, y, width, height }, rx ? { rx } : {});
  } else if (shape.oval) {
    const [cx, cy, rx, ry] = shape.oval.map(round);
    // The radii are compared after rounding, so two that differ only beyond the second decimal
    // still give a circle with a single `r`.
    tag = rx === ry ? 'circle' : 'ellipse';
    Object.assign(a, { cx, cy }, rx === ry ? { r: rx } : { rx, ry });
  }
  // SVG fills a shape with black when nothing is said, so a shape without a fill, such as one from
  // `line`, needs an explicit `none`. The brand fill becomes a reference to the gradient, and
  // `svg` looks for exactly this text to decide whether to define it.
  a.fill = shape.fill === brandFill ? 'url(#brand)' : (shape.fill ?? 'none');
  // Without a stroke colour, the width and dash are dropped too. `bubble` relies on this: it
  // passes a width of 3 even when it has no edge colour.
  if (shape.stroke) {
    const stroke = shape.stroke === brandFill ? 'url(#brand)' : shape.stroke;
    Object.assign(a, {
      stroke,
      strokeWidth: shape.width ?? 1,
      strokeLinecap: 'round',
      strokeLinejoin: 'round',
    });
    // The round ends lengthen each dash by the line's width. A dash of 1 and a gap of 8 at width
    // 3.5 show as dots 4.5 long with 4.5 between them.
    if (shape.dash) a.strokeDasharray = shape.dash.join(' ');
  }
  // Compared with undefined so that an opacity of 0 is written and not taken for a missing one.
  if (shape.opacity !== undefined) a.opacity = shape.opacity;
  return { tag, attributes: a, children: [] };
}

/**
 * Gives the group's children, wrapped in a `g` only if the group has something to say about them.
 */
function groupElements(group: Group, clips: Element[]): Element[] {
  // One number scales both directions alike, a pair scales x and y apart, and no size means 1.
  const [sx, sy] = typeof group.size === 'number' ? [group.size, group.size] : (group.size ?? [1, 1]);
  // SVG applies the list from right to left: scale, then turn, then move. With size 2, turn 90 and
  // place 50, 50, the point 10, 0 goes to 20, 0, then 0, 20, then 50, 70. Another order would also
  // scale or turn the distance moved. Steps that change nothing are left out.
  const transform = [
    group.at && (group.at[0] || group.at[1]) && `translate(${group.at.map(round).join(' ')})`,
    group.turn && `rotate(${round(group.turn)})`,
    (sx !== 1 || sy !== 1) && `scale(${round(sx)} ${round(sy)})`,
  ].filter(Boolean);
  const a: Element['attributes'] = {};
  if (transform.length) a.transform = transform.join(' ');
  if (group.opacity !== undefined) a.opacity = group.opacity;
  // The id is taken before the push, and the push comes before the walk through the children, so a
  // clip nested inside this one gets the next number. The clip is measured in the group's own
  // units, after its transform, and so moves with the group.
  if (group.within) {
    const id = `clip${clips.length}`;
    // Only the geometry counts when clipping, so the fill is replaced by plain black, which also
    // keeps a brand fill in a cutting shape from pointing to the gradient.
    clips.push({
      tag: 'clipPath',
      attributes: { id },
      children: [shapeElement({ ...group.within, fill: '#000' })],
    });
    a.clipPath = `url(#${id})`;
  }
  const children = elements(group.parts, clips);
  // A group with no transform, opacity or clip dissolves into its children, as with a `put` at 0,
  // 0 with the default size and turn.
  return Object.keys(a).length ? [{ tag: 'g', attributes: a, children }] : children;
}

/** Returns a drawing's elements, and adds the shapes that cut its parts to `clips`. */
export function elements(drawing: Drawing, clips: Element[]): Element[] {
  // Nested arrays vanish into one flat list with the painting order kept. A group is told from a
  // shape by its `parts` key alone, so a shape must not have a field of that name.
  return drawing.flatMap(item => {
    if (Array.isArray(item)) return elements(item, clips);
    return 'parts' in item ? groupElements(item, clips) : [shapeElement(item)];
  });
}

/**
 * The ends 0 and 1 are fractions of the painted shape's own bounding box, so the colours run from
 * left to right across each shape and not across the whole canvas. The offset of i / 2 puts three
 * colours at 0, 0.5 and 1; another number of colours needs another divisor.
 */
const gradient: Element = {
  tag: 'linearGradient',
  attributes: { id: 'brand', x1: 0, y1: 0, x2: 1, y2: 0 },
  children: brand.map((stopColor, i) => ({
    tag: 'stop',
    attributes: { offset: i / 2, stopColor },
    children: [],
  })),
};

/**
 * Turns `strokeWidth` into `stroke-width`. `viewBox` is the exception because SVG itself spells it
 * in camel case.
 */
const attributeName = (name: string) =>
  name === 'viewBox' ? name : name.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`);

/**
 * Prints a tag and, one step further in, its children by calling itself.
 */
function write({ tag, attributes, children }: Element, indent: string): string {
  // Tag names are printed unchanged, since `clipPath` and `linearGradient` are SVG's own spelling.
  // The attribute `clipPath` on a group does change, to `clip-path`.
  const open = Object.entries(attributes).map(
    ([name, value]) => ` ${tag === 'clipPath' ? name : attributeName(name)}="${value}"`,
  );
  if (!children.length) return `${indent}<${tag}${open.join('')}/>`;
  return [
    `${indent}<${tag}${open.join('')}>`,
    ...children.map(c => write(c, `${indent}  `)),
    `${indent}</${tag}>`,
  ].join('\n');
}

/** The whole drawing as an SVG file's text. */
export function svg(width: number, height: number, drawing: Drawing): string {
  // Starts empty for each file, so the ids begin at `clip0`. The next line fills it.
  const clips: Element[] = [];
  const body = elements(drawing, clips);
  // Searches the finished body for the reference instead of keeping a flag during the walk. When
  // there is neither a gradient nor a clip, the `defs` tag is left out altogether.
  const defs = JSON.stringify(body).includes('url(#brand)') ? [gradient, ...clips] : clips;
  return `${write(
    {
      tag: 'svg',
      attributes: { xmlns: 'http://www.w3.org/2000/svg', width, height, viewBox: `0 0 ${width} ${height}` },
      children: [...(defs.length ? [{ tag: 'defs', attributes: {}, children: defs }] : []), ...body],
    },
    '',
  )}\n`;
}

import type { Drawing } from './shapes';
import { type Element, elements } from './svg';

const componentOf: Record<string, string> = {
  path: 'Path',
  rect: 'Rect',
  circle: 'Circle',
  ellipse: 'Ellipse',
  g: 'G',
  defs: 'Defs',
  clipPath: 'ClipPath',
};

function write({ tag, attributes, children }: Element, used: Set<string>): string {
  const component = componentOf[tag];
  if (!component) throw new Error(`No component draws ${tag}`);
  used.add(component);
  const given = Object.entries(attributes).map(([name, value]) =>
    typeof value === 'number' ? ` ${name}={${value}}` : ` ${name}="${value}"`,
  );
  if (!children.length) return `<${component}${given.join('')} />`;
  return `<${component}${given.join('')}>${children.map(child => write(child, used)).join('\n')}</${component}>`;
}

/** The source of a component that draws the picture, in its default size unless its user gives another one. */
export function component(name: string, width: number, height: number, drawing: Drawing): string {
  const clips: Element[] = [];
  const body = elements(drawing, clips);
  const all = clips.length ? [{ tag: 'defs', attributes: {}, children: clips }, ...body] : body;
  const used = new Set<string>();
  // Clips are named after the component: in a browser, names must be unique on the whole page.
  const parts = all
    .map(element => write(element, used))
    .join('\n')
    .replace(/clip(\d+)/g, `${name}$1`);
  return `// Drawn by scripts/art/illustrations.ts: change it there and run \`npm run art ${name}\`.
import Svg, { ${[...used].sort().join(', ')}, type SvgProps } from 'react-native-svg';

export function ${name}(props: SvgProps) {
  return (
    <Svg width={${width}} height={${height}} viewBox="0 0 ${width} ${height}" {...props}>
      ${parts}
    </Svg>
  );
}
`;
}

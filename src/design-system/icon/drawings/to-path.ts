import type { LucideIconData } from 'lucide-react-native';

type Attributes = Record<string, unknown>;

function roundedRect(x: number, y: number, width: number, height: number, rx: number, ry: number) {
  const corner = (dx: number, dy: number) => `a${rx} ${ry} 0 0 1 ${dx * rx} ${dy * ry}`;
  const [across, down] = [width - 2 * rx, height - 2 * ry];
  return `M${x + rx} ${y}h${across}${corner(1, 1)}v${down}${corner(-1, 1)}h${-across}${corner(-1, -1)}v${-down}${corner(1, -1)}z`;
}

function shapeToPath(tag: string, attributes: Attributes) {
  const { d, points, x1, y1, x2, y2 } = attributes;
  const number = (name: string) => Number(attributes[name] ?? 0);
  const rx = number('r') || number('rx') || number('ry');
  const ry = number('ry') || rx;

  switch (tag) {
    case 'circle':
    case 'ellipse':
      return roundedRect(number('cx') - rx, number('cy') - ry, 2 * rx, 2 * ry, rx, ry);
    case 'rect':
      return roundedRect(number('x'), number('y'), number('width'), number('height'), rx, ry);
    case 'line':
      return `M${x1} ${y1}L${x2} ${y2}`;
    case 'polyline':
      return `M${points}`;
    case 'polygon':
      return `M${points}z`;
    default:
      // A leading relative move would otherwise start where the previous shape ended.
      return String(d).replace(/^m/, 'M0 0m');
  }
}

/** Joins an icon's shapes into one path: on Android every shape would be a native view of its own. */
export function toPath({ node }: LucideIconData) {
  return node.map(([tag, attributes]) => shapeToPath(tag, attributes)).join('');
}

// Places views with Yoga, the layout engine that React Native uses too.
import type { Node as YogaNode } from 'yoga-layout';

import type { Box } from './types';

type Yoga = typeof import('yoga-layout');
type Style = Record<string, unknown>;
type Setter = (node: YogaNode, value: never) => unknown;

export interface LayoutItem {
  style: Style;
  text?: { width: number; lineHeight: number; lines: number; maxLines?: number };
  children: LayoutItem[];
  /** Relative to the parent's; filled by the layout. */
  box?: Box;
}

const EDGES = ['All', 'Left', 'Right', 'Top', 'Bottom', 'Start', 'End', 'Horizontal', 'Vertical'] as const;
const GUTTERS = { gap: 'All', rowGap: 'Row', columnGap: 'Column' } as const;
const NUMBERS = ['Flex', 'FlexGrow', 'FlexShrink'] as const;
const LENGTHS = ['Width', 'Height', 'MinWidth', 'MinHeight', 'MaxWidth', 'MaxHeight', 'FlexBasis'] as const;

const lowerFirst = (text: string) => text.charAt(0).toLowerCase() + text.slice(1);
const isNumber = (value: unknown) => typeof value === 'number';
const isLength = (value: unknown) => isNumber(value) || /^-?[\d.]+%$/.test(String(value));
const isLengthOrAuto = (value: unknown) => isLength(value) || value === 'auto';

/** For each style, how its value is handed to a node of Yoga's. */
function createSetters(yoga: Yoga): Map<string, Setter> {
  const setters = new Map<string, Setter>();
  const add = (style: string, accepts: (value: unknown) => boolean, set: Setter) =>
    setters.set(style, (node, value) => accepts(value) && set(node, value));

  for (const name of NUMBERS) add(lowerFirst(name), isNumber, (node, value) => node[`set${name}`](value));
  for (const name of LENGTHS) {
    const accepts = /^M/.test(name) ? isLength : isLengthOrAuto;
    add(lowerFirst(name), accepts, (node, value) => node[`set${name}`](value));
  }

  const choices = {
    AlignItems: yoga.Align,
    AlignSelf: yoga.Align,
    AlignContent: yoga.Align,
    JustifyContent: yoga.Justify,
    FlexDirection: yoga.FlexDirection,
    FlexWrap: yoga.Wrap,
    Display: yoga.Display,
    Overflow: yoga.Overflow,
  };
  for (const [name, members] of Object.entries(choices)) {
    const byName = new Map(Object.entries(members).map(([key, member]) => [key.toLowerCase(), member]));
    const find = (value: unknown) => byName.get(String(value).replace('-', ''));
    add(
      lowerFirst(name),
      (value) => find(value) !== undefined,
      (node, value) => node[`set${name as keyof typeof choices}`](find(value) as never),
    );
  }

  for (const name of EDGES) {
    const edge = yoga.Edge[name];
    const suffix = name === 'All' ? '' : name;
    add(`margin${suffix}`, isLengthOrAuto, (node, value) => node.setMargin(edge, value));
    add(`padding${suffix}`, isLength, (node, value) => node.setPadding(edge, value));
    add(`border${suffix}Width`, isNumber, (node, value) => node.setBorder(edge, value));
    add(lowerFirst(suffix || 'Inset'), isLength, (node, value) => node.setPosition(edge, value));
  }
  for (const [style, gutter] of Object.entries(GUTTERS))
    add(style, isLength, (node, value) => node.setGap(yoga.Gutter[gutter], value));

  setters.set('position', (node, value) =>
    node.setPositionType(value === 'absolute' ? yoga.PositionType.Absolute : yoga.PositionType.Relative),
  );
  setters.set('aspectRatio', (node, value) => {
    const [width = 0, height = 1] = String(value).split('/').map(Number);
    if (width / height > 0) node.setAspectRatio(width / height);
  });
  return setters;
}

/** Gives what lays out a tree: every item gets its `box`, relative to its parent. */
export async function createLayout() {
  const yoga = await import('yoga-layout');
  const { default: Yoga, MeasureMode } = yoga;
  const config = Yoga.Config.create();
  config.setErrata(yoga.Errata.All);
  const setters = createSetters(yoga);

  /** A text breaks wherever its line is full. */
  function measure({ width, lineHeight, lines, maxLines }: NonNullable<LayoutItem['text']>) {
    return (available: number, widthMode: number, height: number, heightMode: number) => {
      const isFree = widthMode === MeasureMode.Undefined || width <= available;
      const needed = isFree ? lines : lines + Math.ceil(width / Math.max(available, 1)) - 1;
      const tall = Math.min(needed, maxLines || Infinity) * lineHeight;
      return {
        width: isFree && widthMode !== MeasureMode.Exactly ? width : available,
        height:
          heightMode === MeasureMode.Exactly
            ? height
            : Math.min(tall, heightMode === MeasureMode.AtMost ? height : Infinity),
      };
    };
  }

  function build(item: LayoutItem): YogaNode {
    const node = Yoga.Node.create(config);
    for (const [name, value] of Object.entries(item.style))
      if (value != null) setters.get(name)?.(node, value as never);
    if (item.text) node.setMeasureFunc(measure(item.text));
    item.children.forEach((child, index) => node.insertChild(build(child), index));
    return node;
  }

  function readBoxes(item: LayoutItem, node: YogaNode) {
    const { left, top, width, height } = node.getComputedLayout();
    item.box = { x: left, y: top, width: width || 0, height: height || 0 };
    item.children.forEach((child, index) => readBoxes(child, node.getChild(index)));
  }

  return (tree: LayoutItem, width: number, height: number) => {
    const root = build(tree);
    root.calculateLayout(width, height, yoga.Direction.LTR);
    readBoxes(tree, root);
    root.freeRecursive();
  };
}

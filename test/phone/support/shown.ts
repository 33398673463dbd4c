import type { Node, View } from '../device/types';

export const isScreen = ({ view }: Node) => view.name === 'RNSScreen';
const isTransparent = ({ props }: Node) => /transparent/i.test(String(props.stackPresentation));

/** A stack shows its last screen, and those below it that shine through. The tabs show the active one. */
export function uncovered({ view, children }: Node): Node[] {
  if (view.name !== 'RNSScreenStack')
    return children.filter((child) => !isScreen(child) || child.props.activityState !== 0);
  const lowest = children.findLastIndex((child) => isScreen(child) && !isTransparent(child));
  return children.slice(Math.max(0, lowest));
}

/** What can be seen, later nodes above earlier ones. Screens that others cover stay in the tree. */
export function shownNodes(from: Node[]): Node[] {
  return from.flatMap((node) => [node, ...shownNodes(uncovered(node))]);
}

const DRAWS = /^RCTText$|TextInput|Image|MapView|WebView/;

/** Whether there is anything to be seen but the header, which stands above the emptiest screen. */
export const hasContent = (node: Node): boolean =>
  node.props.testID !== 'header' && (DRAWS.test(node.view.name) || uncovered(node).some(hasContent));

export const isNamed =
  (name: string, textOf: (node: Node) => string) =>
  (node: Node): boolean =>
    [node.props.testID, node.props.accessibilityLabel].includes(name) ||
    (node.view.name === 'RCTText' && textOf(node) === name);

export function closest(view: View, name: RegExp): View | undefined {
  for (let each = view.parent; each; each = each.parent) if (name.test(each.name)) return each;
  return undefined;
}

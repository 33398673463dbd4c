import type { ViewStyle } from 'react-native';

import type { AppTheme, SpaceToken } from '@/design-system/tokens';

const SPACING_INPUTS = [
  'gap',
  'padding',
  'paddingHorizontal',
  'paddingVertical',
  'margin',
  'marginHorizontal',
  'marginVertical',
  'marginTop',
  'marginBottom',
] as const;

export type LayoutInputs = Partial<Record<(typeof SPACING_INPUTS)[number], SpaceToken>> & {
  align?: ViewStyle['alignItems'];
  justify?: ViewStyle['justifyContent'];
  wrap?: boolean;
  flex?: number;
};

export function resolveLayoutStyle({ space }: Pick<AppTheme, 'space'>, inputs: LayoutInputs): ViewStyle {
  const style: ViewStyle = {};

  for (const name of SPACING_INPUTS) {
    const token = inputs[name];
    if (token) style[name] = space[token];
  }
  if (inputs.align) style.alignItems = inputs.align;
  if (inputs.justify) style.justifyContent = inputs.justify;
  if (inputs.wrap) style.flexWrap = 'wrap';
  if (inputs.flex !== undefined) style.flex = inputs.flex;

  return style;
}

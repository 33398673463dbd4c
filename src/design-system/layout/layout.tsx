import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';

import { theme } from '@/design-system/tokens';

import { resolveLayoutStyle, type LayoutInputs } from './resolve-layout-style';

type LayoutProps = ViewProps & LayoutInputs & { ref?: Ref<View> };

// Spacing is the same in both themes, so a row needs no hook and no subscription.
function renderBox(flexDirection: 'row' | 'column', props: LayoutProps) {
  const {
    gap,
    padding,
    paddingHorizontal,
    paddingVertical,
    margin,
    marginHorizontal,
    marginVertical,
    marginTop,
    marginBottom,
    align,
    justify,
    wrap,
    flex,
    style,
    ...viewProps
  } = props;

  return <View {...viewProps} style={[{ flexDirection, ...resolveLayoutStyle(theme, props) }, style]} />;
}

export function Row(props: LayoutProps) {
  return renderBox('row', props);
}

export function Column(props: LayoutProps) {
  return renderBox('column', props);
}

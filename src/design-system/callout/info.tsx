import type { ReactNode } from 'react';

import type { IconName } from '@/design-system/icon';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';

import { Callout } from './callout';

type Props = {
  iconName?: IconName;
  title?: string;
  content?: string;
  backgroundColor?: string;
  iconColor?: string;
  children?: ReactNode;
};

export function Info({
  iconName = 'lightBulb',
  title,
  content,
  backgroundColor,
  iconColor,
  children,
}: Props) {
  const { colors, isDark } = useTheme();

  return (
    <Callout
      variant="info"
      align="flex-start"
      icon={iconName}
      heading={title}
      backgroundColor={backgroundColor ?? colors.palette.purpleT3}
      iconColor={iconColor ?? (isDark ? colors.graphicIconsDefault : colors.palette.blueDark)}
    >
      {content ? <Text>{content}</Text> : null}
      {children}
    </Callout>
  );
}

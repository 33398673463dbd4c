import type { ReactNode } from 'react';

import { Column, Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';

const MAY_SHRINK = { flexShrink: 1 };

type Props = { title: string; subtitle?: string; children?: ReactNode };

/** The title of a section of a My Home tab, with a control beside it if there is one. */
export function Heading({ title, subtitle, children }: Props) {
  return (
    <Column paddingHorizontal="S400">
      <Row align="center" justify="space-between" gap="S400">
        <Text role="heading" fontGroup="plate" fontFamily="bodySemiBold" style={MAY_SHRINK}>
          {title}
        </Text>
        {children}
      </Row>
      {subtitle ? <Text>{subtitle}</Text> : null}
    </Column>
  );
}

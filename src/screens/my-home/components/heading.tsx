import type { ReactNode } from 'react';

import { Column, Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';

/** The title of a section of a My Home tab, with a control beside it if there is one. */
export function Heading({
  title,
  subtitle,
  children,
}: {
  title: string;
  subtitle?: string;
  children?: ReactNode;
}) {
  return (
    <Column paddingHorizontal="S400">
      <Row align="center" justify="space-between" gap="S400">
        <Text role="heading" fontGroup="plate" fontFamily="bodySemiBold">
          {title}
        </Text>
        {children}
      </Row>
      {subtitle ? <Text>{subtitle}</Text> : null}
    </Column>
  );
}

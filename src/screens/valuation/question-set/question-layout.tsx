import type { ReactNode } from 'react';

import { Column } from '@/design-system/layout';
import { Text } from '@/design-system/text';

import { StepPage } from '../components/step-page';

type Props = {
  heading: string;
  description?: string;
  /** The buttons. A question whose answer moves on by itself has none. */
  footer?: ReactNode;
  children?: ReactNode;
};

export function QuestionLayout({ heading, description, children, ...page }: Props) {
  return (
    <StepPage {...page}>
      <Column gap="S200">
        <Text isReadNext role="heading" fontGroup="plate" fontFamily="bodySemiBold">
          {heading}
        </Text>
        {description && <Text>{description}</Text>}
      </Column>
      {children}
    </StepPage>
  );
}

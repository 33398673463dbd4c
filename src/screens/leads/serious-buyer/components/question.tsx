import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native-unistyles';

import { Column } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import type { NuskSBFormState } from '@/state/serious-buyer';

export type StepProps = {
  formState: NuskSBFormState;
  /** Stores the answers and moves on. */
  onNext: (answers: Partial<NuskSBFormState>) => void;
};

type Props = { question: string; description?: string; children: ReactNode };

export function Question({ question, description, children }: Props) {
  return (
    <Column gap="S300">
      <Column gap="S200">
        <Text isReadNext role="heading" fontGroup="mug" fontFamily="bodySemiBold" style={styles.question}>
          {question}
        </Text>
        {description ? (
          <Text fontGroup="fork" style={styles.description}>
            {description}
          </Text>
        ) : null}
      </Column>
      {children}
    </Column>
  );
}

const styles = StyleSheet.create(({ colors }) => ({
  question: { color: colors.textTitle },
  description: { color: colors.textBody2 },
}));

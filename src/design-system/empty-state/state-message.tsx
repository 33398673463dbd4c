import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { Container } from '@/design-system/screen';
import { space } from '@/design-system/tokens';

import { EmptyState, type EmptyStateProps } from './empty-state';

const CONTENT = { flexGrow: 1, paddingVertical: space.S400 };
const PAGE_MARGIN = { paddingHorizontal: space.S400 };
const ABOVE_FOOTER = { flexBasis: 'auto', height: 'auto', marginBottom: space.S500 } as const;

/** Centred in the room that a list would take. It scrolls where that room is too low for it. */
export function StateMessage({ footer, ...props }: EmptyStateProps & { footer?: ReactNode }) {
  return (
    <ScrollView contentContainerStyle={CONTENT}>
      <EmptyState {...props} style={[PAGE_MARGIN, footer ? ABOVE_FOOTER : undefined]} />
      {footer ? (
        <Container stretch={false} style={PAGE_MARGIN}>
          {footer}
        </Container>
      ) : null}
    </ScrollView>
  );
}

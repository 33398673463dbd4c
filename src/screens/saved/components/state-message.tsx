import { ScrollView } from 'react-native';

import { EmptyState, type EmptyStateProps } from '@/design-system/empty-state';
import { space } from '@/design-system/tokens';

const CONTENT = { flexGrow: 1, padding: space.S400 };

/** Centred in the room that a list would take. It scrolls where that room is too low for it. */
export function StateMessage(props: EmptyStateProps) {
  return (
    <ScrollView contentContainerStyle={CONTENT}>
      <EmptyState {...props} />
    </ScrollView>
  );
}

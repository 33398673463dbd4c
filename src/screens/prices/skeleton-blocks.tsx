import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native-unistyles';

import { Column } from '@/design-system/layout';
import { Skeleton } from '@/design-system/skeleton';

type Props = { heights: readonly number[]; label: string; testID?: string; children?: ReactNode };

/** Full-width placeholders, one below the other. `children` stand above them. */
export function SkeletonBlocks({ heights, label, testID, children }: Props) {
  return (
    <Column testID={testID} role="progressbar" aria-label={label} gap="S400" padding="S400">
      {children}
      {heights.map((height, index) => (
        <Skeleton key={index} width="100%" height={height} style={styles.block} />
      ))}
    </Column>
  );
}

const styles = StyleSheet.create(({ radii }) => ({
  block: { borderRadius: radii[400] },
}));

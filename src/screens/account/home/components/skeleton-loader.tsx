/*
 * Draws grey placeholders in the layout of the account screen: a header block, sections of rows,
 * then a few single blocks. It takes the header's own block style, so a change to that style
 * reaches the placeholder too. The sections come from a list of row counts.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Column, Row } from '@/design-system/layout';
import { Skeleton } from '@/design-system/skeleton';

import { headerStyles } from './account-screen-header';

/**
 * One entry per section, in order from top to bottom: 2, 4 and 2 give three sections with eight
 * rows in all.
 */
const ROWS_PER_SECTION = [2, 4, 2];

export function SkeletonLoader({ testID }: { testID?: string }) {
  return (
    <Column testID={testID} gap="M100" paddingHorizontal="S400" paddingVertical="S500">
      <View style={headerStyles.block}>
        <Column gap="S400">
          <Skeleton width="30%" height={36} />
          <Skeleton width="100%" height={16} />
        </Column>
      </View>
      {ROWS_PER_SECTION.map((rows, index) => (
        <SectionSkeleton key={index} rows={rows} />
      ))}
      <Skeleton width="100%" height={48} />
      <Skeleton width="100%" height={120} style={styles.rounded} />
      <Column align="center" gap="S200">
        <Skeleton width={28} height={28} />
        <Skeleton width={180} height={16} />
      </Column>
    </Column>
  );
}

/**
 * A title bar with `rows` lines under it, each a wide label and a small square at the far end.
 * Index keys are enough, as the rows never change order.
 */
function SectionSkeleton({ rows }: { rows: number }) {
  return (
    <View>
      <Skeleton width={140} height={20} />
      {Array.from({ length: rows }, (_, index) => (
        <Row key={index} align="center" justify="space-between" style={styles.row}>
          <Skeleton width="70%" height={18} />
          <Skeleton width={16} height={16} />
        </Row>
      ))}
    </View>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, sizes }) => ({
  row: {
    height: sizes.L300,
    borderBottomWidth: borderWidths[100],
    borderBottomColor: colors.palette.neutral2,
  },
  rounded: { borderRadius: radii[500] },
}));

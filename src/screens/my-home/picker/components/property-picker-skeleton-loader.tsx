import { Column, Row } from '@/design-system/layout';
import { Skeleton } from '@/design-system/skeleton';

const ROWS = 7;

export function PropertyPickerSkeletonLoader() {
  return (
    <Column testID="property-picker-skeleton" gap="S500" paddingVertical="S500" paddingHorizontal="S400">
      {Array.from({ length: ROWS }, (_, index) => (
        <Row key={index} gap="S400">
          <Skeleton width={30} height={30} />
          <Column flex={1} gap="S200">
            <Skeleton width="auto" height={30} />
            <Skeleton width={140} height={30} />
          </Column>
        </Row>
      ))}
    </Column>
  );
}

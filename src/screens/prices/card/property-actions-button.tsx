import { Button, type ButtonProps } from '@/design-system/button';
import { useSheetManager } from '@/design-system/sheet';
import type { PropertyCardModel } from '@/features/property/model';
import { PROPERTY_ACTIONS_SHEET_ID } from '@/features/property/sheets';
import type { Taxonomy } from '@/services/analytics';

import { getTrackingState } from './tracking-state';

type Props = Pick<ButtonProps, 'size' | 'iconSize' | 'variant'> & {
  property: PropertyCardModel;
  analytics: Taxonomy;
  textEnabled?: boolean;
};

export function PropertyActionsButton({ property, analytics, textEnabled = false, ...props }: Props) {
  const { showSheet } = useSheetManager();
  const { hasPermissions, relationship } = getTrackingState(property);
  const payload = { property, hasPermissions, relationship, analytics, isMyHome: false };

  return (
    <Button
      testID="property-actions-button"
      variant="unfilled"
      size="small"
      {...props}
      {...(textEnabled
        ? { startIcon: 'menuMoreHorizontal', children: 'More' }
        : { icon: 'menuMoreHorizontal' })}
      accessibilityLabel="More info"
      accessibilityHint="Displays the various actionable options for the property"
      onPress={() => showSheet(PROPERTY_ACTIONS_SHEET_ID, { payload })}
    />
  );
}

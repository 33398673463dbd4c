import { ActionList, ActionRow } from '@/design-system/action-row';
import { getTrackedRelationshipCopy } from '@/features/property/tracking';

import type { PropertyActionsPayload } from './sheet-payloads';
import { usePropertyActions } from './use-property-actions';

export function PropertyActionsActionSheetContentContainer(payload: PropertyActionsPayload) {
  const { hasPermissions, relationship, isMyHome = false } = payload;
  const { run, currentAction } = usePropertyActions(payload);

  return (
    <ActionList testID="property-actions-action-sheet-content">
      <ActionRow
        testID="property-actions-action-sheet-edit-property-alerts-button"
        icon={hasPermissions ? 'notificationOn' : 'notificationOff'}
        label="Edit property alerts"
        onPress={() => run('toggleAlerts')}
      />
      {isMyHome ? (
        <>
          <ActionRow
            testID="property-actions-action-sheet-edit-property-attributes-button"
            icon="edit"
            label="Edit property features"
            onPress={() => run('editAttributes')}
          />
          <ActionRow
            testID="property-actions-action-sheet-remove-relationship-button"
            icon="clear"
            label="Remove property from My Home"
            isDestructive
            loading={currentAction === 'removeRelationship'}
            onPress={() => run('removeRelationship')}
          />
        </>
      ) : (
        <>
          <ActionRow
            testID="property-actions-action-sheet-update-relationship-button"
            icon="edit"
            label={getTrackedRelationshipCopy(relationship)}
            onPress={() => run('setRelationship')}
          />
          <ActionRow
            testID="property-actions-action-sheet-untrack-property-button"
            icon="clear"
            label="Stop tracking property"
            isDestructive
            loading={currentAction === 'unTrack'}
            onPress={() => run('unTrack')}
          />
        </>
      )}
    </ActionList>
  );
}

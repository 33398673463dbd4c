import type { StyleProp, ViewStyle } from 'react-native';

import { Button } from '@/design-system/button';
import { Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { sizes } from '@/design-system/tokens';
import { Tooltip, useTooltipContext } from '@/design-system/tooltip';
import type { PropertyCardModel } from '@/features/property/model';
import { trackEvent, type Taxonomy } from '@/services/analytics';
import { mapPermissionsToConsent } from '@/services/current-user';

import { AlertButton } from './alert-button';
import { PropertyActionsButton } from './property-actions-button';
import { getTrackingState, isTrackingKnown, openConsentScreen, OPT_IN_TOOLTIP_ID } from './tracking-state';

type Props = {
  property: PropertyCardModel;
  analytics: Taxonomy;
  includeTooltip?: boolean;
  /** "Track" is an icon alone. */
  compact?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function PropertyCardActions({ style, ...props }: Props) {
  if (!isTrackingKnown(props.property)) return null;
  const { isTracked } = getTrackingState(props.property);

  return (
    <Row
      testID="property-card-actions"
      align="flex-end"
      justify={isTracked ? 'space-between' : 'flex-end'}
      gap="S100"
      style={style}
    >
      {isTracked ? <TrackedActions {...props} /> : <TrackButton {...props} />}
    </Row>
  );
}

function TrackButton({ property, analytics, compact }: Props) {
  function track() {
    trackEvent({
      eventName: 'Click Track Property',
      uprn: property.uprn,
      taxonomy: { ...analytics, position: 'body', propertyRelationship: null },
    });
    openConsentScreen(property, analytics);
  }

  return (
    <Button
      testID="property-actions-track-button"
      size="small"
      {...(compact
        ? { variant: 'neutral', icon: 'heart', iconSize: sizes.iconSizeMedium }
        : { variant: 'outlined', startIcon: 'heart', children: 'Track' })}
      accessibilityLabel="Track"
      accessibilityHint="Presents the property consent preferences screen as a modal"
      onPress={track}
    />
  );
}

function TrackedActions({ property, analytics, includeTooltip }: Props) {
  const { dismissTooltip } = useTooltipContext();
  const consent = mapPermissionsToConsent(property.trackedProperty?.permissions?.ids);

  function openAlerts() {
    dismissTooltip(OPT_IN_TOOLTIP_ID);
    trackEvent({ eventName: 'Click Update Tracked Property', uprn: property.uprn, taxonomy: analytics });
    openConsentScreen(property, analytics);
  }

  const alertButton = (
    <AlertButton
      testID="property-actions-alert-button"
      alertsEnabled={getTrackingState(property).hasPermissions}
      onPress={openAlerts}
    />
  );

  return (
    <>
      <PropertyActionsButton property={property} analytics={analytics} />
      {includeTooltip && !consent.pushNotification ? (
        <Tooltip
          id={OPT_IN_TOOLTIP_ID}
          testID="property-opt-in-tracking-tooltip"
          onPress={openAlerts}
          content={
            <Text
              testID="property-opt-in-tracking-tooltip-content"
              fontGroup="knife"
              fontFamily="bodySemiBold"
            >
              {consent.emailNotification
                ? 'NEW! Get notifications about this property and the local area.'
                : 'Get updates about this property and the local area.'}
            </Text>
          }
        >
          {alertButton}
        </Tooltip>
      ) : (
        alertButton
      )}
    </>
  );
}

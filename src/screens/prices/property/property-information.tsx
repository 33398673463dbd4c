import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Column, Row } from '@/design-system/layout';
import { Pill } from '@/design-system/pill';
import { PropertyAttributes } from '@/features/listing/card';
import { getShownAttributes } from '@/features/property/model';
import type { PropertyFragment } from '@/graphql';

import { AlertButton } from '../card/alert-button';
import { PropertyRelationshipTag } from '../card/property-relationship-tag';
import { getTrackingState } from '../card/tracking-state';
import { AddressHeading } from '../details/address-heading';
import { PROPERTY_DETAILS_TEST_IDS as TEST_IDS } from '../details/test-ids';
import { useConsentPress } from '../details/use-property-details';

export function PropertyInformation({ property }: { property: PropertyFragment }) {
  const { isTracked, hasPermissions, relationship } = getTrackingState(property);
  const { rooms, propertyType, tenure } = getShownAttributes(property);
  const openConsent = useConsentPress(property);

  const renderPill = (label: string | null | undefined, testID: string) =>
    label ? <Pill testID={testID} label={label.toUpperCase()} style={styles.pill} /> : null;

  return (
    <Column testID={TEST_IDS.propertyInformation} gap="S300" padding="S400">
      <PropertyRelationshipTag testID="property-info-relationship" relationship={relationship} />
      <AddressHeading property={property} fontGroup="plate" />
      {rooms && <PropertyAttributes testID={TEST_IDS.attributes} attributes={rooms} />}
      <Row align="center" gap="S200">
        <Row flex={1} wrap gap="S200">
          {renderPill(propertyType, 'property-info-property-type-pill')}
          {renderPill(tenure, 'property-info-tenure-pill')}
        </Row>
        {isTracked && (
          <AlertButton
            testID={TEST_IDS.alertButton}
            variant="secondary"
            alertsEnabled={hasPermissions}
            onPress={openConsent}
          />
        )}
      </Row>
      {!isTracked && (
        <Button testID={TEST_IDS.trackButton} startIcon="save" onPress={openConsent} style={styles.track}>
          Track
        </Button>
      )}
    </Column>
  );
}

const styles = StyleSheet.create(({ colors, space }) => ({
  pill: { paddingVertical: space.S100, backgroundColor: colors.graphicBackgroundAccent },
  track: { marginTop: space.S300 },
}));

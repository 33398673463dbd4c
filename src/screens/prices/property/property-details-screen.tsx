import { StyleSheet } from 'react-native-unistyles';

import { useHeader } from '@/design-system/header';
import { LoadFailed } from '@/design-system/load-failed';
import { Container, Screen } from '@/design-system/screen';
import { DynamicMap, hasCoordinates } from '@/features/common/map';
import { PropertyNearestStation } from '@/features/listing/nearest-station';
import type { PropertyFragment } from '@/graphql';
import type { SCREEN, ScreenProps } from '@/navigation';
import { trackEvent, useAnalytics } from '@/services/analytics';

import { PropertyActionsButton } from '../card/property-actions-button';
import { PropertyEstimateTabs, type EstimateTabsProps } from '../details/property-estimate-tabs';
import {
  AgentValuationButton,
  PartnerAd,
  PropertyDetailsSkeletonLoader,
  RemortgageCalculator,
  Timeline,
} from '../details/sections';
import { PROPERTY_DETAILS_TEST_IDS as TEST_IDS } from '../details/test-ids';
import { usePropertyDetails } from '../details/use-property-details';
import { DETAILS_HEADER_TAXONOMY, DETAILS_TAXONOMY } from '../taxonomies';
import { PropertyInformation } from './property-information';

export function PropertyDetailsScreen({ route }: ScreenProps<typeof SCREEN.HOUSE_PRICES_PROPERTY_DETAILS>) {
  const { uprn } = route.params;
  const { property, loading, reload, estimateTabs } = usePropertyDetails(uprn);

  useAnalytics(property && { eventName: 'Viewed Page', uprn, taxonomy: DETAILS_TAXONOMY });
  useHeader(
    {
      RightActionComponent: property?.trackedProperty?.isTracked ? (
        <PropertyActionsButton property={property} analytics={DETAILS_HEADER_TAXONOMY} size="regular" />
      ) : undefined,
    },
    [property],
  );

  function renderContent() {
    if (property) return <PropertyDetailsView property={property} estimateTabs={estimateTabs} />;
    return loading ? <PropertyDetailsSkeletonLoader /> : <LoadFailed onRetry={reload} />;
  }

  return (
    <Screen preset="scroll" testID={TEST_IDS.propertyDetailsScreen}>
      {renderContent()}
    </Screen>
  );
}

type ViewProps = { property: PropertyFragment; estimateTabs: EstimateTabsProps };

function PropertyDetailsView({ property, estimateTabs }: ViewProps) {
  const { uprn, address } = property;

  return (
    <>
      <Container stretch={false}>
        <PropertyInformation property={property} />
        <PropertyEstimateTabs property={property} {...estimateTabs} />
        <AgentValuationButton property={property} />
      </Container>
      {hasCoordinates(address) && (
        <DynamicMap
          testID={TEST_IDS.propertyMap}
          coordinates={address}
          title={address.fullAddress ?? undefined}
          uprn={uprn}
          scrollEnabled={false}
          zoomEnabled={false}
          onPress={() => trackEvent({ eventName: 'Click Map', uprn, taxonomy: DETAILS_TAXONOMY })}
        />
      )}
      <Container stretch={false} style={styles.foot}>
        <PropertyNearestStation
          testID={TEST_IDS.nearestStation}
          pointsOfInterest={property.pointsOfInterest}
        />
        <Timeline property={property} rules="above" />
        <RemortgageCalculator property={property} />
        <PartnerAd />
      </Container>
    </>
  );
}

const styles = StyleSheet.create(({ space }) => ({
  foot: { paddingBottom: space.S400 },
}));

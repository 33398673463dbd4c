import { Icon } from '@/design-system/icon';
import { Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';

import { HelpButton } from './help-button';

type Props = { derivedEpc: { efficiencyRating: string | null }; testID?: string };

export function ListingEpcInfo({ derivedEpc, testID }: Props) {
  const rating = derivedEpc.efficiencyRating ?? '';

  // The button stands beside the spoken group: inside it a screen reader could not reach it.
  return (
    <Row testID={testID} align="center">
      <Row accessible aria-label={`EPC rating ${rating}`} align="center" gap="S100">
        <Icon name="epc" />
        <Text testID="property-epc-rating">{`EPC rating: ${rating}`}</Text>
      </Row>
      <HelpButton
        testID="epc-info-button"
        subject="EPC rating"
        page={{ title: 'EPC rating', type: 'listing-epc-info' }}
      />
    </Row>
  );
}

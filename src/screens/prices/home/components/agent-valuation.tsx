import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { QUARVO_VALUATION_URL } from '@/config';
import { Button } from '@/design-system/button';
import { Column } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { navigate, SCREEN } from '@/navigation';
import { trackEvent } from '@/services/analytics';

import { LANDING_TAXONOMY } from '../../taxonomies';

function onBookValuation() {
  trackEvent({ eventName: 'Agent Valuation Clickout', taxonomy: LANDING_TAXONOMY });
  navigate(SCREEN.WEB_VIEW, {
    title: 'Book an agent valuation',
    url: QUARVO_VALUATION_URL,
    screenName: SCREEN.HOUSE_PRICES_HOME,
  });
}

export function AgentValuation() {
  return (
    <View style={styles.card}>
      <Column gap="S100">
        <Text fontGroup="whisk" fontFamily="bodySemiBold">
          Book an in-person valuation
        </Text>
        <Text>Select local agents to value your home in person.</Text>
      </Column>
      <Button
        startIcon="dateRange"
        accessibilityLabel="Book a valuation"
        accessibilityHint="Navigates to book an agent valuation screen"
        onPress={onBookValuation}
      >
        Book a valuation
      </Button>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radii, space }) => ({
  card: {
    gap: space.S400,
    padding: space.S400,
    borderRadius: radii[400],
    backgroundColor: colors.graphicBackgroundDefault,
  },
}));

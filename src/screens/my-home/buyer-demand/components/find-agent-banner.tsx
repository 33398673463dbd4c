import { Button } from '@/design-system/button';
import { Column } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import { getAgentValuationUrl } from '@/features/property/vocabulary';
import { SCREEN, useAppNavigation } from '@/navigation';
import { trackEvent } from '@/services/analytics';

import { SectionCard } from '../../components/section-card';
import { REPORT_TAXONOMY, TRACK_REQUEST_VALUATION_EVENT } from '../events';

export function FindAgentBanner({ uprn }: { uprn: string }) {
  const navigation = useAppNavigation();
  const { colors, isDark } = useTheme();
  // The usual purple is too pale on the tint.
  const color = isDark ? colors.brandPrimary : colors.brandTertiary;

  function requestValuation() {
    trackEvent(TRACK_REQUEST_VALUATION_EVENT);
    trackEvent({ eventName: 'Agent Valuation Clickout', uprn, taxonomy: REPORT_TAXONOMY });
    navigation.navigate(SCREEN.WEB_VIEW, {
      title: 'Compare matched agents',
      url: getAgentValuationUrl(uprn),
      screenName: SCREEN.BUYER_DEMAND,
      withCredentials: true,
    });
  }

  return (
    <SectionCard variant="tinted">
      <Column gap="S200">
        <Text role="heading" fontGroup="whisk" fontFamily="bodySemiBold" align="center" style={{ color }}>
          Ready to make a move?
        </Text>
        <Text fontGroup="fork" align="center">
          {
            "If the numbers are looking good, talk to Quarvo's network of trusted agents to get the ball rolling on selling your property."
          }
        </Text>
        <Column marginTop="S300">
          <Button onPress={requestValuation}>Request a valuation</Button>
        </Column>
      </Column>
    </SectionCard>
  );
}

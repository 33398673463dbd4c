/*
 * Shows the hand-over card and gives its main button an action: report the click for the home in
 * the route, then open the broker's discovery page with campaign parameters.
 */
import { NUSK_ORIGIN } from '@/config';
import { openLink } from '@/design-system/link';
import { NUSK_TAXONOMY } from '@/features/property/vocabulary';
import type { SCREEN, ScreenProps } from '@/navigation';
import { trackEvent } from '@/services/analytics';

import { CardPage } from '../components/card-page';
import { NuskHandoverPanel } from './nusk-handover-panel';

/**
 * Is used both in the link and as the event's category, so a change here alters the two together
 * and keeps them comparable.
 */
const CAMPAIGN = 'my_home_estimate_tab-app';
const DISCOVERY_URL = `${NUSK_ORIGIN}/discovery?utm_source=partner&utm_medium=quarvo&utm_campaign=${CAMPAIGN}`;

export function NuskHandoverScreen({ route }: ScreenProps<typeof SCREEN.NUSK_HANDOVER_SCREEN>) {
  function onNuskOutboundPress() {
    trackEvent({
      eventName: 'Nusk Outbound Click',
      eventCategory: CAMPAIGN,
      eventAction: 'click',
      eventLabel: 'get_mortgage',
      uprn: route.params.uprn,
      taxonomy: NUSK_TAXONOMY,
    });
    openLink(DISCOVERY_URL);
  }

  return (
    <CardPage background="screenCanvas">
      <NuskHandoverPanel onNuskOutboundPress={onNuskOutboundPress} />
    </CardPage>
  );
}

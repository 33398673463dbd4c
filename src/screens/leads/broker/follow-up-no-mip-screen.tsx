import { View } from 'react-native';

import { Button } from '@/design-system/button';
import { Column } from '@/design-system/layout';
import { openLink } from '@/design-system/link';
import { Text } from '@/design-system/text';
import type { SCREEN, ScreenProps } from '@/navigation';
import { trackEvent } from '@/services/analytics';

import { Block } from '../frame';
import { BrokerPage } from './components/broker-page';
import { PoweredBy } from './components/powered-by';
import { Step } from './components/step';
import { buildOutboundLink, NO_MIP_PROVIDER_CONFIG } from './provider-config';

export function FollowUpNoMipScreen({ route: { params } }: ScreenProps<typeof SCREEN.FOLLOW_UP_NO_MIP>) {
  const { provider = 'nusk', uprn } = params;
  const { title, offer, outcome, buttonText, href } = NO_MIP_PROVIDER_CONFIG[provider];

  function openBroker() {
    openLink(buildOutboundLink(href, params));
    if (provider !== 'nusk') return;
    trackEvent({
      eventName: 'Nusk Outbound Click',
      eventCategory: 'serious_buyer_results_no_mip_nusk_timeline',
      eventAction: 'click',
      eventLabel: 'get_mortgage',
      uprn,
    });
  }

  return (
    <BrokerPage testID="follow-up-no-mip-screen" params={params}>
      <Block>
        <Text role="heading" fontGroup="mug" fontFamily="bodySemiBold">
          {title}
        </Text>
      </Block>
      <Block>
        <View>
          <Step icon="alertValidated" connector="solid" text="Serious buyer" />
          <Step {...offer} icon="alertInformation" connector="dashed" onHeadingPress={openBroker}>
            <Column gap="S300" marginTop="S300">
              <Button endIcon="externalLink" onPress={openBroker}>
                {buttonText}
              </Button>
              <PoweredBy provider={provider} />
            </Column>
          </Step>
          <Step {...outcome} icon="propertyForSale" />
        </View>
      </Block>
    </BrokerPage>
  );
}

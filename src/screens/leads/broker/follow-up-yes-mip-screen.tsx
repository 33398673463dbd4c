import { TRUST_PILOT_LOGO, TRUST_PILOT_STARS } from '@/config';
import { Button } from '@/design-system/button';
import { Image } from '@/design-system/image';
import { Column, Row } from '@/design-system/layout';
import { openLink } from '@/design-system/link';
import { Text } from '@/design-system/text';
import type { SCREEN, ScreenProps } from '@/navigation';

import { Block } from '../frame';
import { BenefitsCard } from './components/benefits-card';
import { BrokerPage } from './components/broker-page';
import { PoweredBy } from './components/powered-by';
import { buildOutboundLink, YES_MIP_PROVIDER_CONFIG } from './provider-config';

const REVIEW_PICTURES = [
  { uri: TRUST_PILOT_LOGO, size: { width: 90, height: 24 } },
  { uri: TRUST_PILOT_STARS, size: { width: 120, height: 24 } },
].filter(({ uri }) => uri);

export function FollowUpYesMipScreen({ route: { params } }: ScreenProps<typeof SCREEN.FOLLOW_UP_YES_MIP>) {
  const { provider = 'nusk' } = params;
  const { title, subtitle, benefits, buttonText, url } = YES_MIP_PROVIDER_CONFIG[provider];
  const openBroker = () => openLink(buildOutboundLink(url, params));

  return (
    <BrokerPage testID="follow-up-yes-mip-screen" params={params}>
      <Block>
        <Text role="heading" fontGroup="mug" fontFamily="bodySemiBold">
          {title}
        </Text>
        <Text fontFamily="bodySemiBold">{subtitle}</Text>
      </Block>
      <Block>
        <Column gap="S400">
          <BenefitsCard benefits={benefits} />
          <Button endIcon="externalLink" onPress={openBroker}>
            {buttonText}
          </Button>
          {provider === 'nusk' ? <ReviewBadge /> : <PoweredBy provider={provider} />}
        </Column>
      </Block>
    </BrokerPage>
  );
}

function ReviewBadge() {
  return (
    <Column align="center" gap="S200">
      {REVIEW_PICTURES.length > 0 && (
        <Row gap="S200">
          {REVIEW_PICTURES.map(({ uri, size }) => (
            <Image key={uri} source={{ uri }} contentFit="contain" style={size} />
          ))}
        </Row>
      )}
      <Text fontGroup="fork" align="center">
        Rated{' '}
        <Text fontGroup="fork" fontFamily="bodySemiBold">
          Excellent
        </Text>{' '}
        by over 8000 reviewers
      </Text>
    </Column>
  );
}

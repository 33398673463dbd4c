import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { NUSK_DISCLOSURE } from '@/config';
import { Button } from '@/design-system/button';
import { Column } from '@/design-system/layout';
import { openLink } from '@/design-system/link';
import { Text } from '@/design-system/text';
import { HOME_EQUITY_TAXONOMY } from '@/features/property/vocabulary';
import { trackEvent, useShownEvent } from '@/services/analytics';
import { getValue, RemoteConfigurableFeature, type RemoteValues } from '@/services/remote-config';

import { InPartnershipWithNusk } from './in-partnership-with-nusk';
import { BANNER_CONTENT_MAX_WIDTH, NuskBannerGraph } from './nusk-banner-graph';

const CAMPAIGN = 'my_home_equity_results_banner-app';
const EVERY_EVENT = { eventCategory: CAMPAIGN, taxonomy: HOME_EQUITY_TAXONOMY };

const { siteName, companyNumber, registerNumber, office, phone } = NUSK_DISCLOSURE;
const DISCLAIMER = `${siteName} is not a mortgage intermediary and makes introductions to Nusk Mortgages to provide mortgage solutions. ${siteName} and Nusk Mortgages are part of the same group of companies. Quarvo may receive an introduction fee from Nusk Mortgages on completion of successful mortgage applications. This fee is based on a percentage of your loan amount. Nusk is a trading style of Orrin Trading Limited which is registered in England and Wales (${companyNumber}) and is authorised and regulated by the Financial Conduct Authority and is on the Financial Services Register (${registerNumber}). Nusk’s registered office is ${office}. To contact Nusk by phone, please call ${phone}.`;

/** The record is typed by hand into a console, so any member may be missing. */
type Banner = Partial<RemoteValues[typeof RemoteConfigurableFeature.NUSK_BANNER]>;

/** Invites an owner to get the broker's advice on remortgaging. */
export function NuskBanner({ uprn }: { uprn: string }) {
  const banner: Banner = getValue(RemoteConfigurableFeature.NUSK_BANNER);

  const shown = {
    ...EVERY_EVENT,
    eventName: 'Module Shown' as const,
    eventAction: 'module_shown',
    eventLabel: 'remortgage_banner',
    uprn,
  };
  useShownEvent(shown, uprn);

  function mortgageCtaOnPress() {
    openLink(`${banner.button_link ?? ''}${CAMPAIGN}`);
    trackEvent({
      ...EVERY_EVENT,
      eventName: 'Nusk Outbound Click',
      eventAction: 'click',
      eventLabel: 'get_mortgage',
      uprn,
    });
  }

  return (
    <Column gap="S400">
      <View testID="nusk-banner" style={styles.card}>
        <Column gap="S200">
          <Text role="heading" fontGroup="whisk" fontFamily="bodySemiBold" align="center">
            {banner.title}
          </Text>
          <Text fontGroup="fork" align="center">
            {banner.subtitle}
          </Text>
        </Column>
        <NuskBannerGraph
          image={banner.image}
          lastUpdated={banner.last_updated}
          bankOfEnglandUrl={banner.bank_of_england_url}
          sourceDetails={banner.source_details}
        />
        <Button
          accessibilityHint="Opens Nusk mortgages web page"
          onPress={mortgageCtaOnPress}
          style={styles.button}
        >
          {banner.button_text}
        </Button>
        <InPartnershipWithNusk logoWidth={80} logoTestID="nusk-logo" />
      </View>
      <Text fontGroup="knife" style={styles.disclaimer}>
        {DISCLAIMER}
      </Text>
    </Column>
  );
}

const styles = StyleSheet.create(({ colors, radii, space }) => ({
  card: {
    alignItems: 'center',
    gap: space.S400,
    padding: space.S400,
    borderRadius: radii[500],
    backgroundColor: colors.graphicBackgroundDefault,
  },
  button: { width: '100%', maxWidth: BANNER_CONTENT_MAX_WIDTH },
  disclaimer: { color: colors.textBody2 },
}));

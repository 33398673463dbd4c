/*
 * Draws one partner's offer and reports how it is seen and used. The ref from the viewport hook
 * sits on the outermost container, so its flag speaks for the widget as a whole, and that flag
 * feeds the impression events. Presses on the button and on the logo both go through
 * `leaveForPartner`. Each part of the offer is optional and is left out when the server sends
 * nothing for it.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Image } from '@/design-system/image';
import { Column, Row } from '@/design-system/layout';
import { openLink } from '@/design-system/link';
import { Text } from '@/design-system/text';
import { HtmlContent } from '@/features/common/html-content';
import { PartnershipWidgetContainer } from '@/features/common/partnership';
import type { StaticWidgetFragment } from '@/graphql';

import { useInViewport } from '../../viewport';
import { trackClickout, useWidgetImpressions } from './widget-events';

const PICTOGRAM_SIZE = 70;
/**
 * Used for each side on its own: a logo with a width of 120 and no height is drawn 120 by 32.
 */
const DEFAULT_LOGO_SIZE = { width: 96, height: 32 };

type Props = { config: StaticWidgetFragment; screen: string; section: string };

/** A partner's offer, as the server describes it. */
export function StaticWidget({ config, screen, section }: Props) {
  const { title, subtitle, pictogram, link, logo, disclaimer } = config;
  const partnerName = config.meta?.partnerName ?? '';
  const tracking = { partnerName, screen, section };
  const { ref, isInView } = useInViewport();

  useWidgetImpressions(tracking, isInView);

  // Reports the click before the link takes the user away. The URL comes as an argument because
  // the check on `link` made in the markup does not narrow its type inside this function
  // declaration.
  function leaveForPartner(target: 'button' | 'logo', url: string) {
    trackClickout({ ...tracking, target });
    openLink(url);
  }

  // `collapsable={false}` keeps Android from flattening the container out of the native view tree,
  // which would leave the ref nothing to measure. The logo can be pressed only when there is a
  // link to open.
  return (
    <PartnershipWidgetContainer ref={ref} collapsable={false}>
      {pictogram || title || subtitle ? (
        <Row align="center" gap="S400" padding="S400" style={styles.header}>
          {pictogram && <Image source={pictogram.url} contentFit="contain" style={styles.pictogram} />}
          <Column flex={1} gap="S100">
            {title ? (
              <Text role="heading" fontGroup="mug" fontFamily="bodySemiBold">
                {title}
              </Text>
            ) : null}
            {subtitle ? <Text>{subtitle}</Text> : null}
          </Column>
        </Row>
      ) : null}
      <View style={styles.offer}>
        {link && (
          <Button
            variant="outlined"
            endIcon="externalLink"
            onPress={() => leaveForPartner('button', link.url)}
          >
            {link.text}
          </Button>
        )}
        {logo && (
          <Row align="center" justify="center" gap="S200">
            <Text fontGroup="fork" style={styles.quiet}>
              In partnership with
            </Text>
            <Image
              testID="static-widget-logo"
              source={logo.src}
              contentFit="contain"
              accessibilityLabel={partnerName || 'Partner'}
              onPress={link ? () => leaveForPartner('logo', link.url) : undefined}
              style={[
                styles.logo,
                {
                  width: logo.width ?? DEFAULT_LOGO_SIZE.width,
                  height: logo.height ?? DEFAULT_LOGO_SIZE.height,
                },
              ]}
            />
          </Row>
        )}
        {disclaimer ? <HtmlContent htmlContent={disclaimer} compact smallPrint /> : null}
      </View>
    </PartnershipWidgetContainer>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, space }) => ({
  header: { borderBottomWidth: borderWidths[100], borderColor: colors.graphicDividerSubtle },
  pictogram: { width: PICTOGRAM_SIZE, height: PICTOGRAM_SIZE },
  offer: { gap: space.S400, padding: space.S400 },
  logo: { borderRadius: radii[300] },
  quiet: { color: colors.textBody2 },
}));

/*
 * Introduces the broker and hands the user over to it: an introduction, a reassurance, the button
 * that leaves the calculator, a review badge and links to the broker's policies. The button's
 * action comes from the screen, while the badge and the policy links open addresses taken from the
 * config.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native-unistyles';

import {
  NUSK_PRIVACY_POLICY_URL,
  NUSK_TERMS_URL,
  TRUST_PILOT_LOGO,
  TRUST_PILOT_STARS,
  TRUST_PILOT_STATS,
  TRUST_PILOT_URL,
} from '@/config';
import { Button } from '@/design-system/button';
import { Image } from '@/design-system/image';
import { openLink } from '@/design-system/link';
import { Pressable } from '@/design-system/pressable';
import { Separator } from '@/design-system/separator';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import { palette } from '@/design-system/tokens';

import { Card } from '../../components/card';
import { Benefit, NuskIntroduction } from '../../components/nusk-introduction';
import { PartnerLink } from '../../components/partner-link';

/**
 * Worked out once, when the module loads. A picture with no address in the config is dropped here,
 * so the badge shows those that remain.
 */
const BADGE_PICTURES = [
  { uri: TRUST_PILOT_LOGO, size: { width: 120, height: 32 } },
  { uri: TRUST_PILOT_STARS, size: { width: 160, height: 32 } },
  { uri: TRUST_PILOT_STATS, size: { width: 220, height: 20 } },
].filter(({ uri }) => uri);

/**
 * With no pictures left the badge is omitted, since it would be an empty padded box that still
 * opens a link. The explicit comparison matters: a bare length of 0 would be rendered as text
 * outside a Text, which React Native rejects. The memo helps as long as onPress stays the same
 * function between renders.
 */
export const NuskHandoverPanel = memo(function NuskHandoverPanel({ onPress }: { onPress: () => void }) {
  return (
    <Card>
      <NuskIntroduction />
      <Separator withMargin={false} />
      <Benefit
        icon="lock"
        title="You’re in safe hands"
        subtitle="Explore your options with no impact on your credit rating and no obligation to apply."
      />
      <Button testID="ctaButton" onPress={onPress}>
        Let’s get started
      </Button>
      {BADGE_PICTURES.length > 0 && <ReviewBadge />}
      <Separator withMargin={false} />
      <Text fontGroup="fork">
        For more information, read Nusk’s{' '}
        <PartnerLink testID="privacyPolicyLink" url={NUSK_PRIVACY_POLICY_URL}>
          privacy policy
        </PartnerLink>{' '}
        and{' '}
        <PartnerLink testID="termsLink" url={NUSK_TERMS_URL}>
          terms of advisory services
        </PartnerLink>
        .
      </Text>
    </Card>
  );
});

/**
 * The pictures carry the wording, so the link needs a label of its own for screen readers.
 */
function ReviewBadge() {
  const { isDark } = useTheme();

  return (
    <Pressable
      testID="trustPilotLink"
      role="link"
      aria-label="Reviews of Nusk"
      onPress={() => openLink(TRUST_PILOT_URL)}
      style={styles.badge(isDark)}
    >
      {BADGE_PICTURES.map(({ uri, size }) => (
        <Image key={uri} source={uri} contentFit="contain" style={size} />
      ))}
    </Pressable>
  );
}

const styles = StyleSheet.create(({ radii, space }) => ({
  // The review site's pictures are made for a light ground.
  badge: (isDark: boolean) => ({
    alignItems: 'center',
    gap: space.S200,
    padding: space.S400,
    borderRadius: radii[400],
    backgroundColor: isDark ? palette.white : palette.greenT4,
  }),
}));

/*
 * Lays out the card that introduces the broker, links to its legal pages and offers the way to its
 * site. The main button reports to the screen through a callback, while the text links carry their
 * own addresses and need nothing from it.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { NUSK_ORIGIN, NUSK_PRIVACY_POLICY_URL, NUSK_TERMS_URL } from '@/config';
import { Button } from '@/design-system/button';
import { Separator } from '@/design-system/separator';
import { Text } from '@/design-system/text';

import { Card } from '../components/card';
import { NuskIntroduction } from '../components/nusk-introduction';
import { PartnerLink } from '../components/partner-link';

/**
 * The caller decides what the press does, so the event and the address it opens stay together in
 * the screen.
 */
export function NuskHandoverPanel({ onNuskOutboundPress }: { onNuskOutboundPress: () => void }) {
  // JSX drops the space at the end of a line, so the explicit {' '} keeps the words apart from the
  // links that follow.
  return (
    <Card testID="nusk-handover-panel">
      <NuskIntroduction />
      <Separator withMargin={false} />
      <Text fontGroup="fork">
        {"This won't impact your credit rating. For more information, read Nusk's"}{' '}
        <PartnerLink url={NUSK_PRIVACY_POLICY_URL}>privacy and policy</PartnerLink> and terms of{' '}
        <PartnerLink url={NUSK_TERMS_URL}>advisory services.</PartnerLink>
      </Text>
      <View testID="nusk-screen-footer" style={styles.footer}>
        <Button onPress={onNuskOutboundPress} style={styles.button}>
          {"Let's get started"}
        </Button>
        <Text fontGroup="fork">
          Returning user? <PartnerLink url={`${NUSK_ORIGIN}/login`}>Log in to Nusk</PartnerLink>
        </Text>
      </View>
    </Card>
  );
}

/**
 * The button fills a narrow footer but stops at 420, and `alignItems` then centres it on a wide
 * one.
 */
const styles = StyleSheet.create(({ borderWidths, colors, space }) => ({
  footer: {
    alignItems: 'center',
    gap: space.S400,
    paddingTop: space.S400,
    borderTopWidth: borderWidths[100],
    borderColor: colors.graphicDividerSubtle,
  },
  button: { width: '100%', maxWidth: 420 },
}));

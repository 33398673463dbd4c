/*
 * Lays out a card with an illustration, a heading, a text and whatever actions the caller passes
 * in, one below the other, with the text kept narrower on phones than on tablets.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Illustration, type IllustrationName } from '@/design-system/illustration';
import { Column } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { useIsTablet } from '@/platform/system/device';

type Props = { illustration: IllustrationName; heading: string; body: string; children: ReactNode };

/**
 * The width fills the card, so the height is fixed to keep the card from growing with the screen.
 */
const ILLUSTRATION_HEIGHT = 193;

/** Stands in the sheet where there are no updates to show. Its children are its actions. */
export function FallbackCard({ illustration, heading, body, children }: Props) {
  const isTablet = useIsTablet();

  return (
    <View style={styles.card}>
      <Illustration name={illustration} width="100%" height={ILLUSTRATION_HEIGHT} />
      <Column gap="S100">
        <Text role="heading" aria-level={2} fontGroup="whisk" fontFamily="bodySemiBold" align="center">
          {heading}
        </Text>
        <Text fontGroup="fork" align="center" style={styles.body(isTablet)}>
          {body}
        </Text>
      </Column>
      {children}
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  card: {
    gap: theme.space.S400,
    marginTop: theme.space.S400,
    marginHorizontal: theme.space.S400,
    padding: theme.space.S400,
    borderRadius: theme.radii[500],
    backgroundColor: theme.colors.graphicBackgroundSubtleBrand,
  },
  // A function, as the limit depends on the device, which is known only when the card is drawn.
  // Once the text is narrower than the card, alignSelf keeps the block itself in the middle.
  body: (isTablet: boolean) => ({
    alignSelf: 'center',
    maxWidth: isTablet ? theme.sizes.XL600 : theme.sizes.XL300,
    color: theme.colors.textBody2,
  }),
}));

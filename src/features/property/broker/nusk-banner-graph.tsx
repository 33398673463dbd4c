import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Image } from '@/design-system/image';
import { Link, openLink } from '@/design-system/link';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';

const NUSK_BANNER_GRAPH_TEST_IDS = { nusk_banner_graph_image: 'nusk_banner_graph_icon' } as const;

export const BANNER_CONTENT_MAX_WIDTH = 400;

/** The server's picture is dark on white. This turns its white into the dark card's own colour, and keeps the hues. */
const ON_DARK = { filter: 'invert(0.89) hue-rotate(180deg)' };

type Props = { image?: string; lastUpdated?: string; bankOfEnglandUrl?: string; sourceDetails?: string };

export function NuskBannerGraph({ image, lastUpdated, bankOfEnglandUrl = '', sourceDetails }: Props) {
  const { isDark } = useTheme();
  return (
    <View style={styles.card}>
      <Image
        testID={NUSK_BANNER_GRAPH_TEST_IDS.nusk_banner_graph_image}
        source={image}
        contentFit="contain"
        style={[styles.graph, isDark && ON_DARK]}
      />
      <Text fontGroup="knife" align="center" style={styles.caption}>
        Average interest rate for a 2 year fixed rate mortgage. Rates last updated {lastUpdated}
      </Text>
      <Text fontGroup="knife" align="center" style={styles.caption}>
        Source:{' '}
        <Link underline fontGroup="knife" onPress={() => openLink(bankOfEnglandUrl)}>
          Bank of England
        </Link>
        {sourceDetails}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, space }) => ({
  card: {
    width: '100%',
    maxWidth: BANNER_CONTENT_MAX_WIDTH,
    alignItems: 'center',
    gap: space.S200,
    padding: space.S300,
    borderWidth: borderWidths[100],
    borderColor: colors.graphicDividerSubtle,
    borderRadius: radii[400],
    boxShadow: `0 ${space.S060}px ${space.S200}px ${colors.palette.purpleDarkA4}`,
  },
  graph: { width: 300, maxWidth: '100%', height: 180, borderRadius: radii[400] },
  caption: { color: colors.textBody2 },
}));

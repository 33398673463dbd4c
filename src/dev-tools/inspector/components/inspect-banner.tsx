import { ScrollView, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import type { InspectedElement } from '@/design-system/inspection';
import { Column, Row } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { useDesignMode } from '@/dev-tools/design-mode';

import { TokenRow } from './token-row';

const BANNER_TOP_OFFSET = 8;
const BANNER_MAX_HEIGHT = 320;
const BANNER_Z_INDEX = 9998;

function describeContents({ tokens, metrics }: InspectedElement) {
  const count = `${tokens.length} token${tokens.length === 1 ? '' : 's'}`;
  return metrics ? `${count} · ${Math.round(metrics.width)} × ${Math.round(metrics.height)}` : count;
}

/** What the tapped component is made of. */
export function InspectBanner() {
  const { selectedElement, selectElement } = useDesignMode();
  if (!selectedElement) return null;

  const { component, lineage, tokens } = selectedElement;
  return (
    <View testID="design-mode-inspect-banner" style={styles.card}>
      <Row align="center" justify="space-between" gap="S200" style={styles.header}>
        <Column gap="S060" style={styles.titles}>
          {lineage.length > 0 && (
            <Text fontGroup="zester" numberOfLines={1} ellipsizeMode="head" style={styles.quiet}>
              {lineage.join(' › ')}
            </Text>
          )}
          <Row wrap align="baseline" gap="S200">
            <Text fontFamily="bodySemiBold" style={styles.component}>
              {component}
            </Text>
            <Text fontGroup="zester" style={styles.quiet}>
              {describeContents(selectedElement)}
            </Text>
          </Row>
        </Column>
        <Pressable
          testID="design-mode-inspect-banner-close"
          role="button"
          aria-label="Dismiss inspector banner"
          onPress={() => selectElement(null)}
          style={styles.close}
        >
          <Text fontGroup="knife" style={styles.quiet}>
            ✕
          </Text>
        </Pressable>
      </Row>
      {tokens.length > 0 ? (
        <ScrollView keyboardShouldPersistTaps="always" contentContainerStyle={styles.tokens}>
          {tokens.map((token, index) => (
            <TokenRow key={index} {...token} />
          ))}
        </ScrollView>
      ) : (
        <Text fontGroup="knife" align="center" style={[styles.quiet, styles.nothing]}>
          No tokens reported.
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, space }, rt) => ({
  card: {
    position: 'absolute',
    zIndex: BANNER_Z_INDEX,
    top: rt.insets.top + BANNER_TOP_OFFSET,
    left: space.S300,
    right: space.S300,
    maxHeight: BANNER_MAX_HEIGHT,
    borderWidth: borderWidths[100],
    borderColor: colors.brandPrimary,
    borderRadius: radii[300],
    backgroundColor: colors.graphicBackgroundDefault,
    boxShadow: `0 ${space.S100}px ${space.S300}px ${colors.palette.blackA3}`,
    overflow: 'hidden',
  },
  header: {
    paddingTop: space.S200,
    paddingHorizontal: space.S300,
    paddingBottom: space.S100,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.graphicDividerSubtle,
  },
  titles: { flexShrink: 1 },
  component: { color: colors.brandPrimary },
  quiet: { color: colors.textBody2 },
  close: { paddingHorizontal: space.S200, paddingVertical: space.S100 },
  tokens: { paddingHorizontal: space.S300, paddingVertical: space.S200 },
  nothing: { paddingVertical: space.S200 },
}));

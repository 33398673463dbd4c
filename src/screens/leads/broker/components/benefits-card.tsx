import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon, type IconName } from '@/design-system/icon';
import { Column, Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';

import type { Benefit } from '../provider-config';

export function BenefitsCard({ benefits }: { benefits: readonly Benefit[] }) {
  return (
    <View style={styles.card}>
      <Column gap="S300" padding="S400">
        {benefits.map(({ bold, text }) => (
          <Line key={text} icon="circleTick">
            {bold ? (
              <Text fontGroup="fork" fontFamily="bodySemiBold">
                {bold}
              </Text>
            ) : null}
            {text}
          </Line>
        ))}
      </Column>
      <View style={styles.strip}>
        <Line icon="lock">{"Checking won't affect your credit score"}</Line>
      </View>
    </View>
  );
}

function Line({ icon, children }: { icon: IconName; children: ReactNode }) {
  const { colors, sizes } = useTheme();

  return (
    <Row align="center" gap="S300">
      <Icon name={icon} size={sizes.M200} color={colors.brandPrimary} />
      <Text fontGroup="fork" style={styles.text}>
        {children}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, space }) => ({
  card: {
    overflow: 'hidden',
    borderWidth: borderWidths[100],
    borderColor: colors.graphicDividerSubtle,
    borderRadius: radii[400],
  },
  strip: {
    paddingVertical: space.S300,
    paddingHorizontal: space.S400,
    backgroundColor: colors.graphicBackgroundAccent,
  },
  text: { flex: 1 },
}));

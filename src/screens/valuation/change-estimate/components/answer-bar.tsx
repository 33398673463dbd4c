import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Row } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';

type Props = { onNo: () => void; onYes: () => void };

export function AnswerBar({ onNo, onYes }: Props) {
  const { colors } = useTheme();

  return (
    <Row align="center" gap="S400">
      <Pressable role="button" aria-label="No" onPress={onNo} style={[styles.answer, styles.no]}>
        <Text fontFamily="bodySemiBold" style={styles.label}>
          No
        </Text>
        <Icon name="close" size={20} color={colors.functionalFailure} />
      </Pressable>
      <Text>Is this similar?</Text>
      <Pressable role="button" aria-label="Yes" onPress={onYes} style={[styles.answer, styles.yes]}>
        <Text fontFamily="bodySemiBold" style={styles.label}>
          Yes
        </Text>
        <Icon name="tick" size={20} color={colors.functionalSuccess} />
      </Pressable>
    </Row>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, sizes, space }) => ({
  answer: {
    flex: 1,
    minHeight: sizes.buttonHeightDefault,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.S200,
    borderWidth: borderWidths[100],
    borderRadius: radii[300],
  },
  no: { backgroundColor: colors.graphicImprovingDefault, borderColor: colors.graphicImproving },
  yes: { backgroundColor: colors.graphicPriceDefault, borderColor: colors.graphicPrice },
  // Both fills are pale in the dark theme too.
  label: { color: colors.palette.purpleDark },
}));

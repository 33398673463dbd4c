import type { ReactNode } from 'react';
import { View, type FlexAlignType } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon, type IconName } from '@/design-system/icon';
import { Row, Stack } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { Text, TextColorContext } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';

import { WarningIcon } from './warning-icon';

const CALLOUT_TEST_IDS = {
  container: 'callout-container',
  heading: 'callout-heading',
  actionLink: 'callout-action-link',
} as const;

const LOOKS = {
  info: { background: 'feedbackInformationBackground', graphic: 'feedbackInformationGraphic' },
  warning: { background: 'feedbackWarningBackground', graphic: 'feedbackWarningGraphic' },
} as const;

type CalloutProps = {
  variant: keyof typeof LOOKS;
  heading?: string;
  children?: ReactNode;
  action?: { label: string; onPress: () => unknown; testID?: string };
  icon?: IconName;
  align?: FlexAlignType;
  backgroundColor?: string;
  iconColor?: string;
  testID?: string;
};

export function Callout({
  variant,
  heading,
  children,
  action,
  icon,
  align = 'center',
  backgroundColor,
  iconColor,
  testID = CALLOUT_TEST_IDS.container,
}: CalloutProps) {
  const { colors } = useTheme();
  const isWarning = variant === 'warning';
  const look = LOOKS[variant];
  const graphicColor = iconColor ?? colors[look.graphic];
  // Our own backgrounds stay pale in the dark theme, so the text on them has to stay dark.
  const textColor = backgroundColor ? undefined : colors.badgeLevel2Text;

  return (
    <View role={isWarning ? 'alert' : undefined}>
      <Row
        testID={testID}
        align={align}
        padding="S400"
        gap="S300"
        style={styles.box(backgroundColor ?? colors[look.background])}
      >
        {isWarning && !icon ? (
          <WarningIcon color={graphicColor} />
        ) : (
          <Icon name={icon ?? 'alertInformation'} color={graphicColor} />
        )}
        <Stack flex={1} gap="S200">
          <TextColorContext value={textColor}>
            {heading ? (
              <Text testID={CALLOUT_TEST_IDS.heading} fontFamily="bodySemiBold">
                {heading}
              </Text>
            ) : null}
            {children}
            {action && (
              <Pressable
                testID={action.testID ?? CALLOUT_TEST_IDS.actionLink}
                role="link"
                hitSlop={12}
                onPress={() => action.onPress()}
                style={styles.action}
              >
                <Text fontFamily="bodySemiBold" style={styles.actionLabel}>
                  {action.label}
                </Text>
              </Pressable>
            )}
          </TextColorContext>
        </Stack>
      </Row>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  box: (backgroundColor: string) => ({ borderRadius: theme.radii[400], backgroundColor }),
  action: { alignSelf: 'flex-start' },
  actionLabel: { textDecorationLine: 'underline' },
}));

/*
 * A pressable card with a title and a subtitle that leads to a group of notification settings. A
 * disabled card loses its chevron as well as its press, so it doesn't look as if it opened
 * something.
 */
import { Icon } from '@/design-system/icon';
import { Column, Row } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { sizes } from '@/design-system/tokens';

import { cardStyles } from './card-styles';

type Props = { title: string; subtitle: string; onPress: () => void; disabled?: boolean; testID: string };

/**
 * `pressable` carries `onPress` and `testID` through. It is spread first, so the role, label and
 * style set here can't be overridden by it.
 */
export function NotificationCategoryCard({ title, subtitle, disabled = false, ...pressable }: Props) {
  return (
    <Pressable
      {...pressable}
      role="button"
      aria-label={title}
      accessibilityHint="Opens notification settings"
      disabled={disabled}
      style={cardStyles.frame}
    >
      <Row align="center" gap="S300">
        <Column flex={1} gap="S100">
          <Text fontFamily="bodySemiBold">{title}</Text>
          <Text fontGroup="spoon">{subtitle}</Text>
        </Column>
        {!disabled && <Icon name="chevronRight" size={sizes.iconSizeSmall} />}
      </Row>
    </Pressable>
  );
}

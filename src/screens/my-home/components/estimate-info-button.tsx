import { Button } from '@/design-system/button';
import { useTheme } from '@/design-system/theme';
import { SCREEN, useAppNavigation, type InfoRouteParams } from '@/navigation';

export function EstimateInfoButton({ page }: { page: InfoRouteParams }) {
  const navigation = useAppNavigation();
  const { colors, space } = useTheme();

  return (
    <Button
      inline
      variant="unfilled"
      icon="alertInformation"
      size="medium"
      iconColor={colors.graphicIconsDefault}
      hitSlop={space.S300}
      accessibilityLabel="More info on the estimate"
      accessibilityHint="Opens help modal for estimate information"
      onPress={() => navigation.navigate(SCREEN.INFO, page)}
    />
  );
}

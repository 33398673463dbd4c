import { Button } from '@/design-system/button';
import { SCREEN, useAppNavigation, type InfoRouteParams } from '@/navigation';

type Props = { page: InfoRouteParams; subject: string; testID: string };

export function HelpButton({ page, subject, testID }: Props) {
  const navigation = useAppNavigation();

  return (
    <Button
      testID={testID}
      variant="unfilled"
      size="small"
      icon="iconHelp"
      accessibilityLabel="Help"
      accessibilityHint={`Opens help modal for ${subject}`}
      onPress={() => navigation.navigate(SCREEN.INFO, page)}
    />
  );
}

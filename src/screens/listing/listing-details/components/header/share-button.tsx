import { NotificationTypeEnum } from '@/config';
import { Button, ButtonVariants, type ButtonProps } from '@/design-system/button';
import { notify } from '@/design-system/toast';
import { share, type ShareContent } from '@/platform/system/share';
import { useSingleRun } from '@/utils/hooks';

type Props = ShareContent &
  Pick<ButtonProps, 'size' | 'testID' | 'accessibilityHint'> & {
    /** Called once the link has been offered, which is not the case after a failure. */
    onPress: () => void;
  };

export function ShareButton({ title, url, onPress, ...buttonProps }: Props) {
  const handlePress = useSingleRun(async () => {
    const outcome = await share({ title, url });

    if (outcome === 'failed') {
      notify({
        type: NotificationTypeEnum.ERROR,
        heading: 'We couldn’t share this link',
        text: 'Please try again.',
      });
      return;
    }
    if (outcome === 'copied') notify({ type: NotificationTypeEnum.SUCCESS, heading: 'Link copied' });
    onPress();
  });

  return (
    <Button
      {...buttonProps}
      variant={ButtonVariants.UNFILLED}
      icon="shareAndroid"
      accessibilityLabel="Share"
      onPress={handlePress}
    />
  );
}

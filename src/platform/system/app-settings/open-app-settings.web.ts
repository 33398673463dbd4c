import { showAlert } from '@/platform/system/alert';
import { demoNotificationPermission, returnToForeground } from '@/platform/vendors/demo-phone';
import { reportToDemo } from '@/platform/vendors/demo-services';

/** A page cannot open the browser's settings, so a dialog stands in for the one setting that the app needs. */
export async function openAppSettings(): Promise<void> {
  reportToDemo('phone', 'Opening the device settings', {});
  const areOn = demoNotificationPermission.get() === 'AUTHORIZED';

  showAlert({
    title: 'Device settings',
    message: `Notifications from Quarvo are ${areOn ? 'on' : 'off'}.`,
    buttons: [
      { text: 'Back to the app', onPress: returnToForeground },
      {
        text: areOn ? 'Turn off' : 'Turn on',
        onPress() {
          demoNotificationPermission.set(areOn ? 'DENIED' : 'AUTHORIZED');
          returnToForeground();
        },
      },
    ],
  });
}

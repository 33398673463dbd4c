import { showAlert } from '@/platform/system/alert';
import { demoNotificationPermission, reportToDemo } from '@/platform/vendors/demo-services';

/** `AppState` of react-native-web follows the page's visibility, which a dialog does not change. */
function returnToForeground() {
  Object.defineProperty(document, 'visibilityState', { value: 'hidden', configurable: true });
  document.dispatchEvent(new Event('visibilitychange'));
  Reflect.deleteProperty(document, 'visibilityState');
  document.dispatchEvent(new Event('visibilitychange'));
}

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

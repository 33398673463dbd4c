/**
 * What Android tells the app when its settings or a question of the system close. `AppState` of
 * react-native-web follows the page's visibility, which a dialog does not change.
 */
export function returnToForeground(): void {
  Object.defineProperty(document, 'visibilityState', { value: 'hidden', configurable: true });
  document.dispatchEvent(new Event('visibilitychange'));
  Reflect.deleteProperty(document, 'visibilityState');
  document.dispatchEvent(new Event('visibilitychange'));
}

/** A page cannot open the browser's settings. */
export function openAppSettings(): Promise<void> {
  return Promise.resolve();
}

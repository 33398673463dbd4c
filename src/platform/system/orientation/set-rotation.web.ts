type TurnableScreen = ScreenOrientation & { lock(orientation: 'portrait-primary'): Promise<void> };

export async function setRotation(isFree: boolean): Promise<void> {
  const orientation = screen.orientation as TurnableScreen;
  try {
    if (isFree) orientation.unlock();
    else await orientation.lock('portrait-primary');
  } catch {
    // A browser grants this only to a page that fills a phone's screen; a refusal is the usual answer.
  }
}

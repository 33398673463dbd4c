// The app follows no links yet: none is found, and none opens a screen.

export type DeepLink = { url: string; search_source?: string; context_dim_1?: string; feature?: string };

export async function getLaunchingLink(): Promise<string | null> {
  return null;
}

/** The link that the user followed before installing the app. */
export async function resolveDeferredLink(): Promise<{ url: string; token: string } | null> {
  return null;
}

/** True when a screen opened or will open. */
export async function handleDeepLink(_link: DeepLink): Promise<boolean> {
  return false;
}

export function trackIterableDeeplinkResolved(_url: string): void {}

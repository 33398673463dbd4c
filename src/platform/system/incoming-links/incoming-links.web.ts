import { onDemoDelivery, takeLaunchDelivery } from '@/platform/vendors/demo-phone';

/** Start-up asks only when the address leads to no screen, so any path here belongs to the web site. */
export async function getLaunchingLink(): Promise<string | null> {
  const { pathname, href } = window.location;
  return takeLaunchDelivery('link')?.url ?? (pathname === '/' ? null : href);
}

export function onIncomingLink(listener: (url: string) => void): () => void {
  return onDemoDelivery('link', ({ url }) => listener(url));
}

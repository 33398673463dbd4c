import { onDemoDelivery, takeLaunchDelivery } from '@/platform/vendors/demo-phone';

/** Start-up asks only when the address is none of a screen's, so any path here is one of the web site. */
export async function getLaunchingLink(): Promise<string | null> {
  const { pathname, href } = window.location;
  return takeLaunchDelivery('link')?.url ?? (pathname === '/' ? null : href);
}

export function onIncomingLink(listener: (url: string) => void): () => void {
  return onDemoDelivery('link', ({ url }) => listener(url));
}

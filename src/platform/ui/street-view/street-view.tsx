import { STREET_VIEW_API_KEY, STREET_VIEW_URL } from '@/config';
import { openExternalLink } from '@/platform/system/external-link';
import { WebView } from '@/platform/ui/web-view';

import type { StreetViewKind, StreetViewProps } from './types';

export const STREET_VIEW_KIND: StreetViewKind = STREET_VIEW_API_KEY ? 'photographs' : 'none';

export function StreetView({ coordinates: { latitude, longitude }, onError }: StreetViewProps) {
  const query = new URLSearchParams({ key: STREET_VIEW_API_KEY, location: `${latitude},${longitude}` });

  // The service answers only inside a frame.
  const html = `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1, user-scalable=no">
<iframe title="Street view" src="${STREET_VIEW_URL}?${query}"
  style="position: fixed; inset: 0; width: 100%; height: 100%; border: 0"></iframe>`;

  return (
    <WebView
      source={{ html }}
      accessibilityLabel="Street view"
      onError={onError}
      onOpenWindow={(url) => void openExternalLink({ type: 'url', url })}
    />
  );
}

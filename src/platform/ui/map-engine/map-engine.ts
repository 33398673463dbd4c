import type * as Browser from './browser-map';

/** Android's map view is native and needs none. */
export const mapEngine: Pick<typeof Browser, 'createBrowserMap'> | undefined = undefined;

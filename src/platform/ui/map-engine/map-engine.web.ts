import { createBrowserMap } from './browser-map';

export const mapEngine = { createBrowserMap };

import { clickTrackingRoute } from './click-tracking-route';
import { deferredLinkRoute } from './deferred-link-route';
import { sampleLinksRoute } from './sample-links-route';

export const linkRoutes = [deferredLinkRoute, clickTrackingRoute, sampleLinksRoute];

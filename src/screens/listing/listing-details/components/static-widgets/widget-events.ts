import { trackEvent } from '@/services/analytics';

type WidgetTracking = { partnerName: string; screen: string; section: string };

function trackWidgetEvent(
  { partnerName, screen, section }: WidgetTracking,
  eventName: string,
  action: string,
  label: string,
) {
  trackEvent({
    eventName,
    eventAction: `${partnerName} ${action}`,
    eventCategory: `${partnerName}_partnership_widget`,
    eventLabel: `${partnerName} ${label}`,
    taxonomy: { activity: screen, section },
  });
}

export function trackOnLoad(tracking: WidgetTracking) {
  trackWidgetEvent(tracking, 'Widget Impression Page Load', 'page load', 'load impression');
}

export function trackImpression(tracking: WidgetTracking) {
  trackWidgetEvent(tracking, 'Widget Impression Viewable', 'viewable', 'impression');
}

export function trackClickout({ target, ...tracking }: WidgetTracking & { target: 'button' | 'logo' }) {
  trackWidgetEvent(tracking, 'Widget Clickout', 'clickout', `click - ${target}`);
}

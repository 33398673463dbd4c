/*
 * Builds the analytics events of a partner widget and sends them for loading, coming into view and
 * being clicked. One helper words them all, so category and taxonomy agree.
 */
import { trackEvent, useShownEvent } from '@/services/analytics';

type WidgetTracking = { partnerName: string; screen: string; section: string };

const describe = ({ partnerName, screen, section }: WidgetTracking, action: string, label: string) => ({
  eventAction: `${partnerName} ${action}`,
  eventCategory: `${partnerName}_partnership_widget`,
  eventLabel: `${partnerName} ${label}`,
  taxonomy: { activity: screen, section },
});

export function useWidgetImpressions(widget: WidgetTracking, isInView: boolean): void {
  const loaded = describe(widget, 'page load', 'load impression');
  const viewed = describe(widget, 'viewable', 'impression');
  useShownEvent({ eventName: 'Widget Impression Page Load', ...loaded }, widget.partnerName);
  // The hook is called in each render, as React requires, but gets no event while the widget is
  // out of view.
  useShownEvent(
    isInView ? { eventName: 'Widget Impression Viewable', ...viewed } : undefined,
    widget.partnerName,
  );
}

export function trackClickout({ target, ...widget }: WidgetTracking & { target: 'button' | 'logo' }): void {
  trackEvent({ eventName: 'Widget Clickout', ...describe(widget, 'clickout', `click - ${target}`) });
}

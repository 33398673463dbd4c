import { trackEvent } from '@/services/analytics';

const SHOWN = { eventName: 'Module Shown', eventAction: 'module_shown' };
const PRESSED = { eventName: 'Module Interaction', eventAction: 'click' };

const EVENTS = {
  my_home_push_prompt: SHOWN,
  device_level_push_settings_disabled: SHOWN,
  request_push_enabled: PRESSED,
  notifications_enabled: PRESSED,
  my_home_dismiss_push_prompt: PRESSED,
};

export function trackNudge(eventLabel: keyof typeof EVENTS): void {
  trackEvent({ ...EVENTS[eventLabel], eventCategory: 'push_notification_permission', eventLabel });
}

import { trackEvent } from '@/services/analytics';

const SHOWN = { eventName: 'Module Shown', eventAction: 'module_shown' } as const;
const PRESSED = { eventName: 'Module Interaction', eventAction: 'click' } as const;

const EVENTS = {
  my_home_push_prompt: SHOWN,
  device_level_push_settings_disabled: SHOWN,
  request_push_enabled: PRESSED,
  notifications_enabled: PRESSED,
  my_home_dismiss_push_prompt: PRESSED,
};

type NudgeLabel = keyof typeof EVENTS;

export const toNudgeEvent = (eventLabel: NudgeLabel) => ({
  ...EVENTS[eventLabel],
  eventCategory: 'push_notification_permission',
  eventLabel,
});

export const trackNudge = (eventLabel: NudgeLabel) => trackEvent(toNudgeEvent(eventLabel));

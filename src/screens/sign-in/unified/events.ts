import { trackEvent } from '@/services/analytics';

export function trackOtpRequest(
  eventLabel: 'initial_request' | 'resend_request' | 'forgot_password_request',
) {
  trackEvent({
    eventName: 'Otp Authentication',
    eventCategory: 'unified_authentication_otp',
    eventAction: 'generate',
    eventLabel,
  });
}

export const trackResendOtp = () => trackOtpRequest('resend_request');

export function trackEditEmail() {
  trackEvent({
    eventName: 'Authentication Interaction',
    eventCategory: 'unified_authentication',
    eventAction: 'click',
    eventLabel: 'edit_email',
  });
}

import { trackEvent } from '@/services/analytics';

const otpEvent = (eventAction: string, eventLabel: string) => () =>
  trackEvent({
    eventName: 'Otp Authentication',
    eventCategory: 'otp_authentication',
    eventAction,
    eventLabel,
  });

export const trackGenerateOtp = otpEvent('generate', 'initial_request');
export const trackResendOtp = otpEvent('generate', 'resend_request');
export const trackVerifyOtpSuccess = otpEvent('submit', 'verification_success');
export const trackVerifyOtpFailure = otpEvent('submit', 'verification_failure');

/*
 * Holds the texts of the feedback forms, the rules for a message and the sending of it.
 * `findBrokenRule` is the one place for the rules: the input shows its answer, and
 * `isValidMessage` reduces it to yes or no. `sendFeedback` does not check the message, so that is
 * up to its caller.
 */
import { findAnonymousId, trackEvent } from '@/services/analytics';
import { captureFeedback } from '@/services/crash-reporting';

export const FEEDBACK_TAXONOMY = { screen: 'appFeedback', activity: 'account', section: 'account' };

/**
 * The placeholder names the limit of 500 that `findBrokenRule` applies, so the two change
 * together.
 */
export const FEEDBACK_FORM_TEXT = {
  feedbackLabel: 'Description *',
  feedbackPlaceholder: 'Your feedback in 500 characters or less',
  submit: 'Submit',
  bug: {
    description:
      'Your feedback will help us to improve the app. Please provide as much detail as you can. We read every piece of feedback we receive.',
    help: 'Helpful information to include',
    tips: ['What screen were you on?', 'What were you trying to do?', 'What happened?'],
  },
  feature: {
    description:
      'Your feedback will help us improve the app. Please choose from the options below or describe the feature you would like to see.',
  },
  success: {
    title: 'Thank you for your feedback',
    description:
      'We appreciate you taking the time to share your thoughts and help us improve the Quarvo app.',
    cta: 'Back to Account',
  },
};

/**
 * Tells the first broken rule only. An empty message is required, 14 characters are too few, 15
 * and 500 both pass, and 501 are too many.
 */
export function findBrokenRule(message: string): string | undefined {
  if (!message) return 'This field is required';
  if (message.length < 15) return 'Please enter at least 15 characters';
  if (message.length > 500) return 'Please enter no more than 500 characters';
  return undefined;
}

export const isValidMessage = (message: string | undefined): message is string =>
  findBrokenRule(message ?? '') === undefined;

/** Hands the feedback to crash reporting, whose client queues it and tells of no outcome. */
export function sendFeedback(message: string, tags: { category: string; feature?: string }): void {
  trackEvent({ eventName: 'Sentry Feedback', taxonomy: FEEDBACK_TAXONOMY });
  captureFeedback({ message, tags: { ...tags, anonymousId: findAnonymousId() } });
}

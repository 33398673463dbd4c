import { useState } from 'react';

import { Button } from '@/design-system/button';
import { Callout } from '@/design-system/callout';
import { Stack } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { TextInput } from '@/design-system/text-input';
import { findAnonymousId, trackEvent } from '@/services/analytics';
import { captureFeedback } from '@/services/crash-reporting';

const BUG_REPORT_FORM_TEXT = {
  description:
    'Your feedback will help us to improve the app. Please provide as much detail as you can. We read every piece of feedback we receive.',
  help: 'Helpful information to include',
  tips: ['What screen were you on?', 'What were you trying to do?', 'What happened?'],
  feedbackLabel: 'Description *',
  feedbackPlaceholder: 'Your feedback in 500 characters or less',
  submit: 'Submit',
};

function findBrokenRule(message: string): string | undefined {
  if (!message) return 'This field is required';
  if (message.length < 15) return 'Please enter at least 15 characters';
  if (message.length > 500) return 'Please enter no more than 500 characters';
  return undefined;
}

type BugReportFormProps = { category: string; onSubmitSuccess: () => void };

export function BugReportForm({ category, onSubmitSuccess }: BugReportFormProps) {
  // Undefined until the user types, so that an untouched form does not scold.
  const [message, setMessage] = useState<string>();
  const brokenRule = message === undefined ? undefined : findBrokenRule(message);

  function submit() {
    if (!message) return;
    trackEvent({
      eventName: 'Sentry Feedback',
      taxonomy: { screen: 'appFeedback', activity: 'account', section: 'account' },
    });
    captureFeedback({ message, tags: { category, anonymousId: findAnonymousId() } });
    onSubmitSuccess();
  }

  return (
    <Stack gap="S400">
      <Text>{BUG_REPORT_FORM_TEXT.description}</Text>
      <Callout variant="info" heading={BUG_REPORT_FORM_TEXT.help}>
        <Text>{BUG_REPORT_FORM_TEXT.tips.join('\n')}</Text>
      </Callout>
      <TextInput
        multiline
        inputProps={{ testID: 'bug-report-feedback-input' }}
        label={BUG_REPORT_FORM_TEXT.feedbackLabel}
        placeholder={BUG_REPORT_FORM_TEXT.feedbackPlaceholder}
        value={message ?? ''}
        onChangeText={setMessage}
        error={brokenRule !== undefined}
        helperText={brokenRule}
      />
      <Button disabled={!message || brokenRule !== undefined} onPress={submit}>
        {BUG_REPORT_FORM_TEXT.submit}
      </Button>
    </Stack>
  );
}

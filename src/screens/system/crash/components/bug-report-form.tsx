import { useState } from 'react';

import { Button } from '@/design-system/button';
import { Info } from '@/design-system/callout';
import { Stack } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { FEEDBACK_FORM_TEXT, isValidMessage, MessageInput, sendFeedback } from '@/features/account/feedback';

type BugReportFormProps = { category: string; onSubmitSuccess: () => void };

export function BugReportForm({ category, onSubmitSuccess }: BugReportFormProps) {
  const [message, setMessage] = useState<string>();
  const { description, help, tips } = FEEDBACK_FORM_TEXT.bug;

  function submit() {
    if (!isValidMessage(message)) return;
    sendFeedback(message, { category });
    onSubmitSuccess();
  }

  return (
    <Stack gap="S400">
      <Text>{description}</Text>
      <Info title={help} content={tips.join('\n')} />
      <MessageInput message={message} onChange={setMessage} testID="bug-report-feedback-input" />
      <Button disabled={!isValidMessage(message)} onPress={submit}>
        {FEEDBACK_FORM_TEXT.submit}
      </Button>
    </Stack>
  );
}

import { useLatest, useSingleRun, useStatus } from '@/utils/hooks';
import { logger } from '@/utils/logger';

import { submitLead, type LeadSubmission } from './submit-lead';

type Outcomes = { onSuccess: () => void; onError: () => void };

/** Sends one lead at a time: a second press can come before the button has been drawn as disabled. */
export function useApplicantLead(outcomes: Outcomes) {
  const { status, updateStatus } = useStatus();
  const latest = useLatest(outcomes);

  const send = useSingleRun(async (submission: LeadSubmission) => {
    updateStatus('in-progress');
    try {
      await submitLead(submission);
    } catch (error) {
      logger.captureException(error);
      updateStatus('error');
      return latest.current.onError();
    }
    updateStatus('success');
    latest.current.onSuccess();
  });

  return { submitLead: send, status };
}

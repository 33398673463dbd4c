import { useState } from 'react';

import { useSingleRun } from '@/utils/hooks';

/** Runs one save at a time. `request` answers whether it succeeded, and does not reject. */
export function useSave(request: () => Promise<boolean>, onSaved: () => void) {
  const [status, setStatus] = useState<'idle' | 'submitting' | 'error'>('idle');

  const save = useSingleRun(async () => {
    setStatus('submitting');
    const isSaved = await request();
    setStatus(isSaved ? 'idle' : 'error');
    if (isSaved) onSaved();
  });

  return { save, isSubmitting: status === 'submitting', isError: status === 'error' };
}

import { useEffect } from 'react';

import { notify } from '@/design-system/toast';

/** Raised once, when the screen opens. */
export function useSuccessToast(heading = 'Success', text = "You're on your way") {
  useEffect(() => notify({ type: 'success', heading, text }), [heading, text]);
}

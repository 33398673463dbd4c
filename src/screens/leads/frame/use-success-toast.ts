import { useEffect } from 'react';

import { notify } from '@/design-system/toast';

/** Raised once, when the screen opens. At its head, because the button that leads on may lie at its foot. */
export function useSuccessToast(heading = 'Success', text = "You're on your way") {
  useEffect(() => notify({ type: 'success', heading, text }), [heading, text]);
}

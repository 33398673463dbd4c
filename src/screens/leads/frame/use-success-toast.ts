import { useEffect } from 'react';

import { notify } from '@/design-system/toast';

/** Raised once, when the screen opens: over the picture at its head, since its button may lie at the foot. */
export function useSuccessToast(heading = 'Success', text = "You're on your way") {
  useEffect(() => notify({ type: 'success', heading, text, position: 'top' }), [heading, text]);
}

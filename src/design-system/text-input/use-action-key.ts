import { useEffect, useState } from 'react';

import { useLatest } from '@/utils/hooks';

/**
 * Gives the handler of the keyboard's action key. On a busy phone the key can come before the last letters are drawn,
 * so the caller's handler, which knows the text as it was drawn, waits for the next render.
 */
export function useActionKey(onPress: () => void): () => void {
  const latest = useLatest(onPress);
  const [presses, setPresses] = useState(0);

  useEffect(() => {
    if (presses > 0) latest.current();
  }, [presses, latest]);

  return () => setPresses((earlier) => earlier + 1);
}

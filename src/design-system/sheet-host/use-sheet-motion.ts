import type BottomSheet from '@gorhom/bottom-sheet';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard } from 'react-native';

import type { SheetRequest } from '@/design-system/sheet';

const CLOSED = -1;

/**
 * Opens and closes the kit's sheet for the request that is held, and tells when that request has closed. Gives what the
 * kit's component needs for that.
 */
export function useSheetMotion(
  request: SheetRequest,
  isClosing: boolean,
  onClosed: (request: SheetRequest) => void,
) {
  const ref = useRef<BottomSheet>(null);
  const hasAppeared = useRef(false);
  /** The request that the sheet last started to close for. */
  const leaving = useRef<SheetRequest | null>(null);

  useEffect(() => {
    // The sheet comes up by itself only once; a later request may find it down, or on its way there.
    if (hasAppeared.current) ref.current?.snapToIndex(0);
  }, [request]);

  const close = useEffectEvent(() => {
    leaving.current = request;
    Keyboard.dismiss();
    // The kit ignores a close that comes before its first layout.
    if (hasAppeared.current) ref.current?.close();
    else onClosed(request);
  });

  useEffect(() => {
    if (isClosing) close();
  }, [isClosing, request]);

  const noteAppearance = () => {
    hasAppeared.current = true;
    // The kit misses a close that comes while it lays out, and content that grows brings the sheet up again.
    if (isClosing) ref.current?.close();
  };

  return {
    ref,
    onAnimate: (_from: number, to: number) => {
      if (to === CLOSED) leaving.current = request;
      else noteAppearance();
    },
    onChange: (index: number) => {
      if (index !== CLOSED) noteAppearance();
    },
    onClose: () => {
      const isLateReport = leaving.current !== null && leaving.current !== request;
      leaving.current = null;
      if (isLateReport) ref.current?.snapToIndex(0);
      else onClosed(request);
    },
  };
}

import { openSheet, type SheetManager } from '@/design-system/sheet';
import { navigate, navigationRef, SCREEN, type PostAuthenticationAction } from '@/navigation';

type Interruption = {
  sheets: SheetManager;
  /** Whose session has ended. */
  userId: number | undefined;
  /** What leads on from there. Without it the user finds the screen as it was, with its sheet. */
  errand?: PostAuthenticationAction;
};

/** Opens sign-in above what somebody was doing when their session ended. Nobody else comes back to that. */
export function signInAgain({ sheets, userId, errand }: Interruption): void {
  // The screen has asked already, before its sheet could.
  if (navigationRef.getCurrentRoute()?.name === SCREEN.AUTHENTICATION) return;

  const action = { ...(errand ?? { type: 'return-to-form', sheet: openSheet.current }), userId } as const;
  sheets.hideSheet();
  navigate(SCREEN.AUTHENTICATION, { authenticationType: 'sign-in', action });
}

import { useState } from 'react';

import { notify, notifyFailure } from '@/design-system/toast';
import { openInTabs, SCREEN, useAppNavigation } from '@/navigation';
import { useSingleRun } from '@/utils/hooks';
import { logger } from '@/utils/logger';

import { saveMortgage } from './save-mortgage';

type Save<Button> = {
  button: Button;
  /** Without one, the home has no mortgage. */
  mortgageEndDate?: string;
  refetch?: boolean;
  successCopy?: string;
  /** Is not called for a press that is dropped because a save is running. */
  onStart: () => void;
  onSaved?: () => void;
};

/** Stores an owner's answer and returns to My Home. `busyButton` is the one whose save is running. */
export function useSaveMortgage<Button extends string>(uprn: string) {
  const navigation = useAppNavigation();
  const [busyButton, setBusyButton] = useState<Button>();

  const save = useSingleRun(
    async ({ button, mortgageEndDate, refetch, successCopy, onStart, onSaved }: Save<Button>) => {
      const hasMortgage = mortgageEndDate !== undefined;
      setBusyButton(button);
      onStart();

      try {
        await saveMortgage({ hasMortgage, uprn, ...(hasMortgage && { mortgageEndDate }) }, { refetch });
      } catch (error) {
        setBusyButton(undefined);
        notifyFailure();
        logger.error(error instanceof Error ? error.message : String(error), {
          uprn,
          userHasMortgage: hasMortgage,
        });
        return;
      }

      onSaved?.();
      setBusyButton(undefined);
      // Somebody who went elsewhere while waiting is not pulled away from there.
      if (navigation.isFocused()) openInTabs(SCREEN.MY_HOME);
      notify({ type: 'success', heading: successCopy || 'Property added' });
    },
  );

  return { save, busyButton };
}

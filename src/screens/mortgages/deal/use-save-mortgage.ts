import { useWhereabouts } from '@/features/common/whereabouts';
import { useSave } from '@/features/common/saving';
import { openInTabs, SCREEN } from '@/navigation';
import { getShownUprn } from '@/services/current-user';

import { saveMortgage } from './save-mortgage';

type Save<Button> = {
  button: Button;
  /** Without one, the home has no mortgage. */
  mortgageEndDate?: string;
  successCopy?: string;
  /** Is not called for a press that is dropped because a save is running. */
  onStart: () => void;
  onSaved?: () => void;
};

/** Stores an owner's answer and returns to My Home. `busyButton` is the one whose save is running. */
export function useSaveMortgage<Button extends string>(uprn: string) {
  const { getRecordName } = useWhereabouts();

  const { save, isSaving, args } = useSave(
    async ({ mortgageEndDate, successCopy, onStart, onSaved }: Save<Button>) => {
      const hasMortgage = mortgageEndDate !== undefined;
      onStart();
      await saveMortgage({ hasMortgage, uprn, ...(hasMortgage && { mortgageEndDate }) });
      onSaved?.();
      return successCopy || 'Property added';
    },
    {
      next: () => openInTabs(SCREEN.MY_HOME),
      successToast: (heading) => ({
        when: 'always',
        heading,
        // A link may have asked about another home than the one that My Home is about to show.
        text: getShownUprn() === uprn ? undefined : getRecordName(),
      }),
    },
  );

  return { save, busyButton: isSaving ? args?.[0].button : undefined };
}

import { ActionList, ActionRow } from '@/design-system/action-row';
import { useSheetManager } from '@/design-system/sheet';
import { Text } from '@/design-system/text';
import { TIER_LABELS, TIER_ORDER, type PreferenceTier, type SmartTagKey } from '@/services/search-profile';

export const TAG_TIER_ACTION_SHEET_ID = 'tag-tier-action-sheet';

type Props = {
  tag: SmartTagKey;
  currentTier: PreferenceTier;
  onChangeTier: (tag: SmartTagKey, tier: PreferenceTier) => void;
  onRemove: (tag: SmartTagKey) => void;
};

declare module '@/design-system/sheet' {
  interface SheetPayloads {
    [TAG_TIER_ACTION_SHEET_ID]: Props;
  }
}

export function TagTierActionSheetContent({ tag, currentTier, onChangeTier, onRemove }: Props) {
  const { hideSheet } = useSheetManager();

  function moveTo(tier: PreferenceTier) {
    onChangeTier(tag, tier);
    hideSheet();
  }

  function remove() {
    onRemove(tag);
    hideSheet();
  }

  return (
    <ActionList>
      {TIER_ORDER.filter((tier) => tier !== currentTier).map((tier) => (
        <ActionRow
          key={tier}
          testID={`move-to-${tier}`}
          icon={TIER_ORDER.indexOf(tier) < TIER_ORDER.indexOf(currentTier) ? 'arrowUp' : 'arrowDown'}
          label={
            <>
              Move to &apos;<Text fontFamily="bodySemiBold">{TIER_LABELS[tier]}</Text>&apos;
            </>
          }
          aria-label={`Move to ${TIER_LABELS[tier]}`}
          onPress={() => moveTo(tier)}
        />
      ))}
      <ActionRow
        testID="remove-preference"
        icon="bin"
        label="Remove this preference"
        aria-label="Remove this preference"
        isDestructive
        onPress={remove}
      />
    </ActionList>
  );
}

import type { CSSProperties } from 'react';

import { useIsDrawn } from '@/utils/hooks';

import type { ChoiceDialogProps } from './types';

const UNSEEN: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  opacity: 0,
  cursor: 'pointer',
  fontSize: 16,
};

export function ChoiceDialog({
  labels,
  selectedIndex,
  onSelect,
  onFocusChange,
  accessibilityLabel,
  color,
  backgroundColor,
  testID,
}: ChoiceDialogProps) {
  // The lists are long, and none is seen before its select is opened: the first frame needs the chosen entry only.
  const hasList = useIsDrawn();

  return (
    <select
      data-testid={testID}
      aria-label={accessibilityLabel}
      value={selectedIndex}
      onChange={(event) => onSelect(Number(event.target.value))}
      onFocus={() => onFocusChange(true)}
      onBlur={() => onFocusChange(false)}
      style={{ ...UNSEEN, color, backgroundColor }}
    >
      {/* A select reports changes only: without this blank, its first entry could never be picked. */}
      {selectedIndex < 0 && <option value={-1} disabled hidden />}
      {labels.map(
        (label, index) =>
          (hasList || index === selectedIndex) && (
            <option key={index} value={index} data-testid={label}>
              {label}
            </option>
          ),
      )}
    </select>
  );
}

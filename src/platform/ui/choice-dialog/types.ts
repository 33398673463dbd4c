/** An unseen layer over its parent that opens the system's list of choices when pressed. */
export type ChoiceDialogProps = {
  labels: readonly string[];
  /** -1 while nothing has been chosen. */
  selectedIndex: number;
  onSelect: (index: number) => void;
  onFocusChange: (isFocused: boolean) => void;
  /** What is being chosen. */
  accessibilityLabel: string;
  color: string;
  backgroundColor: string;
  testID: string;
};

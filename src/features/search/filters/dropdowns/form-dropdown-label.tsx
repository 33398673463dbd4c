import { FilterRow, FilterWrapper, type CaptionProps } from '../rows';

type Props = CaptionProps & {
  selectedLabel: string;
  isSelected: boolean;
  onPress?: () => void;
  isLabelBold?: boolean;
};

/** The row that heads a dropdown and sums up its choice. */
export function FormDropdownLabel({ onPress, ...row }: Props) {
  return (
    <FilterWrapper onPress={onPress} isExpanded={row.isSelected}>
      <FilterRow {...row} testID={row.label} />
    </FilterWrapper>
  );
}

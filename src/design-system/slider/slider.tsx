import { useTheme } from '@/design-system/theme';
import { RangeInput, type RangeInputProps } from '@/platform/ui/range-input';

export type SliderProps = Omit<RangeInputProps, 'step' | 'height' | 'color' | 'trackColor'> & {
  step?: number;
};

/** Picks one number of a range. The caller holds the value. */
export function Slider({ step = 1, ...props }: SliderProps) {
  const { colors, sizes } = useTheme();

  return (
    <RangeInput
      {...props}
      step={step}
      height={sizes.L200}
      color={colors.brandPrimary}
      trackColor={colors.graphicDividerDefault}
    />
  );
}

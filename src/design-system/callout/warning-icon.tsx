import { Circle, Path, Svg } from 'react-native-svg';

import { useTheme } from '@/design-system/theme';

type Props = { width?: number; height?: number; color?: string };

export function WarningIcon({ width = 24, height = 24, color }: Props) {
  const { colors } = useTheme();
  const paint = color ?? colors.feedbackWarningGraphic;

  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" aria-hidden>
      <Path
        d="M12 2 1 21h22zM12 9v5"
        fill="none"
        stroke={paint}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={12} cy={17} r={1} fill={paint} />
    </Svg>
  );
}

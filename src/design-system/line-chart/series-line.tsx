import { area, curveCatmullRom, curveLinear, line } from 'd3-shape';
import { useId } from 'react';
import { Circle, Defs, G, LinearGradient, Path, Stop } from 'react-native-svg';

import { useTheme } from '@/design-system/theme';

import type { ChartSeries, PlotBounds, Point } from './lay-out-chart';
import { useMovingPoints } from './use-moving-points';

const DOT_RADIUS = 5;

type Props = Pick<ChartSeries, 'color' | 'variant'> & { points: readonly Point[]; plot: PlotBounds };

export function SeriesLine({ color, variant, plot, ...props }: Props) {
  const { colors } = useTheme();
  const fadeId = `fade-${useId().replace(/\W/g, '')}`;
  const points = useMovingPoints(props.points);
  const pairs = points.map(({ x, y }): [number, number] => [x, y]);
  const isArea = variant === 'area';

  return (
    <G>
      {isArea && (
        <>
          <Defs>
            <LinearGradient id={fadeId} gradientUnits="userSpaceOnUse" x1={0} x2={0} y1={0} y2={plot.bottom}>
              <Stop offset={0} stopColor={colors.palette.purple} stopOpacity={0.8} />
              <Stop offset={1} stopColor={colors.palette.purple} stopOpacity={0} />
            </LinearGradient>
          </Defs>
          <Path d={area().y0(plot.bottom)(pairs) ?? ''} fill={`url(#${fadeId})`} />
        </>
      )}
      <Path
        d={line().curve(isArea ? curveLinear : curveCatmullRom)(pairs) ?? ''}
        fill="none"
        stroke={color}
        strokeWidth={isArea ? 2 : 3}
        strokeLinejoin="round"
      />
      {points.map(({ x, y }, index) => (
        <Circle
          key={index}
          cx={x}
          cy={y}
          r={DOT_RADIUS}
          fill={isArea ? colors.graphicBackgroundDefault : color}
          stroke={color}
          strokeWidth={isArea ? 2 : 0}
        />
      ))}
    </G>
  );
}

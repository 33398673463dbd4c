import { Circle, G, Rect, Text } from 'react-native-svg';

import type { ChartPress, ChartSeries } from '@/design-system/line-chart';
import { useTheme } from '@/design-system/theme';
import { fonts, palette } from '@/design-system/tokens';
import { withSystemFallback } from '@/platform/ui/font-family';
import { formatNumberWithComma } from '@/utils/format';

import { getTooltipPositions, getTooltipSpan, PILL_FONT_SIZE, PILL_HEIGHT } from './graph-geometry';

const PILL_BASELINE = 19;

type Props = { press: ChartPress; series: readonly [searches: ChartSeries, similar: ChartSeries] };

/** A ring on each line, and a pill with its value. */
export function PressMarks({ press, series }: Props) {
  const { index, x, ys, plot } = press;
  const [searchesY = plot.bottom, similarY = plot.bottom] = ys;
  const [searchesTop, similarTop] = getTooltipPositions(searchesY, similarY, plot);
  const [searches, similar] = series;

  return (
    <G>
      <Ring x={x} y={searchesY} color={searches.color} />
      <Ring x={x} y={similarY} color={similar.color} />
      <Tooltip press={press} top={searchesTop} value={searches.values[index]} color={searches.color} />
      <Tooltip press={press} top={similarTop} value={similar.values[index]} color={similar.color} />
    </G>
  );
}

function Ring({ x, y, color }: { x: number; y: number; color: string }) {
  return (
    <G>
      <Circle cx={x} cy={y} r={8} fill={color} opacity={0.8} />
      <Circle cx={x} cy={y} r={4} fill={palette.white} />
    </G>
  );
}

type TooltipProps = { press: ChartPress; top: number; value: number | undefined; color: string };

function Tooltip({ press, top, value = 0, color }: TooltipProps) {
  // White on the light theme's deep colours, dark on the dark theme's pale ones.
  const textColor = useTheme().colors.graphicBackgroundDefault;
  const text = formatNumberWithComma(Math.round(value));
  const { width, centre } = getTooltipSpan(text, press.x, press.plot);

  return (
    <G testID="graph-pill">
      <Rect
        x={centre - width / 2}
        y={top}
        width={width}
        height={PILL_HEIGHT}
        rx={PILL_HEIGHT / 2}
        fill={color}
      />
      <Text
        x={centre}
        y={top + PILL_BASELINE}
        textAnchor="middle"
        fontFamily={withSystemFallback(fonts.body)}
        fontSize={PILL_FONT_SIZE}
        fill={textColor}
      >
        {text}
      </Text>
    </G>
  );
}

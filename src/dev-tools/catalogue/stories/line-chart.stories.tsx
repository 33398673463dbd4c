/*
 * Previews a line chart as a filled area, with a single column, and with two curves on separate
 * scales. The shared args are a complete chart, and the stories replace parts of it.
 */
import { Circle } from 'react-native-svg';

import { LineChart, type LineChartProps } from '@/design-system/line-chart';
import { palette } from '@/design-system/tokens';
import { shortenPrice } from '@/utils/format';

import { defineStories } from '../define-stories';

/**
 * Values pair with columns by position, so 'Mar 25' is 250e3 and 'Mar 26' is 300e3. The domain
 * leaves room on both sides of the 250e3 to 300e3 range.
 */
const ESTIMATES: LineChartProps = {
  accessibilityLabel: 'Estimates over a year',
  height: 220,
  columns: ['Mar 25', 'Jun 25', 'Sep 25', 'Dec 25', 'Mar 26'].map((label) => ({ label })),
  series: [{ variant: 'area', color: palette.purple, values: [250e3, 262e3, 258e3, 281e3, 300e3] }],
  leftAxis: { domain: [200e3, 350e3], format: shortenPrice },
};

/**
 * In TwoScales the first curve runs from 100 to 200 within 90 to 210, the second from 3 to 7
 * within 2 to 8; on one scale the second would lie almost flat.
 */
export const lineChart = defineStories({
  title: 'Line Chart',
  component: LineChart,
  args: ESTIMATES,
  stories: {
    Area: {},
    OnePoint: { args: { columns: [{ label: 'Mar 26' }] } },
    TwoScales: {
      name: 'Two Scales, To Press',
      args: {
        accessibilityLabel: 'Searches and similar homes over a year',
        xLabelSize: 10,
        series: [
          { variant: 'curve', color: palette.purple, values: [100, 150, 130, 200, 180] },
          { variant: 'curve', color: palette.blueT0, values: [7, 5, 6, 3, 4], axis: 'right' },
        ],
        leftAxis: { domain: [90, 210], format: String },
        rightAxis: { domain: [2, 8], format: String },
        // Draws one dot for each y, all at the same x.
        renderPress: ({ x, ys }) =>
          ys.map((y, index) => <Circle key={index} cx={x} cy={y} r={8} fill={palette.orange} />),
      },
    },
  },
});

import { __iconData as banknote } from 'lucide-react-native/icons/banknote';
import { __iconData as calculator } from 'lucide-react-native/icons/calculator';
import { __iconData as chartLine } from 'lucide-react-native/icons/chart-line';
import { __iconData as chartNoAxesColumnDecreasing } from 'lucide-react-native/icons/chart-no-axes-column-decreasing';
import { __iconData as chartNoAxesColumnIncreasing } from 'lucide-react-native/icons/chart-no-axes-column-increasing';
import { __iconData as chartNoAxesCombined } from 'lucide-react-native/icons/chart-no-axes-combined';
import { __iconData as chartPie } from 'lucide-react-native/icons/chart-pie';
import { __iconData as circlePoundSterling } from 'lucide-react-native/icons/circle-pound-sterling';
import { __iconData as gem } from 'lucide-react-native/icons/gem';
import { __iconData as poundSterling } from 'lucide-react-native/icons/pound-sterling';
import { __iconData as receiptPoundSterling } from 'lucide-react-native/icons/receipt-pound-sterling';
import { __iconData as trendingDown } from 'lucide-react-native/icons/trending-down';

import { outline } from './glyph';

export const moneyIcons = {
  barChartDown: outline(chartNoAxesColumnDecreasing),
  barChartUp: outline(chartNoAxesColumnIncreasing),
  calculator: outline(calculator),
  equityDiamondIcon: outline(gem),
  equityLineChart: outline(chartNoAxesCombined),
  equityPieChart: outline(chartPie),
  equityPoundIcon: outline(poundSterling),
  equityPoundIconCircled: outline(circlePoundSterling),
  lineGraphSmall: outline(chartLine),
  money: outline(banknote),
  pie: outline(chartPie),
  price: outline(circlePoundSterling),
  priceDrop: outline(trendingDown),
  receipt: outline(receiptPoundSterling),
};

import Svg, { Path } from 'react-native-svg';

import { palette } from '@/design-system/tokens';

import type { Drawing } from '../drawing';

type Layer = [fill: string, path: string];

/** A small picture in its own colours, on a 48 by 48 grid. */
function pictogram(...layers: Layer[]): Drawing {
  return function Pictogram(props) {
    return (
      <Svg width={48} height={48} viewBox="0 0 48 48" {...props}>
        {layers.map(([fill, path]) => (
          <Path key={path} d={path} fill={fill} />
        ))}
      </Svg>
    );
  };
}

const DISC = 'M24 0a24 24 0 1 0 0 48 24 24 0 0 0 0-48z';

const pieChart = (most: string, second: string, third: string) =>
  pictogram(
    [most, 'M22 7a19 19 0 1 0 13.4 32.4L22 26z'],
    [second, 'M26 3v19h19A19 19 0 0 0 26 3z'],
    [third, 'M27 26l11.5 11.5A17 17 0 0 0 44 26z'],
  );

export const pictograms = {
  housePictogram: pictogram(
    [palette.purpleT3, DISC],
    [palette.white, 'M14 23l10-9 10 9v12H14z'],
    [palette.purple, 'M24 10l14 12.5-2 2.2L24 14 12 24.7l-2-2.2z'],
    [palette.orangeT1, 'M21 35v-6a3 3 0 0 1 6 0v6z'],
  ),
  mapPictogram: pictogram(
    [palette.greenT3, 'M3 14l14-4 14 4 14-4v29l-14 4-14-4-14 4z'],
    [palette.greenT2, 'M17 10l14 4v29l-14-4z'],
    [palette.purple, 'M24 3a10 10 0 0 0-10 10c0 7 10 17 10 17s10-10 10-17A10 10 0 0 0 24 3z'],
    [palette.white, 'M24 9a4 4 0 1 0 0 8 4 4 0 0 0 0-8z'],
  ),
  notificationOnOrange: pictogram(
    [palette.orange, 'M18 39a6 6 0 0 0 12 0z'],
    [
      palette.orangeT1,
      'M24 4a13 13 0 0 0-13 13c0 9-3 12-5 15a3 3 0 0 0 2 4h32a3 3 0 0 0 2-4c-2-3-5-6-5-15A13 13 0 0 0 24 4z',
    ],
  ),
  pieChartColor: pieChart(palette.purple, palette.orangeT2, palette.maroonT2),
  pieChartPurple: pieChart(palette.purple, palette.purpleT1, palette.purpleT2),
  buyerDemandMissingData: pictogram(
    [palette.purpleT2, 'M5 44V30h8v14zM16 44V35h8v9zM27 44V38h8v6z'],
    [palette.purple, 'M26 3a13 13 0 1 0 7 24l8.5 8.5a2.1 2.1 0 0 0 3-3L36.2 24A13 13 0 0 0 26 3z'],
    [palette.white, 'M26 6.5a9.5 9.5 0 1 0 0 19 9.5 9.5 0 0 0 0-19z'],
    [palette.orangeT1, 'M20 15h2.5v2.5H20zM24.7 15h2.5v2.5h-2.5zM29.4 15h2.5v2.5h-2.5z'],
  ),
};

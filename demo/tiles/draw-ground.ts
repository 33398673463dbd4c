/*
 * Paints the land surface from the bottom up: fields and woods, towns, parks, trees, houses and
 * minor streets. The zoom decides how much of this is made, in steps set by showsStreets and
 * FIRST_ZOOM_OF. Plots come from districtsIn, are filtered to those in sight, and are then sorted
 * by use into a few large paths. The same blocks serve for streets, houses and garden trees, so
 * these line up.
 */
import { group, join, line, ROUND, shape } from '../svg';
import type { Stretch } from './atlas/lines';
import { SETTLEMENTS } from './atlas/settlements';
import { drawBuildings, drawTrees } from './draw-close-up';
import { byColour, type Palette } from './palettes';
import {
  blocksOf,
  course,
  districtsIn,
  isInSight,
  outlineOf,
  showsStreets,
  type Plot,
  type Quad,
} from './plots';
import { overlaps, trace, traceAreas, type View } from './view';

const FIRST_ZOOM_OF = { plotStreets: 12, blocks: 13, buildings: 15 };

type RoadSize = { widthKm: number; leastPixels: number };

/** A road at its true width, but never too thin to see. */
export function drawRoads(
  view: View,
  data: string,
  { widthKm, leastPixels }: RoadSize,
  colour: string,
  edge: string,
) {
  // Edge and surface come back apart so that a caller can lay down all edges before any surface;
  // otherwise an edge would cut across each junction. The edge is 1.4 pixels wider, which leaves
  // 0.7 showing on either side, and is false for roads of 1.8 pixels or less.
  const pixels = Math.max(leastPixels, widthKm * view.scale);
  return {
    edge: pixels > 1.8 && line(data, edge, pixels + 1.4, ROUND),
    surface: line(data, colour, pixels, ROUND),
  };
}

function tracePlots(view: View, quads: Quad[]): string {
  return traceAreas(
    view,
    quads.map((quad) => outlineOf(view, quad)),
  );
}

const quadsOf = (plots: Plot[], use: Plot['use']) =>
  plots.filter((plot) => plot.use === use).map(({ quad }) => quad);

/**
 * From afar an aerial map keeps three fields in seven. Seven has no factor in common with the six
 * aerial field colours, so this thinning does not favour some colours over others.
 */
function drawCountry(view: View, palette: Palette, plots: Plot[]): string {
  const hedge =
    view.zoom >= FIRST_ZOOM_OF.blocks
      ? { stroke: palette.hedgerow, 'stroke-width': Math.max(0.7, view.scale * 0.005) }
      : {};
  // From afar a drawn map shows no fields, and an aerial one needs only some for its texture.
  const fields = plots.filter(
    ({ use, seed }) =>
      use === 'field' && (view.zoom >= FIRST_ZOOM_OF.plotStreets || (palette.isAerial && seed % 7 < 3)),
  );
  return join(
    byColour(palette.fields, fields).map(([colour, some]) =>
      shape(tracePlots(view, quadsOf(some, 'field')), colour, hedge),
    ),
    shape(tracePlots(view, quadsOf(plots, 'wood')), palette.wood),
  );
}

function drawTownOutlines(view: View, palette: Palette): string {
  const towns = SETTLEMENTS.filter(({ bounds }) => overlaps(bounds, view, 0));
  return shape(
    traceAreas(
      view,
      towns.map(({ outline }) => outline),
    ),
    palette.town,
  );
}

function streetBlocks(view: View, homes: Plot[]): Quad[] {
  if (view.zoom < FIRST_ZOOM_OF.plotStreets) return [];
  if (view.zoom < FIRST_ZOOM_OF.blocks) return quadsOf(homes, 'homes');
  // A plot in sight can still have blocks that are not, so the blocks are tested again.
  return homes.flatMap(blocksOf).filter((quad) => isInSight(view, quad));
}

/** Fields, woods, towns and their streets. No house is built on one of the `obstacles`. */
export function drawGround(view: View, palette: Palette, obstacles: Stretch[]): string {
  const districts = districtsIn(view);
  const plots = districts.flatMap((district) => district.plots).filter(({ quad }) => isInSight(view, quad));
  const country = drawCountry(view, palette, plots);
  // Below zoom 11 districtsIn knows no towns and yields no homes, so towns appear here only as
  // outlines.
  if (!showsStreets(view)) return group({ opacity: 0.45 }, country) + drawTownOutlines(view, palette);

  const blocks = streetBlocks(
    view,
    plots.filter(({ use }) => use === 'homes'),
  );
  const streets = tracePlots(view, blocks);
  const lanes = join(
    districts.flatMap((district) => district.lanes).map((lane) => trace(view, course(view, lane))),
  );
  // The least width of a lane grows from 0.7 pixels at zoom 11 to 1.9 at 13, where lanes first get
  // an edge.
  const roads = [
    drawRoads(
      view,
      streets,
      { widthKm: 0.008, leastPixels: view.zoom < 14 ? 0.7 : 1.7 },
      palette.street,
      palette.kerb,
    ),
    drawRoads(
      view,
      lanes,
      { widthKm: 0.011, leastPixels: 0.7 + (view.zoom - 11) * 0.6 },
      palette.street,
      palette.kerb,
    ),
  ];
  const hasBuildings = view.zoom >= FIRST_ZOOM_OF.buildings;
  // Later items cover earlier ones, so streets stay visible over roofs and trees. Garden trees are
  // drawn on aerial maps only.
  return join(
    country,
    view.zoom < FIRST_ZOOM_OF.plotStreets
      ? drawTownOutlines(view, palette)
      : shape(tracePlots(view, quadsOf(plots, 'homes')), palette.town),
    shape(tracePlots(view, quadsOf(plots, 'park')), palette.park),
    hasBuildings &&
      drawTrees(
        view,
        palette,
        plots.filter(({ use }) => use === 'park' || use === 'wood'),
        palette.isAerial ? blocks : [],
      ),
    hasBuildings && drawBuildings(view, palette, blocks, obstacles),
    // From higher up, a dashed band along each street passes for its roofs.
    !hasBuildings &&
      palette.isAerial &&
      line(streets, palette.roofs[0] ?? palette.street, view.scale * 0.042, {
        'stroke-dasharray': '2.2 1.2',
        opacity: 0.75,
      }),
    roads.map(({ edge }) => edge),
    roads.map(({ surface }) => surface),
  );
}

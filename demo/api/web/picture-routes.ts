import { drawPicture, encodePhoto } from '../../pictures';
import { CACHE_FOR_GOOD, HttpError, type Exchange, type Reply, type Route } from '../../server';
import { drawStaticMap, drawTile, type MapKind } from '../../tiles';
import { readNumber, readPosition, readWholeNumber } from './parameters';

const MAP_KINDS: readonly MapKind[] = ['light', 'dark', 'satellite'];
const MAX_SIDE = 8192;
const MAX_ZOOM = 22;

/** A development server draws with whatever the code says now, so nothing may be kept for long. */
const CACHING = process.env.APP_PROXY ? 'max-age=10' : CACHE_FOR_GOOD;

function svg(drawing: string | null): Reply {
  if (!drawing) throw new HttpError(404, 'There is no such picture.');
  return {
    status: 200,
    headers: { 'content-type': 'image/svg+xml', 'cache-control': CACHING },
    body: drawing,
  };
}

/** A photo as JPEG, if the request accepts that, as a browser's does. Any other request gets the drawing. */
async function picture(
  { request, params: { name = '' } }: Exchange,
  width?: number,
  height?: number,
): Promise<Reply> {
  const acceptsPhotos = /image\/(\*|jpeg)/.test(request.headers.accept ?? '');
  const photo = acceptsPhotos ? encodePhoto(name, width, height) : null;
  if (!photo) return svg(drawPicture(name, width, height));
  return {
    status: 200,
    headers: { 'content-type': 'image/jpeg', 'cache-control': CACHING, vary: 'accept' },
    body: await photo,
  };
}

const readSide = (name: string, text: string | undefined) => readWholeNumber(name, text, 1, MAX_SIDE);

function readKind(url: URL): MapKind {
  const text = url.searchParams.get('kind') || 'light';
  const kind = MAP_KINDS.find((known) => known === text);
  if (!kind) throw new HttpError(400, `"kind" is one of ${MAP_KINDS.join(', ')}.`);
  return kind;
}

/** The real service takes style rules. Here any rule that recolours the ground asks for the dark map. */
function readPictureKind({ searchParams }: URL): MapKind {
  if (searchParams.get('maptype') === 'satellite') return 'satellite';
  return searchParams.getAll('style').some((rule) => rule.includes('geometry|color:')) ? 'dark' : 'light';
}

export const pictureRoutes: Route[] = [
  {
    method: 'GET',
    path: /^\/images\/(?<name>[^/]+)$/,
    answer: (exchange) => picture(exchange),
  },
  {
    method: 'GET',
    // "u" is for uncropped: the whole 3:2 picture, as large as fits into the size.
    path: /^\/images\/u\/(?<width>[^/]+)\/(?<height>[^/]+)\/(?<name>[^/]+)$/,
    answer(exchange) {
      const { width, height } = exchange.params;
      return picture(exchange, Math.min(readSide('width', width), readSide('height', height) * 1.5));
    },
  },
  {
    method: 'GET',
    path: /^\/images\/(?<width>[^/]+)\/(?<height>[^/]+)\/(?<name>[^/]+)$/,
    answer(exchange) {
      const { width, height } = exchange.params;
      return picture(exchange, readSide('width', width), readSide('height', height));
    },
  },
  {
    method: 'GET',
    path: /^\/tiles\/(?<z>[^/]+)\/(?<x>[^/]+)\/(?<y>[^/]+)\.svg$/,
    answer({ params, url }) {
      const z = readWholeNumber('z', params.z, 0, MAX_ZOOM);
      const x = readWholeNumber('x', params.x, 0, 2 ** z - 1);
      const y = readWholeNumber('y', params.y, 0, 2 ** z - 1);
      return svg(drawTile(z, x, y, readKind(url)));
    },
  },
  {
    method: 'GET',
    path: '/maps/api/staticmap',
    answer({ url }) {
      const [width, height] = url.searchParams.get('size')?.split('x') ?? [];
      return svg(
        drawStaticMap({
          ...readPosition(url.searchParams.get('center')),
          zoom: readNumber('zoom', url.searchParams.get('zoom') || '15', 0, MAX_ZOOM),
          width: readSide('width', width),
          height: readSide('height', height),
          kind: readPictureKind(url),
          pinColor: url.searchParams.get('markers')?.match(/color:0x([\da-f]{6})/i)?.[1],
        }),
      );
    },
  },
];

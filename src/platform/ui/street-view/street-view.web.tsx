import { useId, useRef, type PointerEvent } from 'react';

import type { StreetViewKind, StreetViewProps } from './types';

export const STREET_VIEW_KIND: StreetViewKind = 'drawing';

const HOUSE_WIDTH = 150;
const HEIGHT = 600;
const GROUND = 380;

const HOUSES = [
  { wall: '#c8775c', door: '#236184', height: 170 },
  { wall: '#f1e6d2', door: '#8046f1', height: 190 },
  { wall: '#d9b98a', door: '#0a5f41', height: 170 },
  { wall: '#bcd3dc', door: '#911e55', height: 180 },
  { wall: '#b5654f', door: '#322744', height: 190 },
  { wall: '#ecd0cb', door: '#2c8096', height: 170 },
];
const STREET_LENGTH = HOUSES.length * HOUSE_WIDTH;

/** The panorama service needs a key and a network, so the browser draws a street that can be dragged along. */
export function StreetView(_props: StreetViewProps) {
  const id = useId();
  const street = useRef<SVGPatternElement>(null);
  const drag = useRef({ pointerX: 0, offset: 0 });

  function follow({ buttons, clientX, currentTarget }: PointerEvent<SVGSVGElement>) {
    if (!buttons) return;
    drag.current.offset += ((clientX - drag.current.pointerX) * HEIGHT) / currentTarget.clientHeight;
    drag.current.pointerX = clientX;
    street.current?.setAttribute('x', String(drag.current.offset % STREET_LENGTH));
  }

  return (
    <svg
      role="img"
      aria-label="Drawing of a street"
      viewBox={`0 0 1 ${HEIGHT}`}
      onPointerDown={({ clientX }) => (drag.current.pointerX = clientX)}
      onPointerMove={follow}
      style={{ position: 'absolute', width: '100%', height: '100%', cursor: 'grab', touchAction: 'none' }}
    >
      <pattern ref={street} id={id} width={STREET_LENGTH} height={HEIGHT} patternUnits="userSpaceOnUse">
        <path d="M40 96a20 20 0 0 1 24-26 28 28 0 0 1 54 4 12 12 0 0 1 6 22z" fill="#fff" />
        <path d="M470 66a16 16 0 0 1 20-22 24 24 0 0 1 46 4 10 10 0 0 1 4 18z" fill="#fff" />
        <path d="M760 120a18 18 0 0 1 22-24 26 26 0 0 1 50 4 11 11 0 0 1 5 20z" fill="#fff" />
        {HOUSES.map((house, index) => (
          <House key={house.wall} {...house} left={index * HOUSE_WIDTH} />
        ))}
        <path
          d={`M25 ${GROUND + 96}H${STREET_LENGTH}`}
          stroke="#f7f6f5"
          strokeWidth={5}
          strokeDasharray="50"
        />
      </pattern>
      <Band top={0} fill="#cfe8f5" />
      <Band top={GROUND} fill="#d8d4cd" />
      <Band top={GROUND + 28} fill="#b4b0aa" />
      <Band top={GROUND + 34} fill="#6b6b75" />
      <Band top={0} fill={`url(#${id})`} />
    </svg>
  );
}

/** From `top` down to the foot of the picture, and wider than any window. */
function Band({ top, fill }: { top: number; fill: string }) {
  return <rect x={-4000} y={top} width={8000} height={HEIGHT} fill={fill} />;
}

function House({ left, wall, door, height }: (typeof HOUSES)[number] & { left: number }) {
  const upstairs = 22 - height;
  const windows = [
    [24, upstairs],
    [90, upstairs],
    [90, -74],
  ];

  return (
    <g transform={`translate(${left} ${GROUND})`}>
      <rect x={14} y={-height - 58} width={20} height={30} fill="#9c5a46" />
      <rect y={-height - 38} width={HOUSE_WIDTH} height={38} fill="#55536a" />
      <rect y={-height} width={HOUSE_WIDTH} height={height} fill={wall} />
      {windows.map(([x, y]) => (
        <path
          key={`${x} ${y}`}
          d={`M${x} ${y}h36v46h-36zm0 23h36`}
          fill="#7fa3b8"
          stroke="#fff"
          strokeWidth={3}
        />
      ))}
      <rect x={24} y={-74} width={36} height={73} rx={2} fill={door} stroke="#fff" strokeWidth={3} />
      <circle cx={52} cy={-36} r={2} fill="#ffcd1a" />
      <rect x={74} y={-18} width={68} height={20} rx={9} fill="#4b9066" />
    </g>
  );
}

import { memo } from 'react';

import { DynamicMap, type DynamicMapProps } from './dynamic-map';
import { StaticMap, type StaticMapProps } from './static-map';

type MapProps = ({ type: 'static' } & StaticMapProps) | ({ type?: 'dynamic' } & DynamicMapProps);

/** The map of one place, as a picture or live. */
export const Map = memo(function Map(props: MapProps) {
  if (props.type === 'static') return <StaticMap {...props} />;

  const { type: _type, ...liveProps } = props;
  return <DynamicMap {...liveProps} />;
});

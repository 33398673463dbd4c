/*
 * Draws one widget for each partner offer, in the server's order, each inside a `ShownOnce` named
 * by its position.
 */
import type { StaticWidgetFragment } from '@/graphql';
import { ShownOnce } from '@/services/analytics';

import { StaticWidget } from './static-widget';

type Props = { staticWidgets: readonly StaticWidgetFragment[] | null; screen: string; section: string };

export function StaticWidgetsContainer({ staticWidgets, ...place }: Props) {
  // A null list gives undefined, so nothing is drawn.
  return staticWidgets?.map((config, index) => (
    <ShownOnce key={index} keptAs={`partner widget ${index}`}>
      <StaticWidget config={config} {...place} />
    </ShownOnce>
  ));
}

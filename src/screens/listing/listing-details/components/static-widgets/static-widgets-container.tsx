import type { StaticWidgetFragment } from '@/graphql';

import { StaticWidget } from './static-widget';

type Props = { staticWidgets: readonly StaticWidgetFragment[] | null; screen: string; section: string };

export function StaticWidgetsContainer({ staticWidgets, ...place }: Props) {
  return staticWidgets?.map((config, index) => <StaticWidget key={index} config={config} {...place} />);
}

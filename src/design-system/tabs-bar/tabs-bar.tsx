import { BlockTabBar } from './block-tab-bar';
import { DefaultTabBar } from './default-tab-bar';
import { PillTabBar } from './pill-tab-bar';
import type { PagePosition, TabRoute } from './tab-route';

export type TabsVariant = 'default' | 'block' | 'pills';

type Props = {
  routes: readonly TabRoute[];
  activeKey: string;
  onTabPress: (key: string) => void;
  variant?: TabsVariant;
  /** Moves the underline of the default bar. */
  position?: PagePosition;
  /** Pills only. */
  compact?: boolean;
};

/** The bar alone: its owner keeps the active tab and draws the content. */
export function TabsBar({ routes, activeKey, onTabPress, variant, position, compact }: Props) {
  const index = routes.findIndex((route) => route.key === activeKey);
  if (variant === 'block') return <BlockTabBar routes={routes} activeIndex={index} onTabPress={onTabPress} />;

  const bar = { routes, activeIndex: Math.max(index, 0), onTabPress };
  return variant === 'pills' ? (
    <PillTabBar {...bar} compact={compact} />
  ) : (
    <DefaultTabBar {...bar} position={position} />
  );
}

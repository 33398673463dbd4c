import { useState, type ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { TabView } from 'react-native-tab-view';

import { TabsBar, type TabRoute, type TabsVariant } from '@/design-system/tabs-bar';
import { IsTabOpenContext } from '@/utils/hooks';

const FILL = { flex: 1 };

/** A listener cannot stop the switch. */
type TabPressEvent<Route = TabRoute> = {
  route: Route;
  preventDefault: () => void;
  defaultPrevented: false;
};

type Props<Route> = {
  routes: Route[];
  renderScene: (scene: { route: Route }) => ReactNode;
  /** Called for presses only, not for swipes. */
  onTabPress?: (event: TabPressEvent<Route>) => void;
  variant?: TabsVariant;
  swipeEnabled?: boolean;
  lazy?: boolean;
  initialTabIndex?: number;
};

export function Tabs<Route extends TabRoute>({
  routes,
  renderScene,
  onTabPress,
  variant,
  swipeEnabled = true,
  lazy,
  initialTabIndex = 0,
}: Props<Route>) {
  const { width } = useWindowDimensions();
  const [index, setIndex] = useState(initialTabIndex);

  const pressTab = (key: string) => {
    const route = routes.find((candidate) => candidate.key === key);
    if (!route) return;
    onTabPress?.({ route, preventDefault: () => {}, defaultPrevented: false });
    setIndex(routes.indexOf(route));
  };

  return (
    <TabView
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      renderScene={(scene) => {
        const isOpen = scene.route.key === routes[index]?.key;
        return (
          // In the browser the Tab key would walk into a page out of sight, and drag that into view.
          <View style={FILL} {...{ inert: !isOpen }}>
            <IsTabOpenContext value={isOpen}>{renderScene(scene)}</IsTabOpenContext>
          </View>
        );
      }}
      swipeEnabled={swipeEnabled}
      lazy={lazy}
      initialLayout={{ width }}
      renderTabBar={({ position }) => (
        <TabsBar
          variant={variant}
          routes={routes}
          activeKey={routes[index]?.key ?? ''}
          position={position}
          onTabPress={pressTab}
        />
      )}
    />
  );
}

Tabs.Bar = TabsBar;

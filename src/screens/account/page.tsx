import type { ReactElement, ReactNode } from 'react';

import { Column } from '@/design-system/layout';
import { MovingArea } from '@/design-system/pressable';
import { RecyclingList } from '@/design-system/recycling-list';
import { Container, Screen } from '@/design-system/screen';
import { space } from '@/design-system/tokens';

const SAFE_AREA_EDGES = ['bottom'] as const;

/** The frame of a screen behind the Account tab: one scrolling column under the header. */
export function Page({ testID, children }: { testID?: string; children: ReactNode }) {
  return (
    <Screen preset="scroll" safeAreaEdges={SAFE_AREA_EDGES} testID={testID}>
      <Container stretch={false}>
        <Column gap="S400" padding="S400" marginBottom="S400">
          {children}
        </Column>
      </Container>
    </Screen>
  );
}

type ListPageProps<Item> = {
  testID: string;
  items: readonly Item[];
  getKey: (item: Item) => string;
  /** A row takes other items over as the list scrolls, so what belongs to an item must not be its state. */
  renderItem: (item: Item) => ReactElement;
  header: ReactNode;
  footer?: ReactNode;
};

/** The same column for any number of cards, of which only those near the window are drawn. */
export function ListPage<Item>({ testID, items, getKey, renderItem, header, footer }: ListPageProps<Item>) {
  return (
    <Screen safeAreaEdges={SAFE_AREA_EDGES} testID={testID}>
      {/* A late list would put the switches of another card under the finger. */}
      <MovingArea layout={items.map(getKey).join()}>
        <RecyclingList
          testID={`${testID}-list`}
          data={items}
          keyExtractor={getKey}
          renderItem={({ item }) => <PageRow>{renderItem(item)}</PageRow>}
          ListHeaderComponent={<PageRow>{header}</PageRow>}
          ListFooterComponent={footer ? <PageRow>{footer}</PageRow> : null}
          contentContainerStyle={LIST_CONTENT}
        />
      </MovingArea>
    </Screen>
  );
}

// The list takes plain styles only.
const LIST_CONTENT = { paddingTop: space.S400, paddingBottom: space.S400 };

const PageRow = ({ children }: { children: ReactNode }) => (
  <Container stretch={false}>
    <Column gap="S400" paddingHorizontal="S400" marginBottom="S400">
      {children}
    </Column>
  </Container>
);

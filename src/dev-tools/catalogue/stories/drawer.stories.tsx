/*
 * Previews a drawer with three heights around a list of a hundred rows. Pressing a row puts its
 * label in state, which hides the list and draws a scroll view of filler in the same drawer; the
 * close button clears the state and the list shows again. A button outside the drawer moves it
 * through the ref. The ground view fills its parent and clips whatever reaches past it.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import {
  Drawer,
  DrawerList,
  DrawerScrollView,
  useDrawerPosition,
  type DrawerProps,
  type DrawerRef,
} from '@/design-system/drawer';
import { Column } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';

import { defineStories } from '../define-stories';
import { FILLER } from './samples';

const ROWS = Array.from({ length: 100 }, (_, index) => `Row ${index + 1}`);

/** A list whose rows open in its place, and which is found again as it was left. */
function SampleDrawer(props: Pick<DrawerProps, 'heights' | 'initialIndex'>) {
  // Null until the drawer has mounted, hence the optional call in the button's handler.
  const drawer = useRef<DrawerRef>(null);
  const position = useDrawerPosition();
  // Holds the label of the open row, such as "Row 7", or undefined while the list shows. The list
  // stays rendered with isHidden set, because taking it out of the tree would throw its state
  // away.
  const [openRow, setOpenRow] = useState<string>();

  return (
    <View style={styles.ground}>
      <Button variant="unfilled" size="small" onPress={() => drawer.current?.moveTo(0)}>
        Lower the drawer
      </Button>
      <Drawer {...props} ref={drawer} position={position} testID="sample-drawer">
        {openRow && (
          <DrawerScrollView>
            <Column paddingHorizontal="S400" gap="S200">
              <Button variant="outlined" onPress={() => setOpenRow(undefined)}>{`Close ${openRow}`}</Button>
              {FILLER}
            </Column>
          </DrawerScrollView>
        )}
        <DrawerList
          isHidden={openRow !== undefined}
          data={ROWS}
          renderItem={({ item }) => (
            <Pressable role="button" focusRing="inside" onPress={() => setOpenRow(item)} style={styles.row}>
              <Text>{item}</Text>
            </Pressable>
          )}
        />
      </Drawer>
    </View>
  );
}

/**
 * The initial index counts into heights from zero, so 1 picks '45%', and moveTo(0) in the
 * component picks 60.
 */
export const drawer = defineStories({
  title: 'Drawer',
  height: 360,
  component: SampleDrawer,
  args: { heights: [60, '45%', '80%'], initialIndex: 1 },
  stories: { ThreeHeights: {} },
});

const styles = StyleSheet.create(({ colors, space }) => ({
  ground: { flex: 1, overflow: 'hidden', backgroundColor: colors.graphicBackgroundSubtleBrand },
  row: { paddingHorizontal: space.S400, paddingVertical: space.S300 },
}));

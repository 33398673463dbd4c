import { useState, type ReactNode } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';

import { LineageProvider, useInspectionLayer } from '@/design-system/inspection';
import { Pressable } from '@/design-system/pressable';
import { getTheme } from '@/design-system/theme';
import { space, timing } from '@/design-system/tokens';

import { AccordionIcon } from './accordion-icon';

const CLIP = { overflow: 'hidden', transitionProperty: 'height', transitionDuration: timing.quick } as const;

export type AccordionItem = { header: ReactNode; expandedContent: ReactNode };

export function Accordion({ header, expandedContent, id }: AccordionItem & { id: number | string }) {
  const [isOpen, setIsOpen] = useState(false);
  const [contentHeight, setContentHeight] = useState(0);

  const inspectionLayer = useInspectionLayer('Accordion', () => [
    { category: 'space', name: 'paddingVertical', value: space.S200 },
    { category: 'space', name: 'paddingHorizontal', value: space.S400 },
    { category: 'colors', name: 'accordionBorderDefault', value: getTheme().colors.accordionBorderDefault },
  ]);

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height > 0) setContentHeight(layout.height);
  };

  return (
    <View>
      <LineageProvider name="Accordion">
        <Pressable
          testID={`header-${id}`}
          role="button"
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.header}
        >
          <AccordionIcon isOpen={isOpen} />
          <View style={styles.title}>{header}</View>
        </Pressable>
        <Animated.View style={[CLIP, { height: isOpen ? contentHeight : 0 }]}>
          {/* Closes on a press too, but is no button: its text and links stay readable one by one. */}
          <Pressable
            testID={`expanded-content-${id}`}
            feedback="none"
            accessible={false}
            tabIndex={-1}
            aria-hidden={!isOpen}
            onPress={() => setIsOpen(false)}
            onLayout={measure}
            style={styles.content(isOpen)}
          >
            {expandedContent}
          </Pressable>
        </Animated.View>
      </LineageProvider>
      {inspectionLayer}
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  header: {
    flexDirection: 'row',
    gap: theme.space.S400,
    paddingVertical: theme.space.S200,
    paddingHorizontal: theme.space.S400,
  },
  title: { flex: 1, justifyContent: 'center' },
  // Out of the flow, so that it keeps its own height while it is clipped.
  content: (isOpen: boolean) => ({
    position: 'absolute',
    left: 0,
    right: 0,
    paddingVertical: theme.space.S200,
    paddingHorizontal: theme.space.S400,
    // Clipped links would still take the keyboard's focus.
    _web: { visibility: isOpen ? 'visible' : 'hidden', transition: `visibility ${timing.quick}ms` },
  }),
}));

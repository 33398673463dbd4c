import { Fragment } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Stack } from '@/design-system/layout';
import { useTheme } from '@/design-system/theme';

import { Accordion, type AccordionItem } from './accordion';

export function AccordionList({ items }: { items: readonly AccordionItem[] }) {
  const { isDark } = useTheme();

  return (
    <Stack gap="S200" style={styles.list}>
      {items.map((item, index) => (
        <Fragment key={`accordion-${index}`}>
          <View style={styles.line(isDark)} />
          <Accordion id={index} header={item.header} expandedContent={item.expandedContent} />
        </Fragment>
      ))}
    </Stack>
  );
}

const styles = StyleSheet.create((theme) => ({
  list: { flexGrow: 1, width: '100%' },
  line: (isDark: boolean) => ({
    height: 1,
    // The accordion's own token has no dark value, and vanishes on the dark background.
    backgroundColor: isDark ? theme.colors.graphicDividerSubtle : theme.colors.accordionBorderDefault,
  }),
}));

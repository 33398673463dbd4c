import { memo, useDeferredValue } from 'react';
import { StyleSheet } from 'react-native-unistyles';

import { Container } from '@/design-system/screen';

import type { ListingSectionProps } from '../section-props';
import { LISTING_SECTIONS, type PageSection } from '../sections';
import { TakenOutWhenDeep } from '../viewport';

export function ListingSections(props: ListingSectionProps) {
  const isFirstFrame = useDeferredValue(false, true);

  return (
    <TakenOutWhenDeep>
      {LISTING_SECTIONS.filter(({ isAboveFold }) => isAboveFold || !isFirstFrame).map((section) => (
        <Section key={section.name} section={section} {...props} />
      ))}
    </TakenOutWhenDeep>
  );
}

const Section = memo(function Section({
  section: { Content, isFullWidth },
  ...props
}: ListingSectionProps & { section: PageSection }) {
  if (isFullWidth) return <Content {...props} />;

  return (
    <Container stretch={false} style={styles.column}>
      <Content {...props} />
    </Container>
  );
});

const styles = StyleSheet.create((theme) => ({
  column: { paddingHorizontal: theme.space.S400 },
}));

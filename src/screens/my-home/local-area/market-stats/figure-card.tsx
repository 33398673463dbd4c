import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Column } from '@/design-system/layout';
import { Skeleton } from '@/design-system/skeleton';
import { Text } from '@/design-system/text';

import { SectionCard } from '../../components/section-card';

type FrameProps = { title: string; head: ReactNode; children: ReactNode; testID?: string };

function Frame({ title, head, children, testID }: FrameProps) {
  return (
    <SectionCard variant="outlined" testID={testID}>
      <Column gap="S100">
        <Text role="heading" fontGroup="whisk" fontFamily="bodySemiBold">
          {title}
        </Text>
        {head}
      </Column>
      <View style={styles.box}>{children}</View>
    </SectionCard>
  );
}

type Props = Omit<FrameProps, 'head'> & { figure: string; caption: string };

/** One large figure with its caption, above a tinted box for the children. */
export function FigureCard({ figure, caption, ...props }: Props) {
  const head = (
    <>
      <Text fontGroup="toaster" fontFamily="bodySemiBold">
        {figure}
      </Text>
      <Footnote>{caption}</Footnote>
    </>
  );
  return <Frame {...props} head={head} />;
}

export function Footnote({ children }: { children: ReactNode }) {
  return (
    <Text fontGroup="fork" style={styles.footnote}>
      {children}
    </Text>
  );
}

export function SkeletonCard({ title }: { title: string }) {
  const head = (
    <>
      <Skeleton width={100} height={40} />
      <Skeleton width="80%" height={20} />
    </>
  );
  return (
    <Frame testID="average-days-on-market-loading" title={title} head={head}>
      <Skeleton width={120} height={24} />
      <Skeleton width="90%" height={20} />
      <Skeleton width={150} height={24} />
      <Skeleton width="70%" height={20} />
    </Frame>
  );
}

const styles = StyleSheet.create(({ colors, radii, space }) => ({
  box: {
    gap: space.S300,
    padding: space.S400,
    borderRadius: radii[400],
    backgroundColor: colors.graphicBackgroundAccent,
  },
  footnote: { color: colors.textBody2 },
}));

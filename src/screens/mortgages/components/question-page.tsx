import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';

import { Screen } from '@/design-system/screen';

const MAX_WIDTH = 620;
const NO_INDICATOR = { showsVerticalScrollIndicator: false };

type Props = { children: ReactNode; buttons: ReactNode; testID?: string };

/** A question that scrolls, over a bar of buttons that stays. */
export function QuestionPage({ children, buttons, testID }: Props) {
  const { bottom } = useSafeAreaInsets();

  return (
    <View testID={testID} style={styles.frame}>
      <Screen preset="scroll" ScrollViewProps={NO_INDICATOR} contentContainerStyle={styles.fill}>
        <View style={[styles.column, styles.question]}>{children}</View>
      </Screen>
      <View style={styles.bar(bottom)}>
        <View style={[styles.column, styles.buttons]}>{buttons}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, space }) => ({
  frame: { flex: 1, backgroundColor: colors.graphicBackgroundDefault },
  fill: { flexGrow: 1 },
  column: { width: '100%', maxWidth: MAX_WIDTH, alignSelf: 'center', padding: space.S400 },
  question: { flexGrow: 1, gap: space.S400 },
  bar: (inset: number) => ({
    paddingBottom: inset,
    borderTopWidth: borderWidths[100],
    borderColor: colors.graphicDividerSubtle,
  }),
  buttons: { gap: space.S200 },
}));

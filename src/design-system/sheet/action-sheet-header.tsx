import { View } from 'react-native';

import { BackButton, Header } from '@/design-system/header';
import { leadReaderIntoSheet } from '@/platform/ui/screen-reader';

import { useSheetManager } from './global-sheet-context';

export function ActionSheetHeader({ title }: { title: string }) {
  const { hideSheet } = useSheetManager();

  return (
    <View testID="action-sheet-header">
      <Header
        title={title}
        titleRef={leadReaderIntoSheet}
        titleTestID="action-sheet-header-title"
        backgroundColor="transparent"
        safeAreaEdges={[]}
        RightActionComponent={
          <BackButton
            icon="close"
            accessibilityLabel="Close"
            accessibilityHint="Closes the sheet"
            testID="action-sheet-header-close-button"
            onPress={hideSheet}
          />
        }
      />
    </View>
  );
}

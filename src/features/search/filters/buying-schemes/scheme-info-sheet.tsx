import BottomSheet from '@gorhom/bottom-sheet';
import { Modal, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { StyleSheet } from 'react-native-unistyles';

import { Button, ButtonVariants } from '@/design-system/button';
import { Row } from '@/design-system/layout';
import { SheetBackdrop } from '@/design-system/sheet-host';
import { Text } from '@/design-system/text';
import { IS_TABLET } from '@/platform/system/device';

const TITLE = 'Savings filter';
const SNAP_POINTS = [IS_TABLET ? '20%' : '30%'];

export function SchemeInfoSheet({ onClose }: { onClose: () => void }) {
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={TITLE}
      onRequestClose={onClose}
    >
      {/* A modal is a window of its own, which the app's gesture root does not reach. */}
      <GestureHandlerRootView>
        <BottomSheet
          snapPoints={SNAP_POINTS}
          enableDynamicSizing={false}
          enablePanDownToClose
          handleComponent={null}
          backgroundComponent={null}
          backdropComponent={SheetBackdrop}
          accessible={false}
          accessibilityRole={null}
          accessibilityLabel={null}
          onClose={onClose}
        >
          <View style={styles.sheet}>
            <Row align="center" justify="space-between">
              <Text role="heading" fontGroup="mug" fontFamily="bodySemiBold">
                {TITLE}
              </Text>
              <Button
                icon="close"
                variant={ButtonVariants.UNFILLED}
                accessibilityLabel="Close"
                onPress={onClose}
              />
            </Row>
            <Text style={styles.text}>
              This filter only shows homes with Own New - Rate Reducer and Deposit Unlock buying schemes.
            </Text>
          </View>
        </BottomSheet>
      </GestureHandlerRootView>
    </Modal>
  );
}

const styles = StyleSheet.create((theme) => ({
  sheet: {
    flex: 1,
    gap: theme.space.S200,
    paddingTop: theme.space.S200,
    paddingLeft: theme.space.S400,
    paddingRight: theme.space.S100,
    borderTopLeftRadius: theme.radii[500],
    borderTopRightRadius: theme.radii[500],
    backgroundColor: theme.colors.graphicBackgroundDefault,
  },
  text: { paddingRight: theme.space.S300 },
}));

/*
 * Thanks the user after feedback has been sent, and offers a button to the Account tab. It is a
 * full screen of its own with a scrolling layout, and covers the safe areas at the top and bottom.
 */
import { useWindowDimensions } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Illustration, PictureRoom } from '@/design-system/illustration';
import { Container, CONTAINER_CONTENT_MAX_WIDTH, Screen } from '@/design-system/screen';
import { Text } from '@/design-system/text';
import { space } from '@/design-system/tokens';
import { FEEDBACK_FORM_TEXT } from '@/features/account/feedback';
import { openInTabs, SCREEN } from '@/navigation';

export function FeedbackSent() {
  const { title, description, cta } = FEEDBACK_FORM_TEXT.success;
  // The picture gets the window's width, up to the maximum of the container, less the padding on
  // both sides. The `2 * space.S400` below mirrors the padding of `column`, so the two have to
  // change together.
  const { width } = useWindowDimensions();

  return (
    <Screen preset="scroll" safeAreaEdges={['top', 'bottom']} contentContainerStyle={styles.content}>
      <Container stretch={false} style={styles.column}>
        <PictureRoom width={Math.min(width, CONTAINER_CONTENT_MAX_WIDTH) - 2 * space.S400}>
          <Illustration name="passwordResetSuccess" width="100%" height="100%" />
        </PictureRoom>
        <Text isReadNext role="alert" fontGroup="plate" fontFamily="bodySemiBold" align="center">
          {title}
        </Text>
        <Text align="center">{description}</Text>
        <Button onPress={() => openInTabs(SCREEN.ACCOUNT)}>{cta}</Button>
      </Container>
    </Screen>
  );
}

/**
 * Both levels grow to fill the screen, which lets the column centre its content; on a small screen
 * the content can still become taller and scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  column: { flexGrow: 1, justifyContent: 'center', gap: space.S400, padding: space.S400 },
});

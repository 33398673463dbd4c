import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Illustration } from '@/design-system/illustration';
import { Column } from '@/design-system/layout';
import { Screen } from '@/design-system/screen';
import { Text } from '@/design-system/text';
import { sizes } from '@/design-system/tokens';
import { FEEDBACK_FORM_TEXT } from '@/features/account/feedback';
import { openInTabs, SCREEN } from '@/navigation';

export function FeedbackSent() {
  const { title, description, cta } = FEEDBACK_FORM_TEXT.success;

  return (
    <Screen preset="scroll" safeAreaEdges={['top', 'bottom']} contentContainerStyle={styles.centred}>
      <Column gap="S400" padding="S400" style={styles.column}>
        <Illustration name="passwordResetSuccess" width="100%" height={sizes.XL100} />
        <Text role="alert" fontGroup="plate" fontFamily="bodySemiBold" align="center">
          {title}
        </Text>
        <Text align="center">{description}</Text>
        <Button onPress={() => openInTabs(SCREEN.ACCOUNT)}>{cta}</Button>
      </Column>
    </Screen>
  );
}

const styles = StyleSheet.create({
  centred: { flexGrow: 1, justifyContent: 'center' },
  column: { width: '100%', maxWidth: sizes.XL700, alignSelf: 'center' },
});

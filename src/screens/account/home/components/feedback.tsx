import { useState } from 'react';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Icon } from '@/design-system/icon';
import { Column, Row } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { SCREEN, useAppNavigation } from '@/navigation';
import { requestStoreReview } from '@/platform/system/store-review';
import { trackEvent } from '@/services/analytics';

import { LANDING_TAXONOMY } from '../../account-events';

const FACE_SIZE = 62;

const TELL_MORE =
  'Selects this rating and shows an option to send more detailed feedback about your experience';

const FACES = [
  { mood: 'sad', icon: 'emojiSad', label: 'Give negative feedback', hint: TELL_MORE },
  { mood: 'neutral', icon: 'emojiNeutral', label: 'Give neutral feedback', hint: TELL_MORE },
  {
    mood: 'happy',
    icon: 'emojiHappy',
    label: 'Give positive feedback',
    hint: 'Prompts the user to rate the app in the app store',
  },
] as const;

type Mood = (typeof FACES)[number]['mood'];

/** The mood is not sent: it only chooses between a rating in the store and our own feedback form. */
export function Feedback() {
  const [selected, setSelected] = useState<Mood>();

  function select(mood: Mood) {
    setSelected(mood);
    trackEvent({ eventName: 'Feedback Click', taxonomy: LANDING_TAXONOMY });
  }

  return (
    <Column testID="account-screen-feedback" gap="S400" style={styles.block}>
      <Text role="heading" fontGroup="whisk" fontFamily="bodySemiBold" align="center">
        Tell us about your experience
      </Text>
      <Row justify="space-evenly">
        {FACES.map(({ mood, icon, label, hint }) => (
          <Pressable
            key={mood}
            testID={`rating-${mood}`}
            role="button"
            aria-label={label}
            aria-selected={mood === selected}
            accessibilityHint={hint}
            onPress={() => select(mood)}
          >
            <Icon name={icon} size={FACE_SIZE} opacity={selected && mood !== selected ? 0.4 : 1} />
          </Pressable>
        ))}
      </Row>
      {selected === 'happy' && <AskForRating onDecline={() => setSelected(undefined)} />}
      {selected && selected !== 'happy' && <AskForMore />}
    </Column>
  );
}

function AskForRating({ onDecline }: { onDecline: () => void }) {
  function openStoreRating() {
    trackEvent({ eventName: 'Rating Clickout', taxonomy: LANDING_TAXONOMY });
    return requestStoreReview();
  }

  return (
    <Column testID="app-store-rating" gap="S300">
      <Text align="center">Thanks! Would you mind rating us?</Text>
      <Button
        testID="rate-button"
        accessibilityLabel="Give us a rating"
        accessibilityHint="Allows the user to give a rating on the appstore"
        onPress={openStoreRating}
      >
        Give us a rating
      </Button>
      <Button
        variant="unfilled"
        accessibilityLabel="Do not give us a rating"
        accessibilityHint="Skips the appstore rating feedback"
        onPress={onDecline}
      >
        No, thanks
      </Button>
    </Column>
  );
}

function AskForMore() {
  const navigation = useAppNavigation();

  return (
    <Column testID="leave-feedback" gap="S300">
      <Text align="center">{"We're sorry you've not had a great experience, we'd love to hear more!"}</Text>
      <Button
        testID="feedback-button"
        startIcon="mail"
        accessibilityLabel="Give feedback"
        accessibilityHint="Opens the feedback form to allow the user to give more detailed feedback about their experience"
        onPress={() => navigation.navigate(SCREEN.FEEDBACK)}
      >
        Help us to improve
      </Button>
    </Column>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, space }) => ({
  block: {
    padding: space.S500,
    borderRadius: radii[500],
    borderWidth: borderWidths[100],
    borderColor: colors.graphicDividerSubtle,
    backgroundColor: colors.graphicBackgroundDefault,
  },
}));

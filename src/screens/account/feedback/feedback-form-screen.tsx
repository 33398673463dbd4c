/*
 * Shows the feedback form for a category and, once it is sent, a thank-you page in its place. The
 * message is worked out on each render from the category, the chosen feature and the typed text.
 * That one value both enables the button and is what gets sent, so the two cannot disagree.
 */
import { useState } from 'react';

import { Button } from '@/design-system/button';
import { Info } from '@/design-system/callout';
import { useHeader } from '@/design-system/header';
import { RadioList } from '@/design-system/radio-button';
import { Text } from '@/design-system/text';
import { FEEDBACK_FORM_TEXT, isValidMessage, MessageInput, sendFeedback } from '@/features/account/feedback';
import type { SCREEN, ScreenProps } from '@/navigation';

import { Page } from '../page';
import { FeedbackSent } from './feedback-sent';

/**
 * `needsMessage` marks the choices that say too little by themselves and ask for the user's own
 * words. For the rest a message is built from `value`, which is also sent as the feature tag.
 */
const FEATURE_OPTIONS = [
  { label: 'Dark mode', value: 'dark_mode' },
  { label: 'Draw search area on map', value: 'draw_map_search' },
  { label: 'Commercial search', value: 'commercial_search' },
  { label: 'Overseas search', value: 'overseas_search' },
  { label: 'Shared saved listings', value: 'saved_listings_shared' },
  { label: 'Notes on listings', value: 'saved_listings_notes' },
  { label: 'Search filters', value: 'search_filters', needsMessage: true },
  { label: 'Other', value: 'other', needsMessage: true },
];

export function FeedbackFormScreen({ route, navigation }: ScreenProps<typeof SCREEN.FEEDBACK_FORM>) {
  const { category, title } = route.params;
  const [choice, setChoice] = useState<string | null>(null);
  const [typed, setTyped] = useState<string>();
  const [isSent, setIsSent] = useState(false);

  useHeader({ title: title || 'Share your feedback' }, [title]);

  const isFeatureRequest = category === 'feature';
  const feature = FEATURE_OPTIONS.find(({ value }) => value === choice);
  // What was typed under another choice stays for the user's return to it, but is neither checked nor sent.
  const showsMessage = !isFeatureRequest || feature?.needsMessage;
  // Choosing "Dark mode" gives "Feature Request - dark_mode". Before a choice this is undefined,
  // which is no valid message, so the button of a feature request starts out disabled.
  const request = feature && `Feature Request - ${feature.value}`;
  const message = showsMessage ? typed : request;

  function submit() {
    if (!isValidMessage(message)) return;
    sendFeedback(message, { category, ...(feature && { feature: feature.value }) });
    setIsSent(true);
    // The thank-you page replaces the form without any navigation, so the header of the form would
    // stay above it unless it is hidden here.
    navigation.setOptions({ headerShown: false });
  }

  if (isSent) return <FeedbackSent />;

  const { bug } = FEEDBACK_FORM_TEXT;
  return (
    <Page>
      <Text>{isFeatureRequest ? FEEDBACK_FORM_TEXT.feature.description : bug.description}</Text>
      {isFeatureRequest ? (
        <RadioList
          question="Feature"
          options={FEATURE_OPTIONS}
          value={choice}
          spacing="S200"
          onSelect={setChoice}
        />
      ) : (
        <Info title={bug.help} content={bug.tips.join('\n')} />
      )}
      {showsMessage && <MessageInput message={typed} onChange={setTyped} testID="feedback-input" />}
      <Button disabled={!isValidMessage(message)} onPress={submit}>
        {FEEDBACK_FORM_TEXT.submit}
      </Button>
    </Page>
  );
}

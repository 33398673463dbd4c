import { useEffect, useState } from 'react';

import { useFetchUser } from '@/services/current-user';
import { AmplitudeFlag, useIsFlagOn } from '@/services/flags';
import { getAnsweredTags, SMART_TAG_DISPLAY_NAMES, SMART_TAG_KEYS } from '@/services/search-profile';

import type { SmartTagPromptItem } from '../feed-item';

/** One question while the app runs, whichever feed asks it. */
let hasAsked = false;

function choosePrompt(userId: number): SmartTagPromptItem | null {
  const answered = getAnsweredTags(userId);
  const tagKey = SMART_TAG_KEYS.find((tag) => !answered.includes(tag));
  return tagKey
    ? { type: 'smart_tag_prompt', tagKey, tagName: SMART_TAG_DISPLAY_NAMES[tagKey], userId }
    : null;
}

/** The feed's question. Once answered it stays, as its own confirmation, until the feed is loaded again. */
export function useSmartTagPromptSource({ refetchTrigger }: { refetchTrigger: number }) {
  const userId = useFetchUser().userResponse?.user?.userId;
  const isOn = useIsFlagOn(AmplitudeFlag.NEW_SEARCH_SCREEN_V3);

  const [{ prompt, lastTrigger }, setState] = useState(() => ({
    prompt: isOn && !hasAsked && typeof userId === 'number' ? choosePrompt(userId) : null,
    lastTrigger: refetchTrigger,
  }));
  if (prompt && lastTrigger !== refetchTrigger) {
    const isAnswered = getAnsweredTags(prompt.userId).includes(prompt.tagKey);
    setState({ prompt: isAnswered ? null : prompt, lastTrigger: refetchTrigger });
  }

  useEffect(() => {
    if (prompt) hasAsked = true;
  }, [prompt]);

  return prompt;
}

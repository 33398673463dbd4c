import { memo, useState } from 'react';
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Pressable } from '@/design-system/pressable';
import { useSheetManager } from '@/design-system/sheet';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import { SCREEN, useSearchNavigation } from '@/navigation';
import { getSearchProfile, setSmartTagScores, type SmartTagKey } from '@/services/search-profile';

import { ChoicePill } from '../../../choice-pill';
import { SMART_TAG_TOOLTIP_ACTION_SHEET_ID } from '../../../preferences';
import { trackSmartTagResponse } from '../feed-analytics';
import { SMART_TAG_ANSWERS, type SmartTagAnswer } from '../smart-tag-answers';
import { Fold } from './fold';

type Props = { tagKey: SmartTagKey; name: string; userId: number };

export const SmartTagPromptCard = memo(function SmartTagPromptCard({ tagKey, name, userId }: Props) {
  // The profile says whether it is answered, also to a second press and to a row that the list has built again.
  const readAnswer = () =>
    SMART_TAG_ANSWERS.find(({ score }) => score === getSearchProfile(userId).smartTags[tagKey]);
  const [answer, setAnswer] = useState(readAnswer);

  function choose(chosen: SmartTagAnswer) {
    if (readAnswer()) return;
    setSmartTagScores(userId, { [tagKey]: chosen.score });
    trackSmartTagResponse(name, chosen);
    setAnswer(chosen);
  }

  return (
    <Fold
      id={tagKey}
      isFolded={answer !== undefined}
      foldedContent={answer && <SmartTagConfirmationCard tagName={name} selectedOption={answer.label} />}
    >
      <Question name={name} onAnswer={choose} />
    </Fold>
  );
});

/** The highlight colour is made for a pale ground, and has no dark form. */
function useHighlight() {
  const { colors, isDark } = useTheme();
  return isDark ? colors.palette.blueT2 : colors.textHighlightDefaultText;
}

function Question({ name, onAnswer }: { name: string; onAnswer: (answer: SmartTagAnswer) => void }) {
  const { showSheet } = useSheetManager();
  const { space } = useTheme();
  const highlight = useHighlight();

  return (
    <View testID="smart-tag-prompt-card" style={[styles.surface, styles.question]}>
      <Arcs />
      <View style={styles.header}>
        <Text fontGroup="fork" align="center" style={styles.secondary}>
          How important is this for you?
        </Text>
        <Text fontGroup="whisk" fontFamily="bodySemiBold" align="center" style={{ color: highlight }}>
          {name}
        </Text>
        <Pressable
          role="button"
          aria-label="Why are we asking this?"
          accessibilityHint="Shows more information about why we are asking for this preference"
          hitSlop={space.S200}
          onPress={() => showSheet(SMART_TAG_TOOLTIP_ACTION_SHEET_ID, { payload: {} })}
          style={styles.why}
        >
          <Icon name="alertInformation" />
        </Pressable>
      </View>
      <View style={styles.answers}>
        {SMART_TAG_ANSWERS.map((answer) => (
          <ChoicePill
            key={answer.label}
            testID={`smart-tag-chip-${answer.label}`}
            label={answer.label}
            accessibilityHint={`Saves your preference for ${name}`}
            hitSlop={0}
            onPress={() => onAnswer(answer)}
            style={styles.answer}
          />
        ))}
      </View>
    </View>
  );
}

function Arcs() {
  const { colors, isDark } = useTheme();
  const stroke = isDark ? colors.palette.whiteA4 : colors.palette.blueT3;
  const pen = { stroke, strokeWidth: 12, strokeLinecap: 'round', fill: 'none' } as const;

  return (
    <>
      <View aria-hidden style={styles.firstArc}>
        <Svg width={35} height={95}>
          <Path d="M0 85A90 90 0 0 0 18 0" {...pen} />
        </Svg>
      </View>
      <View aria-hidden style={styles.lastArc}>
        <Svg width={60} height={95}>
          <Path d="M60 42A80 80 0 0 0 20 95" {...pen} />
        </Svg>
      </View>
    </>
  );
}

function SmartTagConfirmationCard({ tagName, selectedOption }: { tagName: string; selectedOption: string }) {
  const navigation = useSearchNavigation();
  const { colors, sizes } = useTheme();
  const highlight = useHighlight();

  return (
    <Pressable
      role="button"
      aria-label="Open search preferences"
      accessibilityHint="Navigates to search preferences"
      focusRing="inside"
      onPress={() => navigation.navigate(SCREEN.SEARCH_PREFERENCES)}
      style={[styles.surface, styles.confirmation]}
    >
      <Icon name="circleTick" color={highlight} />
      <View style={styles.texts}>
        <Text fontGroup="fork" fontFamily="bodySemiBold">
          Preferences updated
        </Text>
        <Text fontGroup="fork" style={styles.secondary}>{`${tagName} · ${selectedOption}`}</Text>
      </View>
      <Icon name="chevronRight" size={sizes.iconSizeSmall} color={colors.functionalInformation} />
    </Pressable>
  );
}

const styles = StyleSheet.create(({ colors, radii, space }) => ({
  surface: {
    overflow: 'hidden',
    padding: space.S400,
    borderRadius: radii[500],
    backgroundColor: colors.graphicBackgroundSubtle200,
  },
  question: { flexGrow: 1, justifyContent: 'center', gap: space.S300 },
  firstArc: { position: 'absolute', top: 0, left: 0 },
  lastArc: { position: 'absolute', bottom: 0, right: 0 },
  header: { paddingHorizontal: space.M100 },
  why: { position: 'absolute', top: 0, right: 0 },
  answers: { flexDirection: 'row', flexWrap: 'wrap', gap: space.S100 },
  answer: { flexGrow: 1, flexBasis: '48%', paddingHorizontal: space.S100 },
  confirmation: { flexDirection: 'row', alignItems: 'center', gap: space.S300 },
  texts: { flex: 1 },
  secondary: { color: colors.textBody2 },
}));

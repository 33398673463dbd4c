import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Pressable } from '@/design-system/pressable';

const AccessibilityText = {
  sad: 'Give negative feedback',
  neutral: 'Give neutral feedback',
  happy: 'Give positive feedback',
} as const;

const FACES = [
  ['sad', 'emojiSad'],
  ['neutral', 'emojiNeutral'],
  ['happy', 'emojiHappy'],
] as const;

type Sentiment = keyof typeof AccessibilityText;

type Props = { value?: Sentiment; onChange: (sentiment: Sentiment) => void };

export function SentimentRating({ value, onChange }: Props) {
  return (
    <View role="radiogroup" style={styles.row}>
      {FACES.map(([sentiment, icon]) => {
        const choose = () => onChange(sentiment);
        return (
          <Pressable
            key={sentiment}
            testID={`sentiment-${sentiment}`}
            role="radio"
            aria-label={AccessibilityText[sentiment]}
            aria-checked={value === sentiment}
            onPress={choose}
          >
            <Icon name={icon} size={value === sentiment ? 54 : 48} />
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: theme.space.S400 },
}));

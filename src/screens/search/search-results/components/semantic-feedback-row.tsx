import type { ComponentProps } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useColumnCount } from '@/features/listing/grid';
import { useLateModule } from '@/utils/late-modules';

import type { SemanticFeedbackCard } from '../semantic-feedback';

declare module '@/utils/late-modules' {
  interface LateModules {
    SemanticFeedbackCard: typeof SemanticFeedbackCard;
  }
}

type Props = ComponentProps<typeof SemanticFeedbackCard> & {
  /** In a single column only: a grid spaces its own cells. */
  style: StyleProp<ViewStyle>;
};

/** The results are whole without the card, should its code not come. */
const doWithout = () => undefined;

export function SemanticFeedbackRow({ style, ...props }: Props) {
  const Card = useLateModule('SemanticFeedbackCard', doWithout);
  const isAlone = useColumnCount() === 1;
  return Card ? (
    <View style={isAlone && style}>
      <Card {...props} />
    </View>
  ) : null;
}

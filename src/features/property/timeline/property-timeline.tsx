import { memo } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Text } from '@/design-system/text';

import { HistoricEvent } from './historic-event';
import { getHistoricEvents, type HistoryLists } from './historic-events';
import { PROPERTY_TIMELINE_TEST_ID as TEST_ID } from './test-ids';

type Props = HistoryLists & { includeTitle?: boolean; style?: StyleProp<ViewStyle>; testID?: string };

/** A property's past listings and sales. Without any it draws nothing. */
export const PropertyTimeline = memo(function PropertyTimeline({
  includeTitle = true,
  style,
  testID,
  ...lists
}: Props) {
  const events = getHistoricEvents(lists);
  if (events.length === 0) return null;

  return (
    <View testID={testID} style={[styles.frame, style]}>
      <View style={styles.header}>
        {includeTitle && (
          <Text
            testID={TEST_ID.title}
            role="heading"
            fontGroup="whisk"
            fontFamily="bodySemiBold"
            align="center"
          >
            Property timeline
          </Text>
        )}
        <Text fontGroup="fork" align="center" style={styles.disclaimer}>
          Sold prices are provided by Land Registry and may take up to 6 months to appear.
        </Text>
      </View>
      {events.map((event, index) => (
        <HistoricEvent
          key={index}
          testID={TEST_ID.event}
          event={event}
          isLast={index === events.length - 1}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create(({ colors, space }) => ({
  frame: {
    paddingHorizontal: space.S400,
    paddingVertical: space.S500,
    backgroundColor: colors.graphicBackgroundDefault,
  },
  header: { gap: space.S200, marginBottom: space.S500 },
  disclaimer: { color: colors.inputTextPlaceholder },
}));

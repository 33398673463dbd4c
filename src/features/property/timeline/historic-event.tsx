import { AccessibilityInfo, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Row } from '@/design-system/layout';
import { Pill } from '@/design-system/pill';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import { formatKnownPrice } from '@/features/property/model';
import { useIsTablet } from '@/platform/system/device';
import { DATE_FORMAT, tryFormatDate } from '@/utils/format-date';

import { HistoricEventImages } from './historic-event-images';
import { getChangeText, HistoricEventType, type HistoricEventRecord } from './historic-events';
import { HISTORIC_EVENT_TEST_ID as TEST_ID } from './test-ids';

type Props = { event: HistoricEventRecord; isLast: boolean; testID: string };

export function HistoricEvent({ event, isLast, testID }: Props) {
  const { colors, isDark } = useTheme();
  const pillColumn = { width: useIsTablet() ? 100 : 74 };
  const isSale = event.type === HistoricEventType.SALE;
  const date = tryFormatDate(event.date, DATE_FORMAT.MONTH_YEAR);
  const price = formatKnownPrice(event.price);
  const change = getChangeText(event);
  // The functional colours are too deep to be read on the dark ground.
  const rise = isDark ? colors.palette.greenT2 : colors.functionalSuccess;
  const fall = isDark ? colors.palette.redT2 : colors.functionalFailure;

  function announce() {
    const facts = [isSale ? 'sold' : 'listed', date && `in ${date}`, event.price && `at ${price}`];
    AccessibilityInfo.announceForAccessibility(
      `property historical timeline, this property was previously ${facts.filter(Boolean).join(' ')}`,
    );
  }

  return (
    <View testID={testID}>
      <Pressable feedback="none" tabIndex={-1} onPress={announce} style={styles.headline}>
        <Pill
          testID={TEST_ID.pill}
          label={isSale ? 'SOLD' : 'LISTED'}
          variant={isSale ? 'filled' : 'outlined'}
          style={[styles.pill, pillColumn, isSale ? styles.sold : styles.listed]}
          labelStyle={!isSale && styles.listedLabel}
        />
        {date ? (
          <Text testID={TEST_ID.date} fontFamily="bodySemiBold">
            {date}
          </Text>
        ) : null}
        <Text testID={TEST_ID.price} fontFamily="bodySemiBold" style={styles.price}>
          {price}
        </Text>
      </Pressable>
      <Row>
        <View style={pillColumn}>
          {!isLast && <View testID={TEST_ID.divider} style={styles.connector} />}
        </View>
        <View style={styles.details}>
          {change ? (
            <Text
              testID={TEST_ID.price_change}
              fontGroup="fork"
              align="right"
              style={{ color: (event.numericChange ?? 0) > 0 ? rise : fall }}
            >
              {change}
            </Text>
          ) : null}
          {event.uri ? <HistoricEventImages testID={TEST_ID.images} listing={event} uri={event.uri} /> : null}
        </View>
      </Row>
    </View>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, space }) => ({
  headline: { flexDirection: 'row', alignItems: 'center', gap: space.S400, cursor: 'auto' },
  pill: { alignSelf: 'center', paddingHorizontal: 0, borderWidth: borderWidths[100] },
  sold: { borderColor: colors.palette.purpleT3, backgroundColor: colors.palette.purpleT3 },
  listed: { borderColor: colors.brandPrimary },
  listedLabel: { color: colors.brandPrimary },
  price: { marginLeft: 'auto' },
  connector: {
    flexGrow: 1,
    alignSelf: 'center',
    width: borderWidths[100],
    minHeight: space.M300,
    marginVertical: space.S100,
    backgroundColor: colors.palette.neutral2,
  },
  details: { flex: 1 },
}));

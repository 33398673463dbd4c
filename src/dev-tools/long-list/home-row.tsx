import { memo } from 'react';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Image } from '@/design-system/image';
import { Column, Row } from '@/design-system/layout';
import { Pill } from '@/design-system/pill';
import { Text } from '@/design-system/text';
import { notify } from '@/design-system/toast';

import type { SampleHome } from './sample-homes';

type Props = { home: SampleHome; isSaved: boolean; onToggleSaved: (id: number) => void };

export const HomeRow = memo(function HomeRow({ home, isSaved, onToggleSaved }: Props) {
  const { id, photo, price, address, bedrooms } = home;

  return (
    <Row testID="long-list-row" gap="S300" padding="S400" style={styles.row}>
      <Image source={photo} contentFit="cover" style={styles.photo} />
      <Column flex={1} gap="S100">
        <Row align="center" justify="space-between">
          <Text fontGroup="whisk" fontFamily="bodySemiBold">
            {price}
          </Text>
          <Button
            variant="unfilled"
            size="small"
            icon={isSaved ? 'saved' : 'save'}
            accessibilityLabel={`${isSaved ? 'Unsave' : 'Save'} ${address}`}
            onPress={() => onToggleSaved(id)}
          />
        </Row>
        <Text fontGroup="fork" numberOfLines={1}>
          {address}
        </Text>
        <Row align="center" justify="space-between" marginTop="S100">
          <Pill label={`${bedrooms} bed`} startIcon="bed" withBorder style={styles.pill} />
          <Button
            variant="outlined"
            size="small"
            startIcon="mail"
            accessibilityLabel={`Email about ${address}`}
            onPress={() => notify({ type: 'info', heading: address, text: 'This home is only a sample' })}
          >
            Email
          </Button>
        </Row>
      </Column>
    </Row>
  );
});

const styles = StyleSheet.create(({ colors, radii }) => ({
  row: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.graphicDividerSubtle },
  photo: { width: 132, borderRadius: radii[400], backgroundColor: colors.graphicBackgroundAccent },
  pill: { alignSelf: 'center' },
}));

import { memo, useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';

import { Drawer, DrawerList, useDrawerPosition, type DrawerProps } from '@/design-system/drawer';
import { Image } from '@/design-system/image';
import { Column } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { Container } from '@/design-system/screen';
import { Text } from '@/design-system/text';
import { space } from '@/design-system/tokens';
import { PropertyAttributes } from '@/features/listing/card';
import { useIsTablet } from '@/platform/system/device';

import type { MapLocation } from '../locations';
import { useOpenListing } from '../use-open-listing';
import { HEADER_HEIGHT } from './header-left';

const getKey = ({ id }: MapLocation) => id;
const renderItem = ({ item }: { item: MapLocation }) => <LocalActivityMapListItem location={item} />;

export const LocationList = memo(function LocationList({ locations }: { locations: readonly MapLocation[] }) {
  const position = useDrawerPosition();
  const { top, bottom } = useSafeAreaInsets();
  const highest = useWindowDimensions().height - top - HEADER_HEIGHT - space.S200;
  const heights = useMemo((): DrawerProps['heights'] => ['10%', '50%', highest], [highest]);

  return (
    <Drawer testID="local-activity-list" heights={heights} position={position}>
      <Text role="heading" fontGroup="fork" fontFamily="bodySemiBold" align="center" style={styles.count}>
        {locations.length} similar properties
      </Text>
      <DrawerList
        data={locations}
        keyExtractor={getKey}
        renderItem={renderItem}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </Drawer>
  );
});

const LocalActivityMapListItem = memo(function LocalActivityMapListItem({
  location,
}: {
  location: MapLocation;
}) {
  const open = useOpenListing(location, 'List Item Press');
  const { id, image, displayAddress, description } = location;
  const { propertyType, tenure, ...rooms } = location.attributes;
  const picture = { contentFit: 'cover', style: styles.picture(useIsTablet()) } as const;

  return (
    <Container stretch={false}>
      <Pressable
        testID={`location-list-item-${id}`}
        role="button"
        disabled={!open}
        focusRing="inside"
        onPress={open}
        style={styles.row}
      >
        {image ? (
          <Image {...picture} source={image} recyclingKey={id} />
        ) : (
          <Image {...picture} name="imagePlaceHolder" />
        )}
        <Column gap="S060">
          <Text fontGroup="fork" fontFamily="bodySemiBold">
            {displayAddress}
          </Text>
          {description ? (
            <Text fontGroup="fork" style={styles.secondary}>
              {description}
            </Text>
          ) : null}
        </Column>
        <PropertyAttributes attributes={rooms} />
        {propertyType || tenure ? (
          <Text fontGroup="fork">
            {propertyType}
            {propertyType && tenure ? (
              <Text fontGroup="fork" fontFamily="displayBold">
                {' '}
                ·{' '}
              </Text>
            ) : null}
            {tenure}
          </Text>
        ) : null}
      </Pressable>
    </Container>
  );
});

const styles = StyleSheet.create(({ colors, radii }) => ({
  count: { paddingTop: space.S100, paddingBottom: space.S400, color: colors.textBody2 },
  row: {
    gap: space.S200,
    marginHorizontal: space.S400,
    paddingVertical: space.S400,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.graphicDividerDefault,
  },
  picture: (isTablet: boolean) => ({
    width: '100%',
    aspectRatio: isTablet ? 2 : 1.5,
    overflow: 'hidden',
    borderRadius: radii[400],
    backgroundColor: colors.graphicBackgroundAccent,
  }),
  secondary: { color: colors.textBody2 },
}));

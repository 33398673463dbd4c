import { View } from 'react-native';

import { Text } from '@/design-system/text';
import { sizes, space } from '@/design-system/tokens';
import { PropertyAttributes, Tags } from '@/features/listing/card';
import type { RoomCounts, TagInputs } from '@/features/listing/model';

/** The room counts of most homes stay on one line, also on a phone that is 360 wide. */
const ON_ONE_LINE = { columnGap: space.S300 };

type Props = Pick<TagInputs, 'featuredType' | 'isFeatured' | 'isPremium'> & {
  tags?: readonly { content: string }[];
  title: string;
  priceLabel: string;
  attributes: RoomCounts;
};

/** The body of a listing's mini card. */
export function SearchCardContent({
  title,
  priceLabel,
  attributes,
  tags,
  featuredType,
  isFeatured,
  isPremium,
}: Props) {
  // There is room for one kind of tag, and the listing's status says more than its promotion.
  const showsPromotion = !tags?.length;

  return (
    <>
      <Tags
        section="listingStatus"
        tags={tags}
        featuredType={featuredType}
        isFeatured={showsPromotion && isFeatured}
        isPremium={showsPromotion && isPremium}
      />
      <View>
        <Text fontGroup="knife" fontFamily="bodySemiBold" numberOfLines={1}>
          {title}
        </Text>
        <Text fontGroup="whisk" fontFamily="bodySemiBold">
          {priceLabel}
        </Text>
      </View>
      <PropertyAttributes
        attributes={attributes}
        size="small"
        iconSize={sizes.iconSizeSmall}
        style={ON_ONE_LINE}
      />
    </>
  );
}

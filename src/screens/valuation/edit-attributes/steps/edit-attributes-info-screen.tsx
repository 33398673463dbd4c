import { Illustration } from '@/design-system/illustration';
import { Column } from '@/design-system/layout';
import { Text } from '@/design-system/text';

export function EditAttributesInfoScreen() {
  return (
    <>
      <Column align="center" marginVertical="S500">
        <Illustration name="estimateCheckDetails" testID="edit-attributes-image" />
      </Column>
      <Text isReadNext role="heading" fontGroup="mug" fontFamily="bodySemiBold">
        If your property details are incorrect, please update them here.
      </Text>
      <Text>
        Our data comes from regulated sources and Quarvo users. We don’t always have all the info for a
        property and may miss recent changes, like extensions or renovations.
      </Text>
    </>
  );
}

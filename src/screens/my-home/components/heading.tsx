import { Column } from '@/design-system/layout';
import { Text } from '@/design-system/text';

/** The title of a section of a My Home tab. */
export function Heading({ title, subtitle }: { title: string; subtitle?: string }) {
  return (
    <Column paddingHorizontal="S400">
      <Text role="heading" fontGroup="plate" fontFamily="bodySemiBold">
        {title}
      </Text>
      {subtitle ? <Text>{subtitle}</Text> : null}
    </Column>
  );
}

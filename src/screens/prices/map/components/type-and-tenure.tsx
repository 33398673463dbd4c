import { Text, type TextProps } from '@/design-system/text';

type Props = Pick<TextProps, 'fontGroup'> & { propertyType?: string | null; tenure?: string | null };

export function TypeAndTenure({ propertyType, tenure, fontGroup }: Props) {
  const line = [propertyType, tenure].filter(Boolean).join(' · ');
  return line ? <Text fontGroup={fontGroup}>{line}</Text> : null;
}

import { renderDrawing, type DrawingProps } from '@/design-system/icon';

import { logoRegistry, type LogoName } from './logo-registry';

type LogoProps = DrawingProps & { name: LogoName };

const PARTNERS: Record<LogoName, string> = {
  nuskLogo: 'Nusk',
  zavovLogo: 'Zavov',
  electroverseLogo: 'Electroverse',
};

export function Logo({ name, accessibilityLabel = PARTNERS[name], ...props }: LogoProps) {
  return renderDrawing(logoRegistry[name], { ...props, accessibilityLabel });
}

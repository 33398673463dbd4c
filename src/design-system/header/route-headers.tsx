import type { NativeStackHeaderProps } from '@react-navigation/native-stack';

import { BackButton } from './back-button';
import { Header } from './header';

export function RootScreenHeader({ options }: NativeStackHeaderProps) {
  return (
    <Header
      title={options.title ?? ''}
      backgroundColor={options.headerTransparent ? 'transparent' : undefined}
      LeftActionComponent={
        options.headerBackVisible !== false && <BackButton testID="screen-header-back-button" />
      }
    />
  );
}

export function ModalHeader({ options }: NativeStackHeaderProps) {
  return (
    <Header
      title={options.title ?? ''}
      RightActionComponent={
        <BackButton testID="header-close-button" icon="close" accessibilityLabel="Close" />
      }
    />
  );
}

import type { NativeStackHeaderProps } from '@react-navigation/native-stack';

import { BackButton } from './back-button';
import { Header } from './header';

// Where nothing lies below, `back` is missing, and a button would do nothing.

export function RootScreenHeader({ options, back }: NativeStackHeaderProps) {
  return (
    <Header
      title={options.title ?? ''}
      backgroundColor={options.headerTransparent ? 'transparent' : undefined}
      LeftActionComponent={
        back && options.headerBackVisible !== false && <BackButton testID="screen-header-back-button" />
      }
    />
  );
}

export function ModalHeader({ options, back }: NativeStackHeaderProps) {
  return (
    <Header
      title={options.title ?? ''}
      RightActionComponent={
        back && <BackButton testID="header-close-button" icon="close" accessibilityLabel="Close" />
      }
    />
  );
}

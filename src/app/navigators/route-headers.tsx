import { BackButton, Header } from '@/design-system/header';
import { navigateToHomeScreen, useAppNavigation } from '@/navigation';

export function NewListingsHeader() {
  const navigation = useAppNavigation();
  return (
    <Header
      title="New properties"
      RightActionComponent={
        <BackButton
          icon="close"
          accessibilityLabel="Close"
          onPress={() => navigateToHomeScreen(navigation)}
        />
      }
    />
  );
}

export function LeadFormConfirmationScreenHeader() {
  return (
    <Header
      backgroundColor="transparent"
      RightActionComponent={<BackButton icon="close" accessibilityLabel="Close" />}
    />
  );
}

export function MyHomeLocalActivityMapScreenHeader() {
  return <Header backgroundColor="transparent" LeftActionComponent={<BackButton />} />;
}

export function PropertyAddressLookupHeader() {
  return (
    <Header
      title="Address search"
      RightActionComponent={
        <BackButton icon="close" accessibilityLabel="Close" testID="home-values-lookup-screen-back-button" />
      }
    />
  );
}

export function PropertyPickerScreenHeader() {
  return (
    <Header
      title="My Home"
      RightActionComponent={<BackButton icon="close" size="small" accessibilityLabel="Close" />}
    />
  );
}

export function PropertyEvHeader() {
  return <Header LeftActionComponent={<BackButton />} />;
}

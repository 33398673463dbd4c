import { useIsFocused } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { DEFAULT_BUTTON_SIZE } from '@/design-system/button';
import { BackButton, HEADER_ROW_HEIGHT } from '@/design-system/header';
import { Container, Screen } from '@/design-system/screen';
import { Text } from '@/design-system/text';
import { HtmlContent } from '@/features/common/html-content';
import { goBack, type InfoRouteParams, type SCREEN, type ScreenProps } from '@/navigation';
import { useBack } from '@/platform/system/back-button';

import { BuyerDemandInfo } from './components/buyer-demand-info';
import { EstimateCalculationInfo } from './components/estimate-calculation-info';
import { ListingEPCMoreInfo } from './components/listing-epc-more-info';
import { ListingSizeMoreInfo } from './components/listing-size-more-info';
import { PropertyPriceInfo } from './components/property-price-info';

export function InfoScreen({ route: { params } }: ScreenProps<typeof SCREEN.INFO>) {
  useBack(useIsFocused(), goBack);

  return (
    <Screen testID="info-screen" safeAreaEdges={['top']}>
      <View style={styles.header}>
        <View style={styles.counterweight} />
        <Text role="heading" fontGroup="whisk" fontFamily="bodySemiBold" align="center" style={styles.title}>
          {params.title}
        </Text>
        <BackButton icon="close" accessibilityLabel="Close" />
      </View>
      <ScrollView tabIndex={0}>
        <Container stretch={false} style={styles.body}>
          {renderBody(params)}
        </Container>
      </ScrollView>
    </Screen>
  );
}

function renderBody(params: InfoRouteParams) {
  switch (params.type) {
    case 'listing-epc-info':
      return <ListingEPCMoreInfo />;
    case 'listing-size-info':
      return <ListingSizeMoreInfo />;
    case 'property-price-info':
      return <PropertyPriceInfo />;
    case 'html-content':
      return <HtmlContent htmlContent={params.html} style={styles.html} />;
    case 'estimates-calculation':
      return <EstimateCalculationInfo />;
    case 'buyer-demand-info':
      return <BuyerDemandInfo />;
  }
}

const styles = StyleSheet.create((theme, runtime) => ({
  // A long title may need a second line, which the other headers don't give it.
  header: {
    minHeight: HEADER_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: theme.space.S200 - theme.space.S060,
  },
  counterweight: { width: DEFAULT_BUTTON_SIZE, height: DEFAULT_BUTTON_SIZE },
  title: { flex: 1, paddingVertical: theme.space.S300 },
  body: { paddingHorizontal: theme.space.S400, paddingBottom: runtime.insets.bottom + theme.space.S400 },
  html: { marginTop: theme.space.S400 },
}));

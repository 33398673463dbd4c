import type { Ref } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { LISTING_SECTION } from '@/config';
import { Button, ButtonVariants } from '@/design-system/button';
import { Image } from '@/design-system/image';
import { Row } from '@/design-system/layout';
import { openLink } from '@/design-system/link';
import { Container } from '@/design-system/screen';
import { Text } from '@/design-system/text';
import { PartnershipWidgetContainer } from '@/features/common/partnership';
import { trackEvent, type Taxonomy } from '@/services/analytics';
import { formatPrice } from '@/utils/format';

import { getCalculatorConfig, type CalculatorType } from './calculator-config';
import { CalculatorFields } from './calculator-fields';
import { getLender } from './lender';
import { TEST_IDS } from './test-ids';
import { useCalculatorFigures } from './use-calculator-figures';

const LOGO_SIZE = 50;

const RESULT_TEST_IDS: Record<CalculatorType, string> = {
  mortgage: TEST_IDS.calculatorSaleResult,
  remortgage: TEST_IDS.calculatorRemortgageResult,
  rent: TEST_IDS.calculatorRentResult,
};

type Props = {
  /** Is taken once: give the calculator a `key` where the home can change under it. */
  price: number;
  /** With `section`, decides what is worked out. */
  screen?: 'listing-details' | 'property-details';
  section?: string | null;
  analytics?: Taxonomy;
  uprn?: string;
  testID?: string;
  ref?: Ref<View>;
};

function getCalculatorType(screen: Props['screen'], section: Props['section']): CalculatorType {
  if (screen === 'property-details') return 'remortgage';
  return screen === 'listing-details' && section === LISTING_SECTION.TO_RENT ? 'rent' : 'mortgage';
}

export function MortgageCalculator({ price, screen, section, analytics, uprn, testID, ref }: Props) {
  const type = getCalculatorType(screen, section);
  const lender = getLender();
  const { text, defaults, fields } = getCalculatorConfig(type, lender.interestRate, lender.name);
  const figures = useCalculatorFigures(type, price, defaults);
  const buttonVariant =
    Object.values(ButtonVariants).find((known) => known === lender.buttonVariant) ?? ButtonVariants.OUTLINED;

  function onBorrowTap() {
    const taxonomy = { ...(screen && analytics), eventValue: String(figures.percentage ?? 0) };
    trackEvent(
      type === 'remortgage'
        ? { eventName: 'Click Re-mortgage Enquiry', uprn, taxonomy }
        : { eventName: 'Click Mortgage Enquiry', taxonomy },
    );
    openLink(lender.link);
  }

  return (
    <PartnershipWidgetContainer>
      <View ref={ref} importantForAccessibility="no" testID={testID} collapsable={false}>
        <View testID={TEST_IDS.wrapper} style={styles.wrapper}>
          <Container stretch={false} style={styles.content}>
            <Text role="heading" fontGroup="mug" fontFamily="bodySemiBold">
              {text.title}
            </Text>
            <CalculatorFields type={type} fields={fields} figures={figures} />
            <Result type={type} amount={figures.result} caption={text.financeCaption} />
            <Button
              testID={TEST_IDS.borrowButton}
              variant={buttonVariant}
              endIcon={buttonVariant === ButtonVariants.FILLED ? 'iconBrowserLight' : 'iconBrowserDark'}
              accessibilityLabel={text.borrowButtonText}
              accessibilityHint="Navigates away from the app, to the mortgage providers website"
              onPress={onBorrowTap}
            >
              {text.borrowButtonText}
            </Button>
            <Row accessible role="img" aria-label={lender.altText} align="center" justify="center" gap="S200">
              <Text fontGroup="fork" style={styles.quiet}>
                In partnership with
              </Text>
              <Image source={lender.logo} contentFit="contain" style={styles.logo} />
            </Row>
            <Text fontGroup="knife" maxFontSizeMultiplier={1.4} style={styles.disclaimer}>
              {text.disclaimer}
            </Text>
          </Container>
        </View>
      </View>
    </PartnershipWidgetContainer>
  );
}

function Result({
  type,
  amount,
  caption,
}: {
  type: CalculatorType;
  amount: number | undefined;
  caption: string;
}) {
  const words = <Text allowFontScaling={false}>{caption}</Text>;

  return (
    <View testID={RESULT_TEST_IDS[type]} accessible aria-live="polite" style={styles.result}>
      {type === 'rent' && words}
      <Text fontGroup="kettle" fontFamily="bodySemiBold" allowFontScaling={false}>
        {amount === undefined ? '£ -' : formatPrice(amount)}
      </Text>
      {type !== 'rent' && words}
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radii, space }) => ({
  wrapper: {
    padding: space.S400,
    borderRadius: radii[500],
    backgroundColor: colors.brandPrimaryT5,
  },
  content: { gap: space.S300 },
  result: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'center',
    columnGap: space.S200,
  },
  quiet: { color: colors.textBody2 },
  logo: { width: LOGO_SIZE, height: LOGO_SIZE },
  disclaimer: { color: colors.inputTextPlaceholder },
}));

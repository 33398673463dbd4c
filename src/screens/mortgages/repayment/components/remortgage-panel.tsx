/*
 * Explains when to remortgage and offers a button to go on. A tinted preface with a warning sits
 * on top, and the card below overlaps its foot. Whether the question in the card is unfolded is
 * the panel's own state; the button's action comes from the screen.
 */
import { memo, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Icon } from '@/design-system/icon';
import { Column, Row } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { Separator } from '@/design-system/separator';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';

import { Card } from '../../components/card';
import { CardTitle } from './texts';

const ICON_SIZE = 24;

/**
 * Each paragraph serves as its own React key, so no two may be the same.
 */
const ACCORDION_PARAGRAPHS = [
  "You're not usually tied into a new mortgage deal until the day it takes effect.",
  "So if something better comes along before the start date of your new deal, you've got the flexibility to switch.",
  "Just bear in mind even with the quickest lenders it can take a few weeks to arrange a remortgage and you'll move onto your lender's pricey standard variable rate if the process goes beyond your existing deal end date.",
];

/**
 * The screen renders again on each slider step. With memo this panel is skipped then, provided
 * that onPress is the same function as before.
 */
export const RemortgagePanel = memo(function RemortgagePanel({ onPress }: { onPress: () => void }) {
  const { colors } = useTheme();
  // Starts folded, and is lost when the panel unmounts. The screen takes the results away while a
  // field is invalid, so the answer is folded again once they return.
  const [isOpen, setIsOpen] = useState(false);

  // The answer is mounted only while open, so screen readers cannot reach it when folded;
  // aria-expanded tells them which state it is in. The card has to come after the preface in order
  // to be painted over it.
  return (
    <View>
      <Row gap="S300" style={styles.preface}>
        <Icon name="lightBulb" size={ICON_SIZE} />
        <Column flex={1}>
          <Text fontFamily="bodySemiBold">{"Don't get caught out"}</Text>
          <Text fontGroup="fork">
            {
              "To avoid your lender's pricey standard variable rate, make sure you have a new deal in place before your current one ends."
            }
          </Text>
        </Column>
      </Row>
      <Card>
        <Column gap="S100">
          <CardTitle>Remortgaging</CardTitle>
          <Text fontGroup="mug" fontFamily="bodySemiBold">
            How soon should you remortgage?
          </Text>
          <Text>You can usually secure a new deal 6 months before your current one comes to an end.</Text>
        </Column>
        <View>
          <Separator withMargin={false} />
          <Pressable role="button" aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)}>
            <Row align="center" gap="S300" paddingVertical="S400">
              <Icon
                testID="accordion-icon"
                name={isOpen ? 'minus' : 'plus'}
                size={ICON_SIZE}
                color={colors.brandPrimary}
              />
              <Text fontFamily="bodySemiBold">What if I find a better deal?</Text>
            </Row>
          </Pressable>
          {isOpen && (
            <Column gap="S300" marginBottom="S400">
              {ACCORDION_PARAGRAPHS.map((paragraph) => (
                <Text key={paragraph}>{paragraph}</Text>
              ))}
            </Column>
          )}
          <Separator withMargin={false} />
        </View>
        <Button variant="outlined" onPress={onPress}>
          {"I'm ready to remortgage"}
        </Button>
      </Card>
    </View>
  );
});

/**
 * The negative margin pulls the card up by one corner radius, and the extra bottom padding makes
 * up for it. With a radius of 20 and a padding of 16, the padding is 36, of which 20 lies behind
 * the card and 16 stays in view. The two must change together.
 */
const styles = StyleSheet.create(({ colors, radii, space }) => ({
  // Its foot lies behind the card's rounded corners.
  preface: {
    marginBottom: -radii[500],
    padding: space.S400,
    paddingBottom: space.S400 + radii[500],
    borderTopLeftRadius: radii[500],
    borderTopRightRadius: radii[500],
    backgroundColor: colors.brandPrimaryT4,
  },
}));

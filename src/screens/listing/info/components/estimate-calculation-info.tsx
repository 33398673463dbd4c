import { Column } from '@/design-system/layout';
import { List, ListItem } from '@/design-system/list';
import { Text } from '@/design-system/text';

export function EstimateCalculationInfo() {
  return (
    <Column gap="S300" marginTop="S400">
      <Text>
        We use data from a number of trusted sources including HM Land Registry, Royal Mail, Ordnance Survey
        and Registers of Scotland. This helps us provide estimates for over 26 million properties in the UK.
      </Text>
      <Text role="heading" fontGroup="whisk" fontFamily="bodySemiBold">
        The data includes:
      </Text>
      <List variant="unordered">
        <ListItem>Previously sold prices of the property and when it was sold</ListItem>
        <ListItem>Changes in the market value of similar properties sold nearby</ListItem>
        <ListItem>Property features, for example, the number of bedrooms</ListItem>
        <ListItem>Local area information such as schools and crime rates</ListItem>
      </List>
      <Text role="heading" fontGroup="whisk" fontFamily="bodySemiBold">
        The data does not include:
      </Text>
      <List variant="unordered">
        <ListItem>
          Any extra work that has been done to the property and has not been recorded yet (including
          extensions, extra rooms, makeovers)
        </ListItem>
      </List>
      <Text>
        Data is updated monthly. The exact date depends on the source. Our estimate is a guide only. It should
        not be used in place of a valuation by an estate agent. They can view your property and consider
        factors not included in our data to give you a more accurate price.
      </Text>
    </Column>
  );
}

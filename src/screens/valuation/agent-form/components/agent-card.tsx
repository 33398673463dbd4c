import { StyleSheet } from 'react-native-unistyles';

import { Checkbox } from '@/design-system/checkbox';
import { Image } from '@/design-system/image';
import { Column, Row } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { Separator } from '@/design-system/separator';
import { Text } from '@/design-system/text';
import { formatPrice } from '@/utils/format';

import { Hint } from '../../components/hint';
import type { ValuationAgent } from '../agents';

const LEFT = { top: '50%', left: '0%' };

type Props = {
  agent: ValuationAgent;
  isChosen: boolean;
  disabled: boolean;
  onToggle: () => void;
  testID: string;
};

export function AgentCard({ agent, isChosen, disabled, onToggle, testID }: Props) {
  const { name, logo, propertiesListed, averageAskingPrice } = agent;
  const title = (
    <Text fontFamily="bodySemiBold" style={styles.name}>
      {name}
    </Text>
  );

  // The whole card takes a press, but only the box is a control.
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      disabled={disabled}
      onPress={onToggle}
      style={styles.card(isChosen)}
    >
      <Row align="center" justify="space-between" gap="S400">
        {logo ? (
          <Image source={logo} contentFit="contain" contentPosition={LEFT} style={styles.logo} />
        ) : (
          title
        )}
        <Checkbox
          testID={testID}
          accessibilityLabel={name}
          value={isChosen}
          disabled={disabled}
          onValueChange={onToggle}
        />
      </Row>
      <Column>
        {logo && title}
        <Hint>{agent.isVirtualAgent ? 'Local online agent' : agent.fullAddress}</Hint>
      </Column>
      {propertiesListed ? (
        <>
          <Separator withMargin={false} />
          <Figure label="Homes for sale on Quarvo" figure={String(propertiesListed)} />
        </>
      ) : null}
      {averageAskingPrice ? (
        <Figure label="Average asking price" figure={formatPrice(averageAskingPrice)} />
      ) : null}
    </Pressable>
  );
}

function Figure({ label, figure }: { label: string; figure: string }) {
  return (
    <Row justify="space-between" gap="S400">
      <Text fontGroup="fork">{label}</Text>
      <Text fontGroup="fork" fontFamily="bodySemiBold">
        {figure}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, sizes, space }) => ({
  card: (isChosen: boolean) => ({
    gap: space.S200,
    padding: space.S400,
    borderWidth: borderWidths[100],
    borderColor: isChosen ? colors.radioGroupSelectedBackgroundDefault : colors.tableBorderDefault,
    borderRadius: radii[400],
  }),
  logo: { width: sizes.L500, height: sizes.M400 },
  name: { flexShrink: 1 },
}));

import { Text } from '@/design-system/text';

const FAIR_TREATMENT =
  "Estate Agents are legally required to treat all potential buyers fairly, ensuring no one is disadvantaged or misled. By answering these questions, you're signalling that you're a motivated and organised buyer.";
const MORTGAGE_WARNING =
  'Your home/property may be repossessed if you do not keep up repayments on your mortgage.';

export function Terms({ showMortgageWarning = false }: { showMortgageWarning?: boolean }) {
  return (
    <Text fontGroup="spoon">
      {showMortgageWarning ? `${FAIR_TREATMENT}\n\n${MORTGAGE_WARNING}` : FAIR_TREATMENT}
    </Text>
  );
}

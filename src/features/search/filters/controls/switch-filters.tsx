/*
 * Binds on/off filters to switches. `SwitchFilter` reads its filter through `useFilter` and hands
 * the setter straight to the switch, so no state is held here and a change made elsewhere shows as
 * well. The exported controls only fix a label, a filter key and an id.
 */
import type { FilterKeyOf } from '@/state/search-filters';

import { FilterSwitch } from '../rows';
import { useFilter } from '../use-filter';

type Props = {
  label: string;
  /**
   * Only keys of boolean filters fit, because the switch's new value is stored without conversion.
   */
  filter: FilterKeyOf<boolean>;
  /** The start of the row's and the switch's test ids. */
  id: string;
};

function SwitchFilter({ label, filter, id }: Props) {
  const [isOn, setIsOn] = useFilter(filter);

  return (
    <FilterSwitch
      rowTestID={`${id}-toggle`}
      testID={`${id}-checkbox`}
      label={label}
      value={isOn}
      onValueChange={setIsOn}
    />
  );
}

export const BillsIncluded = () => (
  <SwitchFilter label="Bills included" filter="billsIncluded" id="bills-included" />
);

export const ChainFree = () => <SwitchFilter label="Chain-free" filter="chainFree" id="chain-free" />;

/**
 * The id is independent of the filter key: the test ids here are `let-agreed-toggle` and
 * `let-agreed-checkbox`.
 */
export const IncludeRented = () => (
  <SwitchFilter label="Show let or let agreed" filter="includeRented" id="let-agreed" />
);

export const PetsAllowed = () => <SwitchFilter label="Pets allowed" filter="petsAllowed" id="pets-allowed" />;

export const ReducedPriceOnly = () => (
  <SwitchFilter label="Reduced price" filter="reducedPriceOnly" id="reduced-price" />
);

export const UnderOfferOrSold = () => (
  <SwitchFilter label="Under offer or sold STC" filter="underOfferOrSold" id="under-offer-or-sold" />
);

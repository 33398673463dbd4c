import {
  getValue,
  REMOTE_CONFIG_DEFAULT_VALUES,
  RemoteConfigurableFeature,
  type RemoteValues,
} from '@/services/remote-config';

type Lender = RemoteValues[typeof RemoteConfigurableFeature.MORTGAGE_PROVIDER_INFO];

const BUILT_IN_LENDER = JSON.parse(
  REMOTE_CONFIG_DEFAULT_VALUES[RemoteConfigurableFeature.MORTGAGE_PROVIDER_INFO],
) as Lender;

/**
 * The record is typed by hand into a console, so any member may be missing. Without a name or a link it is no
 * lender's, and the built-in one takes its place.
 */
export function getLender(): Partial<Lender> & Pick<Lender, 'name' | 'link' | 'interestRate'> {
  const record: Partial<Lender> = getValue(RemoteConfigurableFeature.MORTGAGE_PROVIDER_INFO);
  const { name, link } = record;
  const interestRate = Number(record.interestRate) || BUILT_IN_LENDER.interestRate;

  return name && link ? { ...record, name, link, interestRate } : { ...BUILT_IN_LENDER, interestRate };
}

import { REACTIVE_VARIABLE } from '@/services/network';

/** Points My Home at a property, or at none. */
export function showHome(uprn: string | undefined): void {
  REACTIVE_VARIABLE.myHome(uprn ? { __typename: 'MyHome', uprn } : undefined);
}

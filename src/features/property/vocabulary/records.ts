import type { MyHomePropertyQuery } from '@/graphql';

/** The home that My Home shows, as its header and every tab receive it. */
export type MyHomeProperty = NonNullable<MyHomePropertyQuery['property']>;

/** The API works the equity out; the app only sends the figures. */
export type EquityRecord = NonNullable<NonNullable<MyHomeProperty['trackedProperty']>['equity']>;

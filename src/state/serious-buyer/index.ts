export * from './answers';
export * from './nusk-lead-data';
export * from './sender-property-status';
export * from './serious-buyer-slice';

export { BuyerDemandScreen } from './buyer-demand-screen';

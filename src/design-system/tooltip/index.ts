export { Tooltip, TooltipTestIDs } from './tooltip';
export { TooltipContext, TooltipProvider, useTooltipContext } from './tooltip-provider';

export { Tooltip } from './tooltip';
export { TooltipProvider, useTooltipContext } from './tooltip-provider';

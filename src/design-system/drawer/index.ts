export { Drawer, type DrawerProps, type DrawerRef } from './drawer';
export { DrawerList, DrawerScrollView } from './drawer-scrollers';
export { FoldsAtTop } from './drawer-chrome';
export { useBlendLine, useDrawerPosition, useIsDrawerAbove } from './drawer-position';

/*
 * Previews what is laid over a screen: a sheet, toasts and a tooltip. Sheets and toasts are raised
 * by a call and not by rendering them, so their previews are buttons that make the call. The
 * sample sheet takes three steps: its id is added to the payload types, its title and content go
 * into an exported table, and the opener shows it by id.
 */
import { Button } from '@/design-system/button';
import { Column } from '@/design-system/layout';
import { ActionSheetHeader, useSheetManager, type SheetTable } from '@/design-system/sheet';
import { Text } from '@/design-system/text';
import { notify, type ToastRequest } from '@/design-system/toast';
import { Tooltip } from '@/design-system/tooltip';

import { defineStories } from '../define-stories';
import { action, FILLER } from './samples';

/**
 * Has to stay a const with a literal value, since its type serves as a computed key in the
 * interface below.
 */
const SAMPLE_SHEET_ID = 'catalogue-sample';

/**
 * Merges the sample id into the sheet module's own interface, so that showSheet and SheetTable
 * accept it. This exists for the type checker alone and adds nothing at run time.
 */
declare module '@/design-system/sheet' {
  interface SheetPayloads {
    [SAMPLE_SHEET_ID]?: object;
  }
}

function SampleSheetContent() {
  return <Column paddingHorizontal="S400">{FILLER}</Column>;
}

/**
 * The entry's getContent returns the component itself, not an element of it.
 */
export const SAMPLE_SHEETS: Partial<SheetTable> = {
  [SAMPLE_SHEET_ID]: { title: 'Sample sheet', getContent: () => SampleSheetContent },
};

/**
 * A component because useSheetManager is a hook. The third argument to showSheet logs 'onHide'
 * when it is called.
 */
function SheetOpener() {
  const { showSheet } = useSheetManager();

  return (
    <Button variant="outlined" onPress={() => showSheet(SAMPLE_SHEET_ID, { payload: {} }, action('onHide'))}>
      Open the sheet
    </Button>
  );
}

export const actionSheet = defineStories({
  title: 'Action Sheet',
  component: ActionSheetHeader,
  args: { title: 'Sort results' },
  stories: {
    Default: {},
    LongTitle: { args: { title: 'Select property relationship type' } },
    WholeSheet: { render: SheetOpener },
  },
});

/**
 * The story's args are the toast request itself and are passed to notify as they are. The visible
 * label is the same in every story, so the accessibility label adds the heading, as in Show
 * "Search saved".
 */
function ToastRaiser(request: ToastRequest) {
  return (
    <Button
      variant="outlined"
      accessibilityLabel={`Show "${request.heading}"`}
      onPress={() => notify(request)}
    >
      Show
    </Button>
  );
}

export const toast = defineStories({
  title: 'Toast',
  isSmall: true,
  component: ToastRaiser,
  args: { type: 'success', heading: 'Search saved' },
  stories: {
    Success: {},
    Error: { args: { type: 'error', heading: 'Something went wrong', text: 'Please try again later' } },
    InfoAtBottom: { args: { type: 'info', heading: 'Property hidden', position: 'bottom' } },
    NotificationsDisabled: { args: { type: 'warnNotificationDisabled', heading: 'Notifications are off' } },
  },
});

/**
 * Pushing the label to the bottom right of the 120-high card leaves space above and to the left
 * for the bubble.
 */
export const tooltip = defineStories({
  title: 'Tooltip',
  height: 120,
  component: Tooltip,
  // The bubble takes no room of its own.
  decorator: ({ children }) => (
    <Column flex={1} align="flex-end" justify="flex-end">
      {children}
    </Column>
  ),
  args: {
    id: 'property-opt-in-tracking',
    children: <Text>Label</Text>,
    content: <Text>Lorem ipsum dolor sit amet, consectetur adipiscing elit</Text>,
    onPress: action('onPress'),
  },
  stories: { Basic: {} },
});

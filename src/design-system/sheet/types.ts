import type { ReactNode } from 'react';

/**
 * The payload of each sheet, by id. A feature adds its own beside the content:
 *
 *     declare module '@/design-system/sheet' {
 *       interface SheetPayloads {
 *         [SORT_RESULTS_ACTION_SHEET_ID]: SortResultsProps;
 *       }
 *     }
 *
 * Some area must then register it, unless it is marked optional because it has a provider of its own.
 *
 * @public
 */
export interface SheetPayloads {}

export type SheetDefinition<Props = never> = {
  /** Shown unless the caller gives another; the empty text means no header. */
  title: string;
  /** The content, which gets the payload's fields as its props. First asked for when the sheet opens. */
  getContent: () => (props: Props) => ReactNode | Promise<ReactNode>;
  /** "full-height" fills the screen; "flush" leaves no room below the content. Default: "standard". */
  form?: 'standard' | 'flush' | 'full-height';
};

type SheetId = keyof SheetPayloads;

type Payload<Id extends SheetId> = NonNullable<SheetPayloads[Id]>;

export type SheetTable = { readonly [Id in keyof SheetPayloads]: SheetDefinition<Payload<Id>> };

export type SheetManager = {
  /** Opens a sheet, or replaces the open one in place; the replaced sheet's `onHide` never runs. */
  showSheet: <Id extends SheetId>(
    id: Id,
    options: { title?: string; variant?: 'rounded'; payload: Payload<Id> },
    onHide?: () => void,
  ) => void;
  hideSheet: () => void;
};

export type SheetRequest = {
  /** Of this opening: the same sheet may be opened again in place, for another record. */
  key: number;
  id: SheetId;
  title?: string;
  payload?: object;
  variant?: 'rounded';
  onHide?: () => void;
};

export type SheetHostProps = {
  request: SheetRequest;
  definition: SheetDefinition | undefined;
  isClosing: boolean;
  onClosed: (request: SheetRequest) => void;
};

import { DisplaySearchBar } from './display-search-bar';
import { EditableSearchBar } from './editable-search-bar';
import type { SearchBarProps } from './types';

/** A search field ("editable"), or a button that looks like one ("display"). */
export function SearchBar(props: SearchBarProps) {
  return props.mode === 'editable' ? <EditableSearchBar {...props} /> : <DisplaySearchBar {...props} />;
}

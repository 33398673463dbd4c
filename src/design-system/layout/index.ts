export { Column, Row, Column as Stack } from './layout';
export { resolveLayoutStyle, type LayoutInputs } from './resolve-layout-style';

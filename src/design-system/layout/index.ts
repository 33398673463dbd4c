export { Column, Row, Column as Stack, type LayoutProps } from './layout';
export { resolveLayoutStyle, type LayoutInputs } from './resolve-layout-style';

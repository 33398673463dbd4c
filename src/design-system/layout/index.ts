export { Column, Row, Column as Stack } from './layout';

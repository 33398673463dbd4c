export { Accordion } from './accordion';
export { AccordionList } from './accordion-list';

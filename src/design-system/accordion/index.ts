export { Accordion, type AccordionItem } from './accordion';
export { AccordionList } from './accordion-list';

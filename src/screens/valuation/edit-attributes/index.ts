export { EditAttributesScreenJourney } from './edit-attributes-screen-journey';

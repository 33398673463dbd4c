export { ContactAgentScreen } from './contact-agent-screen';

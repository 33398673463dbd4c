// npm runs this at the end of every full install, whoever started it.
import { noteInstalled } from './lib/install.mjs';

noteInstalled();

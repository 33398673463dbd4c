import fs from 'node:fs';
import path from 'node:path';

const PARTS = 3;

/**
 * Cuts the page's script in parts, since a browser compiles each on a thread of its own. The bundler writes a
 * module a line; all that they do is register themselves, until the last lines run the app.
 */
export function splitFirstScript(output) {
  const pageFile = path.join(output, 'index.html');
  const page = fs.readFileSync(pageFile, 'utf8');
  const [tag, address] = page.match(/<script src="([^"]+)"[^>]*><\/script>/) ?? [];
  if (!tag) throw new Error('The built page loads no script.');

  const file = path.join(output, address);
  const script = fs.readFileSync(file, 'utf8');
  const lengthOfPart = script.length / PARTS;
  const parts = [[]];
  let length = 0;
  for (const line of script.split('\n')) {
    if (length > lengthOfPart * parts.length && line.startsWith('__d(')) parts.push([]);
    parts.at(-1).push(line);
    length += line.length + 1;
  }

  const nameOfPart = (index) => address.replace(/-(?=[0-9a-f]{32}\.js$)/, `-${index + 1}-`);
  parts.forEach((lines, index) => fs.writeFileSync(path.join(output, nameOfPart(index)), lines.join('\n')));
  fs.rmSync(file);
  fs.writeFileSync(
    pageFile,
    page.replace(tag, parts.map((_, index) => tag.replace(address, nameOfPart(index))).join('\n    ')),
  );
}

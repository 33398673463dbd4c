import { byId, element, fill } from './dom.js';

// A low window first gets a shorter phone, and only then a smaller one, so that its text stays readable.
const DEVICES = {
  phone: { width: 412, height: 915, minHeight: 740 },
  tablet: { width: 1024, height: 768, minHeight: 768 },
};
const BEZELS = 20;

const query = new URLSearchParams(location.search);

/** Only pages of this server: the address comes from a link, which anybody can write. */
function addressToOpen() {
  const url = URL.parse(query.get('open') ?? '/', location.origin);
  return url?.origin === location.origin ? url.href : '/';
}

function fit() {
  const { width, height: maxHeight, minHeight } = DEVICES[document.body.dataset.device];
  const room = byId('stand').getBoundingClientRect();
  const height = Math.floor(Math.min(maxHeight, Math.max(minHeight, room.height - BEZELS)));
  Object.assign(byId('app'), { width, height });
  byId('device').style.scale = Math.min(1, room.width / (width + BEZELS), room.height / (height + BEZELS));
}

function choose(device) {
  document.body.dataset.device = device;
  for (const link of document.querySelectorAll('a[data-device]')) {
    link.ariaCurrent = String(link.dataset.device === device);
  }
  fit();
}

/** Beside the device the controls are one long column. */
function adoptControls(page) {
  page.body.classList.add('beside-device');
  const shortcuts = [...page.querySelectorAll('h2')].map((heading) =>
    element('button', { onclick: () => heading.closest('section').scrollIntoView() }, heading.textContent),
  );
  fill('sections', shortcuts);
}

function setUpStage() {
  document.body.hidden = false;
  choose(query.get('device') === 'tablet' ? 'tablet' : 'phone');
  new ResizeObserver(fit).observe(byId('stand'));

  // The app follows the size of its frame, and keeps its place.
  for (const link of document.querySelectorAll('a[data-device]')) {
    link.onclick = (event) => {
      event.preventDefault();
      history.replaceState(null, '', link.href);
      choose(link.dataset.device);
    };
  }

  const controls = byId('controls');
  controls.onload = () => adoptControls(controls.contentDocument);
  controls.src = '/demo';
  byId('app').src = addressToOpen();
}

// The controls beside the device send their links into the device, which needs no second frame.
if (window.name === 'quarvo' && window.parent !== window) location.replace(addressToOpen());
else setUpStage();

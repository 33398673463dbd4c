/*
 * Builds two web pages for one listing from the same short list of photos. Both first resolve the
 * id from the route and stop with a 404 if there is nothing to show, so no markup is made for such
 * a home. In the tour, the fragment of the address selects the visible photo through CSS alone; in
 * the video, a small inline script moves a class from image to image on a timer.
 */
import { pictureUrl } from '../api/listings';
import { HttpError, type Exchange } from '../server';
import { findListing } from '../world/listings';
import { html } from './html';
import type { WebPage } from './page-frame';

const SITE = { name: 'Walkround', colour: '#1f3d33' };
const MAX_PHOTOS = 6;
const SECONDS_PER_PHOTO = 4;

/**
 * A missing listing and one without a tour end in the same 404, so both pages can use the result
 * unchecked. The pictures are asked for at 1024 by 683, which matches the 3 / 2 aspect ratio in
 * both style sheets.
 */
function viewingOf({ params, origin }: Exchange) {
  const listing = findListing(Number(params.id));
  if (!listing?.hasTour) throw new HttpError(404, 'This home has not been filmed.');
  const photos = listing.photos
    .slice(0, MAX_PHOTOS)
    .map(({ name, caption }) => ({ caption, src: pictureUrl(origin, name, 1024, 683) }));
  return { address: listing.address, photos };
}

/** The room stands after the "#", as in real tours, so whatever the app adds has to come before it. */
export function tourPage(exchange: Exchange): WebPage {
  // The ids and the links share the photo's index, so "#room-2" makes the third figure the target.
  // Without a fragment no figure shows, only the links. The scroll margin of one screen height
  // keeps the browser from jumping down to the chosen figure.
  const { address, photos } = viewingOf(exchange);

  return {
    site: SITE,
    title: 'Virtual tour',
    body: html`
      <style>
        figure {
          margin: 0 0 16px;
          scroll-margin-top: 100vh;
        }
        figure:not(:target) {
          display: none;
        }
        figure img {
          width: 100%;
          aspect-ratio: 3 / 2;
          border-radius: 12px;
        }
        nav {
          display: flex;
          flex-wrap: wrap;
          gap: 8px;
        }
      </style>
      <h1>Look around</h1>
      <p>${address}</p>
      ${photos.map(
        ({ src, caption }, index) =>
          html`<figure id="room-${index}">
            <img src="${src}" alt="" />
            <figcaption>${caption}</figcaption>
          </figure>`,
      )}
      <nav aria-label="Rooms">
        ${photos.map(({ caption }, index) => html`<a class="button" href="#room-${index}">${caption}</a>`)}
      </nav>
    `,
  };
}

/** The demo has no films: the photos drift past instead. */
export function videoPage(exchange: Exchange): WebPage {
  const { address, photos } = viewingOf(exchange);

  // The images lie in one grid cell and opacity decides which is seen. After the last one,
  // advance() returns to the first. The old timer is cleared before a new one starts, so two can't
  // run at once. The zoom takes 5 s but a photo stays for 4, so it is still moving when the next
  // one fades in.
  return {
    site: SITE,
    title: 'Video',
    body: html`
      <style>
        #film {
          display: grid;
          margin-bottom: 16px;
          overflow: hidden;
          border-radius: 12px;
        }
        #film img {
          grid-area: 1 / 1;
          width: 100%;
          aspect-ratio: 3 / 2;
          opacity: 0;
        }
        #film img.shown {
          opacity: 1;
        }
        #film.playing img {
          transition:
            opacity 1s,
            scale 5s linear;
        }
        #film.playing img.shown {
          scale: 1.12;
        }
      </style>
      <h1>A walk through the home</h1>
      <p>${address}</p>
      <div id="film">
        ${photos.map(({ src, caption }, index) => html`<img src="${src}" alt="${caption}" class="${index === 0 && 'shown'}" />`)}
      </div>
      <button id="play">Play</button>
      <script>
        const film = document.getElementById('film');
        let timer;
        function advance() {
          const shown = film.querySelector('.shown');
          shown.classList.remove('shown');
          (shown.nextElementSibling ?? film.firstElementChild).classList.add('shown');
        }
        document.getElementById('play').onclick = ({ target }) => {
          const isPlaying = film.classList.toggle('playing');
          target.textContent = isPlaying ? 'Pause' : 'Play';
          clearInterval(timer);
          if (isPlaying) timer = setInterval(advance, ${SECONDS_PER_PHOTO * 1000});
        };
      </script>
    `,
  };
}

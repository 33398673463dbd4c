/*
 * Turns the facts of a listing into the words of its advert: title, address, bullets and an HTML
 * description. The first three follow from the facts alone, while the description also draws its
 * phrasing from the Random passed in, so the order of the draws shapes the text. Land is handled
 * first in the title, bullets and description, because wording about bedrooms and layout makes no
 * sense for a plot. Features reach the reader twice, by name in the bullets and as sentences in
 * the description.
 */
import { capitalise } from '@/utils/text';

import type { Random } from '../../random';
import { nearest } from '../geometry';
import { FEATURES, INDOOR_FEATURES, OUTDOOR_FEATURES } from './features';
import type { HomeType, ListingFacts } from './listing';

const TYPE_NAMES: Record<HomeType, string> = {
  detached: 'detached house',
  semi_detached: 'semi-detached house',
  terraced: 'terraced house',
  cottage: 'cottage',
  bungalow: 'bungalow',
  flat: 'flat',
  park_home: 'park home',
  land: 'land',
};
/**
 * The index is the count, so "no" stands for 0. Counts above six fall back to digits: counted(7,
 * 'bedroom') gives "7 bedrooms".
 */
const NUMBER_WORDS = ['no', 'one', 'two', 'three', 'four', 'five', 'six'];
const MOST_BULLETS = 10;

const inWords = (count: number) => NUMBER_WORDS[count] ?? String(count);
const counted = (count: number, noun: string) => `${inWords(count)} ${noun}${count === 1 ? '' : 's'}`;
/**
 * The type has to be tested as well, because land also has 0 bedrooms.
 */
const isStudio = ({ type, bedrooms }: ListingFacts) => type === 'flat' && bedrooms === 0;

export function titleOf(facts: ListingFacts): string {
  const purpose = facts.section === 'for-sale' ? 'for sale' : 'to rent';
  if (facts.type === 'land') return `Land ${purpose}`;
  return isStudio(facts) ? `Studio ${purpose}` : `${facts.bedrooms} bed ${TYPE_NAMES[facts.type]} ${purpose}`;
}

export function addressOf({ street: { name, neighbourhood }, place }: ListingFacts): string {
  // The Set drops a repeated name and keeps the first place it had, so a street in Burford whose
  // post town is also Burford gives "Sheep Street, Burford OX18".
  return `${[...new Set([name, neighbourhood.name, place.postTown])].join(', ')} ${neighbourhood.outcode}`;
}

export function bulletsOf(facts: ListingFacts): string[] {
  if (facts.type === 'land') return ['About half an acre', 'Outline planning permission', 'Road frontage'];
  // Features are reversed so that the outdoor ones, which chooseFeatures adds last, come first and
  // survive the cut. With the bedroom line, "Chain free" and 12 features there are 14 bullets, and
  // the four features chosen earliest are dropped. toReversed copies the array, which matters
  // because the description relies on the original order.
  return [
    isStudio(facts) ? 'Self-contained studio' : capitalise(counted(facts.bedrooms, 'bedroom')),
    ...(facts.isChainFree ? ['Chain free'] : []),
    ...(facts.isNewHome ? ['Ten-year warranty'] : []),
    ...(facts.letting?.allowsPets ? ['Pets considered'] : []),
    ...(facts.letting?.includesBills ? ['Bills included'] : []),
    ...facts.features.toReversed().map((feature) => FEATURES[feature].name),
  ].slice(0, MOST_BULLETS);
}

/**
 * The tests run by priority: a home can have both needsWork and period, and then the wording for a
 * home in need of work wins. Adjectives must begin with a consonant sound, as the openings put "A"
 * or "a" in front of them.
 */
function chooseAdjective(random: Random, { isNewHome, features }: ListingFacts): string {
  if (isNewHome) return random.pick(['brand-new', 'newly built', 'thoughtfully designed new']);
  if (features.includes('needsWork')) return random.pick(['much-loved', 'promising', 'solidly built']);
  if (features.includes('period'))
    return random.pick(['handsome Victorian', 'charming period', 'fine Edwardian']);
  return random.pick([
    'bright',
    'beautifully kept',
    'well-proportioned',
    'stylish',
    'welcoming',
    'light-filled',
  ]);
}

function opening(random: Random, facts: ListingFacts): string {
  const kind = isStudio(facts) ? 'studio' : `${inWords(facts.bedrooms)}-bedroom ${TYPE_NAMES[facts.type]}`;
  const home = `${chooseAdjective(random, facts)} ${kind}`;
  const { name: street, neighbourhood } = facts.street;
  return random.pick([
    `A ${home} on one of the best-liked streets in ${neighbourhood.name}.`,
    `Set back from ${street}, this ${home} has more room than you would guess from outside.`,
    `Homes on ${street} seldom come up, and this ${home} shows why people stay.`,
    `In the heart of ${neighbourhood.name}, a ${home} with everything on the doorstep.`,
    `Tucked away at the quiet end of ${street} is this ${home}.`,
    `We are pleased to offer a ${home}, a short stroll from the shops and cafés of ${neighbourhood.name}.`,
  ]);
}

function layout(random: Random, facts: ListingFacts): string {
  // A studio has no separate living room, so the sentences below would announce "no reception
  // rooms" and "no bedrooms".
  if (isStudio(facts))
    return 'One well-planned room holds the kitchen, with a separate bathroom off the hall.';
  const living = counted(facts.livingRooms, 'reception room');
  const sleeping = `${counted(facts.bedrooms, 'bedroom')} and ${counted(facts.bathrooms, 'bathroom')}`;
  return random.pick([
    `The hall leads to ${living} and the kitchen; beyond are ${sleeping}.`,
    `The accommodation comprises ${living}, a fitted kitchen, ${sleeping}.`,
    `With ${living}, ${sleeping}, the layout suits everyday life as well as guests.`,
  ]);
}

function surroundings(random: Random, { street, place }: ListingFacts): string {
  const area = street.neighbourhood.name;
  const character = random.pick([
    `${area} is known for its independent shops, good pubs and friendly feel.`,
    `Well-regarded schools and open green space are both within walking distance.`,
    `A bakery, a grocer and a weekend market are all close by.`,
    `${area} has a strong sense of community and plenty of places to eat.`,
  ]);
  // This check must come before nearest(), which reduces without a starting value and throws on an
  // empty list.
  if (place.stations.length === 0) return character;
  // Distance is measured from the centre of the street, so homes on one street name the same
  // station. The ampersand is escaped because the name goes into HTML.
  const station = nearest(place.stations, street.centre).name.replace('&', '&amp;');
  return `${character} The nearest station is ${station}.`;
}

function terms(facts: ListingFacts): string[] {
  // The letting is null for a sale, so its flags come out undefined, and the filter drops them
  // just like false.
  const sentences: [applies: boolean | undefined, text: string][] = [
    [facts.isChainFree, 'Offered chain free.'],
    [facts.isAuction, 'For sale by auction; the legal pack is available on request.'],
    [facts.isRetirementHome, 'For residents aged 60 and over.'],
    [facts.isSharedOwnership, 'Available with shared ownership.'],
    [facts.incentives.includes('own_new_rate_reducer'), 'Own New Rate Reducer is available on this home.'],
    [facts.incentives.includes('deposit_unlock'), 'Buy with a 5% deposit through Deposit Unlock.'],
    [facts.letting?.isHouseShare, 'Suitable for sharers.'],
    [facts.letting?.isForStudents, 'Students are welcome.'],
  ];
  return sentences.filter(([applies]) => applies).map(([, text]) => text);
}

export function descriptionOf(random: Random, facts: ListingFacts): string {
  if (facts.type === 'land') {
    return `<p>A level plot of about half an acre off ${facts.street.name}, with outline permission for one detached house.</p><p>${surroundings(random, facts)}</p>`;
  }

  // Keeps the order in which the features were chosen, which the outdoor sentences depend on.
  const sentencesFor = (table: object) =>
    facts.features.filter((feature) => feature in table).map((feature) => FEATURES[feature].sentence);
  // Only the indoor sentences are shuffled, and the layout stays ahead of them. The outdoor ones
  // keep their order because "It faces south" refers back to the garden in the sentence before.
  // These entries make their draws here, before the style of the sections and the opening are
  // picked, so moving them changes the generated text.
  const sections: [heading: string, sentences: string[]][] = [
    ['Inside', [layout(random, facts), ...random.shuffle(sentencesFor(INDOOR_FEATURES))]],
    ['Outside', sentencesFor(OUTDOOR_FEATURES)],
    ['The area', [surroundings(random, facts)]],
    ['Good to know', terms(facts)],
  ];
  // Agents differ in how they lay out a text, and the app has to draw each way well.
  const writeSection = random.pick<(heading: string, sentences: string[]) => string>([
    (_, sentences) => `<p>${sentences.join(' ')}</p>`,
    (heading, sentences) => `<p><strong>${heading}</strong><br>${sentences.join(' ')}</p>`,
    (heading, sentences) =>
      `<p><strong>${heading}</strong></p>` +
      (sentences.length > 2
        ? `<ul><li>${sentences.join('</li><li>')}</li></ul>`
        : `<p>${sentences.join(' ')}</p>`),
  ]);

  // Sections without sentences are left out, so a home with no outdoor features gets no bare
  // "Outside" heading. One style serves the whole description.
  return [
    `<p>${opening(random, facts)}</p>`,
    ...sections.filter(([, sentences]) => sentences.length > 0).map((section) => writeSection(...section)),
  ].join('');
}

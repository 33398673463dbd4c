/*
 * Opens a fixed set of agent branches in every place when the module loads. openBranches chooses
 * the brands for a place and numbers them, and openBranch fills in the details of each. The random
 * generators are keyed by place identifier and branch id, so the order of the draws matters: an
 * extra one can change the values drawn after it.
 */
import { logoName } from '../pictures';
import { createRandom, hashText } from '../random';
import { PLACES, type Place } from './places';
import { streetsOf } from './streets';

export interface Agent {
  branchId: number;
  companyId: number;
  /** 2 has a mortgage broker of its own, 8 sends buyers to an outside one. */
  groupId: number;
  brand: string;
  /** "Harcourt & Vale, Oxford" */
  name: string;
  place: Place;
  address: string;
  postcode: string;
  /** A picture name. */
  logo: string;
  phone: string | null;
  /**
   * Null for developers too, even when they have a main phone.
   */
  lettingsPhone: string | null;
  isDeveloper: boolean;
  memberships: string[];
}

const ESTATE_AGENTS = [
  'Harcourt & Vale',
  'Penhallow',
  'Finch & Marlowe',
  'Ashgrove Homes',
  'Tolland Reeve',
  'Wren Residential',
  'Calloway & Co',
  'Northgate & Lyle',
  'Oakes Whitby',
  'Juniper Property',
  'Sable & Stone',
  'Merriman Hart',
];
const DEVELOPERS = ['Larkfield Homes', 'Meadowcroft Living', 'Kestrel Quarter'];
const FIRST_BRANCH_ID = 41_000;

/** This company takes enquiries by e-mail only. */
export const BRAND_WITHOUT_PHONE = 'Doorstep Online';

/** From the ranges that are kept free for drama, so that "Call" never rings a real person. */
function phoneNumber(place: Place, line: number): string {
  // Keeps the last three digits, padded with zeros: 82,001 ends in 001.
  const ending = String(line % 1000).padStart(3, '0');
  return place.kind === 'district' ? `020 7946 0${ending}` : `01632 960${ending}`;
}

function openBranch(brand: string, place: Place, branchId: number): Agent {
  const random = createRandom(`agent/${branchId}`);
  const street = random.pick(streetsOf(place));
  // Depends on the brand alone, so all its branches share one company id, and with it the seed of
  // their logo.
  const companyId = 1000 + (hashText(brand) % 9000);
  const isDeveloper = DEVELOPERS.includes(brand);
  const hasPhone = brand !== BRAND_WITHOUT_PHONE;
  return {
    branchId,
    companyId,
    groupId: hasPhone ? 2 : 8,
    brand,
    name: `${brand}, ${place.name}`,
    place,
    address: `${random.int(1, 40)} ${street.name}, ${place.postTown}`,
    postcode: street.postcode,
    logo: logoName({ agent: brand, seed: companyId }),
    phone: hasPhone ? phoneNumber(place, branchId * 2) : null,
    lettingsPhone: hasPhone && !isDeveloper ? phoneNumber(place, branchId * 2 + 1) : null,
    isDeveloper,
    memberships: isDeveloper
      ? ['nhbc', 'premier']
      : random.sample(['arla', 'cmp', 'naea_licensed', 'safeagent', 'prs'], random.int(1, 3)),
  };
}

function openBranches(place: Place, placeIndex: number): Agent[] {
  const random = createRandom(`agents/${place.identifier}`);
  const brands = [
    ...random.sample(ESTATE_AGENTS, place.kind === 'town' ? 6 : 3),
    random.pick(DEVELOPERS),
    ...(place.identifier === 'oxford' ? [BRAND_WITHOUT_PHONE] : []),
  ];
  // Ten ids are set aside for each place, so no place may have more than ten brands. The second
  // brand of the third place gets 41,021. Reordering PLACES renumbers the branches.
  return brands.map((brand, index) => openBranch(brand, place, FIRST_BRANCH_ID + placeIndex * 10 + index));
}

export const AGENTS: readonly Agent[] = PLACES.flatMap(openBranches);

export const findAgent = (branchId: number) => AGENTS.find((agent) => agent.branchId === branchId);
/**
 * Compares by reference, so it needs the very object from PLACES; a copy finds no agents.
 */
export const agentsOf = (place: Place) => AGENTS.filter((agent) => agent.place === place);

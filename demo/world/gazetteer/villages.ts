/*
 * Supplies the village records of the gazetteer as plain data, in the same shape as the London
 * districts. The kind steers the generators: a village gets a mix led by cottages and detached
 * houses, and a home there is not made new unless the brief says so.
 */
import { at, neighbourhood, railway, type PlaceFacts } from './place-facts';

/**
 * A station may lie well outside its village: Hanborough is about 3 km from the centre of
 * Woodstock, whose radius is 1.1 km. The list may also be empty, as for Kielder, and the
 * description then leaves the station out. Each village has a single neighbourhood bearing its own
 * name, so an address can meet that name twice, and addressOf prints it once.
 */
export const VILLAGES: PlaceFacts[] = [
  {
    identifier: 'woodstock',
    name: 'Woodstock',
    kind: 'village',
    county: 'Oxfordshire',
    region: 'South East England',
    centre: at(51.848, -1.351),
    radiusKm: 1.1,
    priceLevel: 540_000,
    neighbourhoods: [
      neighbourhood(
        'Woodstock',
        'OX20',
        at(51.848, -1.349),
        'Park Street, Hensington Road, New Road, Brook Hill, Shipton Road, Green Lane, Plane Tree Way',
      ),
    ],
    stations: [railway('Hanborough', at(51.8252, -1.3735))],
  },
  {
    identifier: 'burford',
    name: 'Burford',
    kind: 'village',
    county: 'Oxfordshire',
    region: 'South East England',
    centre: at(51.807, -1.637),
    radiusKm: 1.1,
    priceLevel: 560_000,
    neighbourhoods: [
      neighbourhood(
        'Burford',
        'OX18',
        at(51.807, -1.637),
        'Sheep Street, Witney Street, Swan Lane, Tanners Lane, Priory Lane, Barns Lane, Frethern Close',
      ),
    ],
    stations: [railway('Shipton', at(51.8657, -1.5927))],
  },
  {
    identifier: 'wytham',
    name: 'Wytham',
    kind: 'village',
    county: 'Oxfordshire',
    region: 'South East England',
    centre: at(51.776, -1.313),
    radiusKm: 0.6,
    priceLevel: 640_000,
    neighbourhoods: [
      neighbourhood('Wytham', 'OX2', at(51.776, -1.313), 'Godstow Lane, Abbey Walk, Mill Lane'),
    ],
    stations: [railway('Oxford', at(51.7535, -1.27))],
  },
  {
    identifier: 'kielder',
    name: 'Kielder',
    kind: 'village',
    county: 'Northumberland',
    region: 'North East England',
    centre: at(55.234, -2.586),
    radiusKm: 0.8,
    priceLevel: 170_000,
    neighbourhoods: [
      neighbourhood('Kielder', 'NE48', at(55.234, -2.586), 'Castle Drive, Butteryhaugh, Forest View'),
    ],
    stations: [],
  },
  {
    identifier: 'tyneham',
    name: 'Tyneham',
    kind: 'village',
    county: 'Dorset',
    region: 'South West England',
    centre: at(50.623, -2.169),
    radiusKm: 0.6,
    priceLevel: 430_000,
    neighbourhoods: [
      neighbourhood('Tyneham', 'BH20', at(50.623, -2.169), 'Post Office Row, Rectory Lane, Gwyle Walk'),
    ],
    stations: [railway('Wareham', at(50.6929, -2.1152))],
  },
];

/** The rooms of the house, highest first. Those on one line stand side by side. */
const ROOMS = [
  ['app'],
  ['dev-tools'],
  ['screens'],
  ['features'],
  ['design-system'],
  ['navigation'],
  ['state'],
  ['services'],
  ['graphql'],
  ['storage'],
  ['platform'],
  ['config', 'utils'],
];

/** The families of features, highest first. */
const FAMILIES = ['links', 'property', 'search', 'listing', 'account', 'common'];

/** Folders that show their public names in an index: a component, a service, a thing of a family or a shelf. */
const FOLDER = 'src/(?:(?:features|platform)/[^/]+|design-system|state|services)/[^/]+';
const ROOMS_WITH_ONE_INDEX = ['graphql', 'navigation', 'storage', 'config'];

const inRooms = (names) => `^src/(${names.join('|')})/`;
const atRunTime = { dependencyTypesNot: ['type-only'] };
const notTests = { pathNot: '\\.test\\.tsx?$' };

module.exports = {
  forbidden: [
    ...ROOMS.slice(1).map((room, above) => ({
      name: `${room.join('-and-')}-imports-upwards`,
      comment: 'Imports go downwards only. Move the code down, or let src/app hand it over by registration.',
      severity: 'error',
      from: { path: inRooms(room), ...notTests },
      to: { path: inRooms(ROOMS.slice(0, above + 1).flat()), ...atRunTime },
    })),
    ...FAMILIES.slice(1).map((family, above) => ({
      name: `${family}-imports-a-higher-family`,
      comment: `A family of features imports only those below it: ${FAMILIES.join(' > ')}. Move the code down.`,
      severity: 'error',
      from: { path: `^src/features/${family}/`, ...notTests },
      to: { path: `^src/features/(${FAMILIES.slice(0, above + 1).join('|')})/`, ...atRunTime },
    })),
    {
      name: 'outside-the-house',
      comment: 'Features live in a family, and platform facilities on the shelf vendors, system or ui.',
      severity: 'error',
      from: {},
      to: { path: `^src/(features/(?!(${FAMILIES.join('|')})/)|platform/(?!(vendors|system|ui)/))` },
    },
    {
      name: 'needs-a-browser',
      comment: 'The stand-in phone of the demo is a page. Import it from a .web file only.',
      severity: 'error',
      from: { path: '^src/', pathNot: ['\\.web\\.tsx?$', '^src/platform/vendors/demo-phone/'] },
      to: { path: '^src/platform/vendors/demo-phone/', ...atRunTime },
    },
    {
      name: 'imports-analytics',
      comment: 'Analytics reads these services. Report from the feature or screen that calls them.',
      severity: 'error',
      from: { path: '^src/services/(push|messaging|current-user)/', ...notTests },
      to: { path: '^src/services/analytics/', ...atRunTime },
    },
    {
      name: 'area-looks-into-another',
      comment: 'Areas meet by route. What two of them share, even a type, belongs in src/features.',
      severity: 'error',
      from: { path: '^src/screens/([^/]+)/' },
      to: { path: '^src/screens/', pathNot: '^src/screens/$1/' },
    },
    {
      name: 'reaches-past-an-index',
      comment: "Import the folder itself. If the name is meant for others, add it to the folder's index.ts.",
      severity: 'error',
      from: { path: `^(${FOLDER}|src/[^/]+/[^/]+)`, ...notTests },
      // Views that load late have an index of their own, or the folder's would bring them along.
      to: { path: `^${FOLDER}/`, pathNot: ['^$1/', `^${FOLDER}/(views/)?index\\.ts$`] },
    },
    {
      name: 'reaches-past-a-rooms-index',
      comment: "Import the room itself. If the name is meant for others, add it to the room's index.ts.",
      severity: 'error',
      from: { path: '^(src/[^/]+)/', ...notTests },
      to: { path: inRooms(ROOMS_WITH_ONE_INDEX), pathNot: ['^$1/', '^src/[^/]+/index\\.ts$'] },
    },
    {
      name: 'ring',
      comment: 'These files need each other. Move what they share into a file of its own.',
      severity: 'error',
      from: {},
      to: { circular: true, viaOnly: atRunTime },
    },
    {
      name: 'app-imports-its-tooling',
      comment: 'The app never contains the demo, the flows or test aids. Move the shared part into src.',
      severity: 'error',
      from: { path: '^src/', ...notTests },
      to: { path: '^(demo|flows|scripts|test)/' },
    },
    {
      name: 'unresolved',
      comment: 'This import leads nowhere. Mend the path or add the package.',
      severity: 'error',
      from: {},
      to: { couldNotResolve: true, path: '^(\\.|@/|@test/)' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
  },
};

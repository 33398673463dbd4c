/** The rooms of the house, highest first. Those on one line stand side by side. */
const ROOMS = [
  ['app'],
  ['dev-tools'],
  ['screens'],
  ['features'],
  ['design-system'],
  ['state'],
  ['services'],
  ['graphql'],
  ['navigation'],
  ['storage'],
  ['platform'],
  ['config', 'utils'],
];

const ROOMS_OF_FOLDERS = ['features', 'design-system', 'state', 'services', 'platform'];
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
    {
      name: 'area-looks-into-another',
      comment: 'What two areas of screens share belongs in src/features.',
      severity: 'error',
      from: { path: '^src/screens/([^/]+)/' },
      to: { path: '^src/screens/', pathNot: '^src/screens/$1/', ...atRunTime },
    },
    {
      name: 'reaches-past-an-index',
      comment: "Import the folder itself. If the name is meant for others, add it to the folder's index.ts.",
      severity: 'error',
      from: { path: '^(src/[^/]+/[^/]+)', ...notTests },
      to: { path: inRooms(ROOMS_OF_FOLDERS), pathNot: ['^$1/', '^src/[^/]+/[^/]+/index\\.ts$'] },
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

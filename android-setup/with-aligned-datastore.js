const { withAppBuildGradle } = require('expo/config-plugins');

const MODULES = ['datastore', 'datastore-core', 'datastore-preferences', 'datastore-preferences-core'];
const CONSTRAINTS = `
dependencies {
    constraints {
${MODULES.map((name) => `        implementation "androidx.datastore:${name}:1.2.1"`).join('\n')}
    }
}
`;

/**
 * Firebase brings a DataStore whose native library isn't aligned to memory pages of 16 KB, and the store refuses such
 * apps. A constraint also raises what libraries ask for, and gives way to a newer version.
 */
module.exports = (config) =>
  withAppBuildGradle(config, (project) => {
    const gradle = project.modResults;
    if (!gradle.contents.includes(CONSTRAINTS)) gradle.contents += CONSTRAINTS;
    return project;
  });

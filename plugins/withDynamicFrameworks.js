const { withPodfileProperties } = require('expo/config-plugins');

/** Firebase's libraries for iOS install as dynamic frameworks only. */
module.exports = (config) =>
  withPodfileProperties(config, (mod) => {
    mod.modResults['ios.useFrameworks'] = 'dynamic';
    return mod;
  });

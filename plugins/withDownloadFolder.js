const { withAndroidManifest } = require('expo/config-plugins');

/** Android 10 keeps an app out of the shared Download folder unless it asks for the older storage rules. */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    mod.modResults.manifest.application[0].$['android:requestLegacyExternalStorage'] = 'true';
    return mod;
  });

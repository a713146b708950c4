const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const ICON = 'com.google.firebase.messaging.default_notification_icon';

/** Pushes that Android shows by itself get the app's notification icon; its launcher icon would be a plain square. */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const { addMetaDataItemToMainApplication } = AndroidConfig.Manifest;
    addMetaDataItemToMainApplication(application, ICON, '@drawable/ic_notification_icon', 'resource');
    return mod;
  });

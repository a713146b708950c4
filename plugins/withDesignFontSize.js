const { CodeGenerator, withMainActivity, withMainApplication } = require('expo/config-plugins');

// Both classes hand their resources to texts: the app's own, those of libraries and the bars above the screens.
const METHOD = `  override fun attachBaseContext(base: android.content.Context) {
    val designSize = android.content.res.Configuration().apply { fontScale = 1f }
    super.attachBaseContext(base.createConfigurationContext(designSize))
  }`;

const addMethod = (mod) => {
  mod.modResults.contents = CodeGenerator.mergeContents({
    tag: 'design-font-size',
    src: mod.modResults.contents,
    newSrc: METHOD,
    anchor: /^class Main\w+ : /m,
    offset: 1,
    comment: '  //',
  }).contents;
  return mod;
};

/** Every text of the app keeps its design size on Android, whatever font size the phone is set to. */
module.exports = (config) => withMainApplication(withMainActivity(config, addMethod), addMethod);

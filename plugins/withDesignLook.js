const { CodeGenerator, withMainActivity, withMainApplication } = require('expo/config-plugins');

// Both classes hand their resources to texts: the app's own, those of libraries and the bars above the screens. From
// them the phone's own fields and buttons, its bars and the web pages learn as well whether they are to be dark.
const METHOD = `  override fun attachBaseContext(base: android.content.Context) {
    val design = android.content.res.Configuration().apply {
      fontScale = 1f
      uiMode = android.content.res.Configuration.UI_MODE_NIGHT_NO
    }
    super.attachBaseContext(base.createConfigurationContext(design))
  }`;

const addMethod = (mod) => {
  mod.modResults.contents = CodeGenerator.mergeContents({
    tag: 'design-look',
    src: mod.modResults.contents,
    newSrc: METHOD,
    anchor: /^class Main\w+ : /m,
    offset: 1,
    comment: '  //',
  }).contents;
  return mod;
};

/** On Android the app stays light and its texts keep their design size, whatever the phone is set to. */
module.exports = (config) => withMainApplication(withMainActivity(config, addMethod), addMethod);

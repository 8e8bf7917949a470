/**
 * Adds two pieces of Kotlin to the Android main activity while the native project is generated.
 * One swaps a link that was already used for a plain start intent, the other stores a link that
 * arrives later as the current intent.
 */
const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

/**
 * Offset 0 puts the code before the matched line, so the intent is replaced before super.onCreate
 * runs; offset 1 puts it after the class line, which must therefore already hold the opening
 * brace.
 */
const additions = [
  {
    tag: 'forget-used-link',
    anchor: /super\.onCreate\(/,
    offset: 0,
    newSrc: `    // Brought back, the app is handed the link that once opened it, which has done its work long ago.
    val isFromRecentApps = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecentApps) {
      intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    }`,
  },
  {
    tag: 'keep-new-link',
    anchor: /class MainActivity/,
    offset: 1,
    newSrc: `  // A new link can come while the app is being brought back, before anybody listens: then it is the one that opens it.
  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
  }
`,
  },
];

/** Android: a link that opens the app counts once. */
module.exports = (config) =>
  withMainActivity(config, (androidConfig) => {
    const { modResults } = androidConfig;
    for (const addition of additions) {
      modResults.contents = CodeGenerator.mergeContents({
        src: modResults.contents,
        comment: '//',
        ...addition,
      }).contents;
    }
    return androidConfig;
  });

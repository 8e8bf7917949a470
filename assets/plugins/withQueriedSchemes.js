/**
 * Adds a VIEW intent for each given scheme to the first queries element of the Android manifest,
 * creating that element if there is none. Intents already there are kept, and their schemes are
 * not added again.
 */
const { withAndroidManifest } = require('expo/config-plugins');

const intentOf = (scheme) => ({
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': scheme } }],
});

/**
 * An intent without data gives undefined, which equals no scheme name.
 */
const schemeOf = (intent) => intent.data?.[0]?.$?.['android:scheme'];

/** Since version 11 Android says only of apps that the manifest names whether they are installed. */
module.exports = (config, schemes) =>
  withAndroidManifest(config, (androidConfig) => {
    const { manifest } = androidConfig.modResults;
    manifest.queries ??= [];
    if (manifest.queries.length === 0) manifest.queries.push({});
    const [queries] = manifest.queries;
    const known = (queries.intent ?? []).map(schemeOf);
    queries.intent = [...(queries.intent ?? []), ...schemes.filter((scheme) => !known.includes(scheme)).map(intentOf)];
    return androidConfig;
  });

import type { ExpoConfig } from 'expo/config';
import fs from 'node:fs';
import path from 'node:path';

import { version } from './package.json';

/** What the phone says when it asks the visitor for leave, in the centre's language. */
interface PermissionTexts {
  camera: string;
  photos: string;
  /** Web pages let visitors keep their pictures, and film for an upload: without a text for it iOS ends the app there. */
  savePhotos: string;
  microphone: string;
  calendar: string;
  faceId: string;
}

/** What the build of one shopping centre's app needs to know before any configuration is fetched. */
interface Centre {
  /** Name under the icon. */
  name: string;
  /** Name of the remote configuration parameter that holds the centre's document. */
  remoteConfigurationKey: string;
  /** First part of the links that open the app. */
  scheme: string;
  /** Android package and iOS bundle identifier. */
  identifier: string;
  /** Grows with each build that goes to the stores. */
  buildNumber: number;
  /** What the app speaks, such as "pt-PT". */
  language: string;
  /** Pictures, from the project's folder: the icon, the same without its ground for Android, the first thing to be seen. */
  icon: string;
  iconForeground: string;
  splashPicture: string;
  permissionTexts: PermissionTexts;
  /** Web addresses whose pages open the app as well. */
  linkHosts?: string[];
  /** "vendor" on phones that talk to the real outside services, "demo" where the demo centre plays them. */
  outsideServices: 'vendor' | 'demo';
  /** Address of the demo centre, for phones; the browser build asks the address it came from. */
  demoCentreUrl?: string;
  /** Folder with the configuration that the demo centre serves to this app. */
  demoConfiguration?: string;
  /** Folder with the accounts' files of the outside services (google-services.json, GoogleService-Info.plist). */
  accountsFolder?: string;
  /** Team of the Apple developer account, for whom iOS builds are signed. */
  appleTeamId?: string;
  splashColor: string;
  /** Domain of the product-discovery pages; each centre is a sub-domain of it. */
  productDiscoveryDomain?: string;
  /** The centre's website; cards that were entered for parking end on a page of it. */
  websiteUrl?: string;
  /** Page of the website that generated coupons lead to. */
  couponRedirectUrl?: string;
  /** Scheme of the retail card's own app, without "://": phones open only apps that the build names. */
  retailCardScheme?: string;
  /** Script of the payment gateway that draws the form for cards. */
  cardWidgetUrl?: string;
  /** Key of the maps on Android; without one the contacts show a drawing. */
  androidMapsKey?: string;
  /** Where film trailers are played, when not at the services' usual addresses. */
  youtubePlayerUrl?: string;
  vimeoPlayerUrl?: string;
}

const file = `centres/${process.env.CENTRE ?? 'demo'}.json`;
const fromProject = (name: string) => path.resolve(__dirname, name);
if (!fs.existsSync(fromProject(file))) throw new Error(`There is no ${file}: CENTRE names the file of a centre.`);
const centre: Centre = JSON.parse(fs.readFileSync(fromProject(file), 'utf8'));

const pictures = ['icon', 'iconForeground', 'splashPicture'] as const;
const needed: (keyof Centre)[] = [
  ...(['name', 'remoteConfigurationKey', 'scheme', 'identifier', 'buildNumber', 'language', 'splashColor'] as const),
  ...pictures,
];
const neededTexts = ['camera', 'photos', 'savePhotos', 'microphone', 'calendar', 'faceId'] as const;

const accountFiles = ['google-services.json', 'GoogleService-Info.plist'] as const;
const account = (name: (typeof accountFiles)[number]) => {
  const found = centre.accountsFolder && path.join(centre.accountsFolder, name);
  return found && fs.existsSync(fromProject(found)) ? found : undefined;
};

/** What is wrong with the centre's file, a sentence each: no centre takes over what is another one's. */
const faults = [
  ...needed.filter((field) => !centre[field]).map((field) => `"${field}" is missing.`),
  ...neededTexts
    .filter((field) => !centre.permissionTexts?.[field])
    .map((field) => `"permissionTexts" has no text for "${field}".`),
  ...pictures
    .filter((field) => centre[field] && !fs.existsSync(fromProject(centre[field])))
    .map((field) => `The picture ${centre[field]} ("${field}") does not exist.`),
  ...(centre.outsideServices === 'vendor'
    ? accountFiles
        .filter((name) => !account(name))
        .map((name) => `With "outsideServices": "vendor", "accountsFolder" must name a folder with ${name}.`)
    : []),
];
if (faults.length) throw new Error(faults.map((fault) => `${file}: ${fault}`).join('\n'));

const { permissionTexts } = centre;

const androidAccount = account('google-services.json');
const iosAccount = account('GoogleService-Info.plist');

const fontNames = (folder: string) =>
  fs.readdirSync(path.join(__dirname, folder)).filter((name) => name.endsWith('.ttf'));
const iosFonts = fontNames('assets/fonts').map((name) => `./assets/fonts/${name}`);
const androidOwn = fontNames('assets/fonts/android');
const androidFonts = fontNames('assets/fonts').map(
  (name) => `./assets/fonts/${androidOwn.includes(name) ? 'android/' : ''}${name}`,
);

const otherApps = centre.retailCardScheme ? [centre.retailCardScheme] : [];

/** The app and what arrives with its notifications need the same. */
const oldestIos = '16.4';

const accountPlugins: NonNullable<ExpoConfig['plugins']> = [
  '@react-native-firebase/app',
  ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
];

const config: ExpoConfig = {
  name: centre.name,
  slug: 'centre-app',
  version,
  scheme: centre.scheme,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: centre.icon,
  platforms: ['android', 'ios', 'web'],
  experiments: { reactCompiler: true },
  extra: {
    FIREBASE_REMOTE_CONFIG_KEY: centre.remoteConfigurationKey,
    APP_VERSION: version,
    APP_CUSTOM_SCHEME: centre.scheme,
    OUTSIDE_SERVICES: centre.outsideServices,
    DEMO_CENTRE_URL: process.env.DEMO_CENTRE_URL ?? centre.demoCentreUrl,
    PRODUCT_DISCOVERY_DOMAIN: centre.productDiscoveryDomain,
    WEBSITE_URL: centre.websiteUrl,
    COUPON_REDIRECT_URL: centre.couponRedirectUrl,
    CARD_WIDGET_URL: centre.cardWidgetUrl,
    HAS_ANDROID_MAPS: Boolean(centre.androidMapsKey),
    YOUTUBE_PLAYER_URL: centre.youtubePlayerUrl ?? 'https://www.youtube.com/',
    VIMEO_PLAYER_URL: centre.vimeoPlayerUrl ?? 'https://player.vimeo.com/',
  },
  android: {
    package: centre.identifier,
    versionCode: centre.buildNumber,
    // A backup would carry what the phone keeps of its visitor to other devices.
    allowBackup: false,
    adaptiveIcon: { foregroundImage: centre.iconForeground, backgroundColor: centre.splashColor },
    googleServicesFile: androidAccount,
    permissions: [
      'android.permission.CAMERA',
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.POST_NOTIFICATIONS',
    ],
    // Nothing records sound or downloads unseen, and only the developer's menu draws over other apps: debug builds ask
    // for that themselves.
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.DOWNLOAD_WITHOUT_NOTIFICATION',
      // Nothing is advertised: firebase.json and the plugin below keep the analytics from this number, too.
      'com.google.android.gms.permission.AD_ID',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
    ],
    intentFilters: centre.linkHosts?.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      data: [{ scheme: 'https', host }],
      category: ['BROWSABLE', 'DEFAULT'],
    })),
  },
  ios: {
    bundleIdentifier: centre.identifier,
    appleTeamId: centre.appleTeamId,
    buildNumber: String(centre.buildNumber),
    googleServicesFile: iosAccount,
    associatedDomains: centre.linkHosts?.map((host) => `applinks:${host}`),
    infoPlist: {
      // Asked before a place is opened in the maps app, and before the retail card's own app is opened.
      LSApplicationQueriesSchemes: ['comgooglemaps', ...otherApps],
      CFBundleDevelopmentRegion: centre.language,
      ITSAppUsesNonExemptEncryption: false,
      NSMicrophoneUsageDescription: permissionTexts.microphone,
      NSPhotoLibraryAddUsageDescription: permissionTexts.savePhotos,
    },
  },
  web: { bundler: 'metro', output: 'single', lang: centre.language, name: centre.name, favicon: centre.icon },
  plugins: [
    // It wants to be the first.
    [
      'onesignal-expo-plugin',
      {
        mode: centre.outsideServices === 'vendor' ? 'production' : 'development',
        iPhoneDeploymentTarget: oldestIos,
        // Nobody is asked where they are, and the App Store refuses code that could.
        disableLocation: true,
      },
    ],
    ['expo-splash-screen', { image: centre.splashPicture, imageWidth: 180, backgroundColor: centre.splashColor }],
    [
      'expo-camera',
      {
        cameraPermission: permissionTexts.camera,
        recordAudioAndroid: false,
      },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: permissionTexts.photos,
        cameraPermission: permissionTexts.camera,
      },
    ],
    [
      'expo-calendar',
      {
        writeOnlyAccess: true,
        calendarPermission: permissionTexts.calendar,
        writeOnlyCalendarPermission: permissionTexts.calendar,
        remindersPermission: false,
      },
    ],
    ['react-native-maps', { androidGoogleMapsApiKey: centre.androidMapsKey }],
    'expo-document-picker',
    ['expo-local-authentication', { faceIDPermission: permissionTexts.faceId }],
    ['expo-font', { android: { fonts: androidFonts }, ios: { fonts: iosFonts } }],
    './assets/plugins/withBundledImages',
    './assets/plugins/withLinksOnce',
    ['./assets/plugins/withQueriedSchemes', otherApps],
    // The native parts of the outside services ask for the account's files at start-up, so they come only with these.
    ...(androidAccount && iosAccount ? accountPlugins : []),
    [
      'expo-build-properties',
      {
        // As frameworks these pods do not compile: they include headers of React Native, which is not modular.
        ios: {
          deploymentTarget: oldestIos,
          useFrameworks: 'static',
          forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBRemoteConfig', 'RNFBStorage'],
        },
        android: { usesCleartextTraffic: centre.outsideServices === 'demo' },
      },
    ],
  ],
};

export default config;

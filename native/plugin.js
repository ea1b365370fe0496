// @ts-check
// What the generated Android and iOS projects need beyond the packages' own plugins.
import { copyFileSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'

import {
  AndroidConfig,
  CodeGenerator,
  withAndroidManifest,
  withAppBuildGradle,
  withMainActivity,
  withMainApplication,
  withPlugins,
  withPodfile,
  withStringsXml,
} from 'expo/config-plugins'

/** @typedef {import('expo/config-plugins').ConfigPlugin} Plugin */

/**
 * expo-secure-store and AppsFlyer's SDK both say what backups leave out, and neither gives way. The
 * app's own manifest holds the former's rules: phones cannot restore its entries.
 * @type {Plugin}
 */
const withOneBackupRule = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults)
    Object.assign(application.$, {
      'tools:replace': 'android:fullBackupContent,android:dataExtractionRules',
    })
    return mod
  })

/**
 * Freshchat asks for a library that it never uses, older than AndroidX: its classes would come twice.
 * @type {Plugin}
 */
const withoutOldMessaging = (config) =>
  withAppBuildGradle(config, (mod) =>
    insert(mod, 'one-set-of-classes', /^dependencies \{/, 0, [
      'configurations.configureEach {',
      "    exclude group: 'com.google.android.gms', module: 'play-services-gcm'",
      '}',
    ]),
  )

/**
 * AppsFlyer reads a campaign's link from the activity's intent, which stays the first one otherwise.
 * @type {Plugin}
 */
const withLatestLink = (config) =>
  withMainActivity(config, (mod) =>
    insert(mod, 'latest-link', /^class MainActivity/, 1, [
      '  override fun onNewIntent(intent: android.content.Intent) {',
      '    super.onNewIntent(intent)',
      '    setIntent(intent)',
      '  }',
    ]),
  )

/** @type {Plugin} */
const withSendOnce = (config) =>
  withMainApplication(config, (mod) => {
    addClass(mod, 'SendOnce.kt')
    return insert(mod, 'send-once', /^ +loadReactNative\(this\)/, 1, [
      '    com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder(SendOnce)',
    ])
  })

/**
 * The chat hands photos to the camera through a provider that Freshchat leaves to the app.
 * @type {Plugin}
 */
const withChatFiles = (config) => {
  const authority = `${AndroidConfig.Package.getPackage(config)}.provider`

  config = withMainApplication(config, (mod) => {
    addClass(mod, 'ChatFiles.kt')
    const { projectRoot, platformProjectRoot } = mod.modRequest
    const folder = join(platformProjectRoot, 'app/src/main/res/xml')
    mkdirSync(folder, { recursive: true })
    copyFileSync(join(projectRoot, 'native/chat_files.xml'), join(folder, 'chat_files.xml'))
    return mod
  })

  config = withStringsXml(config, (mod) => {
    const text = { $: { name: 'freshchat_file_provider_authority' }, _: authority }
    mod.modResults = AndroidConfig.Strings.setStringItem([text], mod.modResults)
    return mod
  })

  return withAndroidManifest(config, (mod) => {
    /** @type {{ $: object, provider?: { $: Record<string, string>, 'meta-data': object[] }[] }} */
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults)
    const others = application.provider?.filter(({ $ }) => $['android:name'] !== '.ChatFiles') ?? []
    application.provider = others.concat({
      $: {
        'android:name': '.ChatFiles',
        'android:authorities': authority,
        'android:exported': 'false',
        'android:grantUriPermissions': 'true',
      },
      'meta-data': [
        {
          $: {
            'android:name': 'android.support.FILE_PROVIDER_PATHS',
            'android:resource': '@xml/chat_files',
          },
        },
      ],
    })
    return mod
  })
}

/**
 * Firebase's Swift packages refuse static frameworks, its pods do not.
 * @type {Plugin}
 */
const withFirebasePods = (config) =>
  withPodfile(config, (mod) =>
    insert(mod, 'firebase-pods', /^/, 0, ['$RNFirebaseDisableSPM = true'], '#'),
  )

/**
 * Copies a class from here into the app's package.
 * @param {Parameters<Parameters<typeof withMainApplication>[1]>[0]} mod
 * @param {string} file
 */
function addClass(mod, file) {
  const code = readFileSync(join(mod.modRequest.projectRoot, 'native', file), 'utf8')
  writeFileSync(
    join(dirname(mod.modResults.path), file),
    `package ${AndroidConfig.Package.getPackage(mod)}\n\n${code}`,
  )
}

/**
 * Adds lines below the anchor's (offset 1) or above it (0); those of an earlier run make room.
 * @template {{ modResults: { contents: string } }} Mod
 * @param {Mod} mod
 * @param {string} tag
 * @param {RegExp} anchor
 * @param {number} offset
 * @param {string[]} lines
 */
function insert(mod, tag, anchor, offset, lines, comment = '//') {
  const { contents: src } = mod.modResults
  const newSrc = lines.join('\n')
  const merged = CodeGenerator.mergeContents({ src, newSrc, tag, anchor, offset, comment })
  mod.modResults.contents = merged.contents
  return mod
}

/** @type {Plugin} */
const withNativeParts = (config) =>
  withPlugins(config, [
    withOneBackupRule,
    withoutOldMessaging,
    withLatestLink,
    withSendOnce,
    withChatFiles,
    withFirebasePods,
  ])

export default withNativeParts

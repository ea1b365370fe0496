// @ts-check
// What the generated Android and iOS projects need beyond the packages' own plugins.
import { readFileSync, writeFileSync } from 'node:fs'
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
    const code = readFileSync(join(mod.modRequest.projectRoot, 'native/SendOnce.kt'), 'utf8')
    writeFileSync(
      join(dirname(mod.modResults.path), 'SendOnce.kt'),
      `package ${AndroidConfig.Package.getPackage(mod)}\n\n${code}`,
    )
    return insert(mod, 'send-once', /^ +loadReactNative\(this\)/, 1, [
      '    com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder(SendOnce)',
    ])
  })

/**
 * Firebase's Swift packages refuse static frameworks, its pods do not.
 * @type {Plugin}
 */
const withFirebasePods = (config) =>
  withPodfile(config, (mod) =>
    insert(mod, 'firebase-pods', /^/, 0, ['$RNFirebaseDisableSPM = true'], '#'),
  )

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
    withFirebasePods,
  ])

export default withNativeParts

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web')

  return {
    presets: [['babel-preset-expo', { worklets: !isWeb }]],
    // A browser runs worklets as they are: without the copies for phones the app starts sooner.
    plugins: isWeb ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : [],
  }
}

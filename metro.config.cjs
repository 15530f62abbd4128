// The phone bundle's build. `#brand` is the file of the brand being built, so that no brand gets another's cached code.
const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config')

const brand = process.env.BRAND || 'pilo'

module.exports = mergeConfig(getDefaultConfig(__dirname), {
  transformer: { babelTransformerPath: require.resolve('./scripts/babelTransformer.cjs') },
  resolver: {
    resolveRequest: (context, name, platform) =>
      name === '#brand'
        ? { type: 'sourceFile', filePath: `${__dirname}/src/host/brands/${brand}.ts` }
        : context.resolveRequest(context, name, platform),
  },
})

// Compiles the phone bundle's files with babel.config.cjs, which the framework's transformer wouldn't find by this
// name, and with skipIndexFiles.cjs.
const { createHash } = require('node:crypto')
const { readdirSync, readFileSync } = require('node:fs')
const transformer = require('@react-native/metro-babel-transformer')
const skipIndexFiles = require('./skipIndexFiles.cjs')

const settings = `${__dirname}/../babel.config.cjs`

module.exports = {
  transform: ({ options, plugins = [], ...file }) =>
    transformer.transform({
      ...file,
      options: { ...options, extendsBabelConfigPath: settings },
      plugins: [...plugins, skipIndexFiles],
    }),
  /** Part of the key of the bundler's cache, so that changed settings or scripts compile all files again. */
  getCacheKey() {
    const scripts = readdirSync(__dirname).filter((name) => name.endsWith('.cjs'))
    const hash = createHash('sha1').update(transformer.getCacheKey())
    for (const file of [
      settings,
      ...scripts.map((name) => `${__dirname}/${name}`),
      ...skipIndexFiles.indexFiles(),
    ])
      hash.update(readFileSync(file))
    return hash.digest('hex')
  },
}

// Translates the phone bundle's files by babel.config.cjs alone: the framework's transformer looks for other names of it,
// and would put its own settings over ours.
const { createHash } = require('node:crypto')
const { readdirSync, readFileSync } = require('node:fs')
const transformer = require('@react-native/metro-babel-transformer')

const settings = `${__dirname}/../babel.config.cjs`

module.exports = {
  transform: ({ options, ...file }) =>
    transformer.transform({ ...file, options: { ...options, extendsBabelConfigPath: settings } }),
  /** The bundler keeps translated files; a change of what translates them makes them anew. */
  getCacheKey() {
    const plugins = readdirSync(__dirname).filter((name) => name.endsWith('.cjs'))
    const hash = createHash('sha1').update(transformer.getCacheKey())
    for (const file of [settings, ...plugins.map((name) => `${__dirname}/${name}`)])
      hash.update(readFileSync(file))
    return hash.digest('hex')
  },
}

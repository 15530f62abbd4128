// Translates the phone bundle's files by babel.config.cjs and past the doors: the framework's transformer looks for other
// names of the settings, and would put its own over ours.
const { createHash } = require('node:crypto')
const { readdirSync, readFileSync } = require('node:fs')
const transformer = require('@react-native/metro-babel-transformer')
const pastDoors = require('./pastDoors.cjs')

const settings = `${__dirname}/../babel.config.cjs`

module.exports = {
  transform: ({ options, plugins = [], ...file }) =>
    transformer.transform({
      ...file,
      options: { ...options, extendsBabelConfigPath: settings },
      plugins: [...plugins, pastDoors],
    }),
  /** The bundler keeps translated files; a change of what translates them makes them anew. */
  getCacheKey() {
    const scripts = readdirSync(__dirname).filter((name) => name.endsWith('.cjs'))
    const hash = createHash('sha1').update(transformer.getCacheKey())
    for (const file of [settings, ...scripts.map((name) => `${__dirname}/${name}`), ...pastDoors.doorFiles()])
      hash.update(readFileSync(file))
    return hash.digest('hex')
  },
}

// Imports each name from the file that defines it instead of the index.ts of its folder: on a phone every module that
// runs delays the first screen.
const { existsSync, readdirSync, readFileSync } = require('node:fs')
const paths = require('node:path')

const app = paths.join(__dirname, '../src')
const reExport = /export (?:type )?\{([^}]*)\} from '(.+)'/g
const comment = /\/\*.*?\*\/|\/\/[^\n]*/gs
const known = new Map()

/** For each name that a folder's index.ts exports, the file and the name that define it; null for any other path. */
function exportsOf(path) {
  const index = paths.join(path, 'index.ts')
  const hasIndex = path.startsWith(app) && existsSync(index)
  if (!known.has(path)) known.set(path, hasIndex ? readExports(path, readIndex(index)) : null)
  return known.get(path)
}
const readIndex = (file) => readFileSync(file, 'utf8').replace(comment, '')
function readExports(folder, text) {
  const names = [...text.matchAll(reExport)].flatMap(([, list, file]) =>
    list
      .split(',')
      .map((entry) => entry.trim().split(' as '))
      .filter(([name]) => name && !name.startsWith('type '))
      .map(([name, given = name]) => [given, definitionOf(paths.join(folder, file), name)]),
  )
  return new Map(names)
}
const definitionOf = (path, name) => exportsOf(path)?.get(name) ?? { path, name }

module.exports = ({ types }) => ({
  visitor: {
    ImportDeclaration(path, { filename }) {
      const { source, specifiers, importKind } = path.node
      if (importKind === 'type' || !source.value.startsWith('.')) return
      const folder = paths.dirname(filename)
      const exported = exportsOf(paths.join(folder, source.value))
      if (!exported) return
      path.replaceWithMultiple(
        specifiers
          .filter((specifier) => specifier.importKind !== 'type')
          .map(({ imported, local }) => {
            const { path: file, name } = exported.get(imported.name)
            return types.importDeclaration(
              [types.importSpecifier(local, types.identifier(name))],
              types.stringLiteral(`./${paths.relative(folder, file)}`),
            )
          }),
      )
    },
  },
})

/** The index.ts files that decide where an import leads. */
module.exports.indexFiles = () =>
  readdirSync(app, { recursive: true })
    .filter((name) => name.endsWith('index.ts'))
    .map((name) => paths.join(app, name))

/** Whether an index.ts has anything but re-exports: names that it defines itself can't be found. */
module.exports.hasOwnCode = (indexFile) => readIndex(indexFile).replace(reExport, '').trim() !== ''

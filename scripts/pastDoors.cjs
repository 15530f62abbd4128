// Imports each name from the file that defines it instead of the index.ts of its folder: on a phone every module that
// runs delays the first screen.
const { existsSync, readdirSync, readFileSync } = require('node:fs')
const paths = require('node:path')

const app = paths.join(__dirname, '../src')
const handedOn = /export \{([^}]*)\} from '(.+)'/g
const doors = new Map()

/** For each name that a folder's index.ts exports, the file and the name that define it; null for any other path. */
function openDoor(path) {
  const index = paths.join(path, 'index.ts')
  const isDoor = path.startsWith(app) && existsSync(index)
  if (!doors.has(path)) doors.set(path, isDoor ? readDoor(path, readFileSync(index, 'utf8')) : null)
  return doors.get(path)
}
function readDoor(folder, text) {
  const names = [...text.matchAll(handedOn)].flatMap(([, list, file]) =>
    list
      .split(',')
      .map((entry) => entry.trim().split(' as '))
      .filter(([name]) => name && !name.startsWith('type '))
      .map(([name, given = name]) => [given, behind(paths.join(folder, file), name)]),
  )
  return new Map(names)
}
const behind = (path, name) => openDoor(path)?.get(name) ?? { path, name }

module.exports = ({ types }) => ({
  visitor: {
    ImportDeclaration(path, { filename }) {
      const { source, specifiers, importKind } = path.node
      if (importKind === 'type' || !source.value.startsWith('.')) return
      const folder = paths.dirname(filename)
      const door = openDoor(paths.join(folder, source.value))
      if (!door) return
      path.replaceWithMultiple(
        specifiers
          .filter((specifier) => specifier.importKind !== 'type')
          .map(({ imported, local }) => {
            const { path: file, name } = door.get(imported.name)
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
module.exports.doorFiles = () =>
  readdirSync(app, { recursive: true })
    .filter((name) => name.endsWith('index.ts'))
    .map((name) => paths.join(app, name))

// Imports each vector element from its own file, since the package's entry would run all of its modules.
const folder = 'react-native-svg/src/elements/'

module.exports = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      if (path.node.source.value !== 'react-native-svg' || path.node.importKind === 'type') return
      path.replaceWithMultiple(
        path.node.specifiers
          .filter(({ importKind }) => importKind !== 'type')
          .map(({ imported, local }) =>
            types.importDeclaration(
              [types.importDefaultSpecifier(local)],
              types.stringLiteral(folder + imported.name),
            ),
          ),
      )
    },
  },
})

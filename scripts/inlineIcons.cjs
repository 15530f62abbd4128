// Inlines the icon paths that a module imports from @mdi/js, so that the phone bundle doesn't contain all of them.
const icons = require('@mdi/js')

module.exports = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      if (path.node.source.value !== '@mdi/js') return
      const constants = path.node.specifiers.map(({ imported, local }) =>
        types.variableDeclarator(types.identifier(local.name), types.stringLiteral(icons[imported.name])),
      )
      path.replaceWith(types.variableDeclaration('const', constants))
      path.scope.crawl()
    },
  },
})

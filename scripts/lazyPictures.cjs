// Moves the import of a .png to where the picture is used, so that none loads before it is needed.
module.exports = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { source, specifiers } = path.node
      if (!source.value.endsWith('.png')) return
      for (const { local } of specifiers)
        for (const use of path.scope.getBinding(local.name).referencePaths)
          use.replaceWith(types.callExpression(types.identifier('require'), [types.cloneNode(source)]))
      path.remove()
    },
  },
})

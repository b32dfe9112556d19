/** Babel plugin for tests: Node can't load TypeScript by `import()`, Jest's `require` can. */
module.exports = ({template}) => {
  const load = template.expression('Promise.resolve().then(() => require(SOURCE))')
  return {
    visitor: {
      CallExpression(path) {
        if (path.node.callee.type === 'Import') path.replaceWith(load({SOURCE: path.node.arguments[0]}))
      },
    },
  }
}

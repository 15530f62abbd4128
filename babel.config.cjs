// The React Compiler comes first: it must see the components as they were written.
module.exports = {
  presets: [['module:@react-native/babel-preset', { unstable_transformProfile: 'hermes-stable' }]],
  overrides: [
    {
      test: /[\\/](src|preview)[\\/]/,
      plugins: [
        'babel-plugin-react-compiler',
        require.resolve('./scripts/directImports.cjs'),
        require.resolve('./scripts/inlineIcons.cjs'),
        require.resolve('./scripts/lazyPictures.cjs'),
      ],
    },
  ],
}

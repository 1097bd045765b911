module.exports = api => ({
  presets: ['babel-preset-expo'],
  // The bundler knows what to do with import(); the tests' Node needs it turned into require().
  plugins: api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : [],
});

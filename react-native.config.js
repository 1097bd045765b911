module.exports = {
  dependencies: {
    'react-native-webview': {
      platforms: {
        // This package, in `modules/guards`, extends the library's own.
        android: {
          packageImportPath: 'import br.com.saluvia.guards.PagePackage;',
          packageInstance: 'new PagePackage()',
        },
      },
    },
  },
};

/** The browser toolkit's own modules, which come without types. */
declare module 'react-native-web/dist/*' {
  // biome-ignore lint/suspicious/noExplicitAny: whatever the module exports
  const exported: any;
  export = exported;
}

declare module 'react-dom/server' {
  export const renderToStaticMarkup: (element: unknown) => string;
}

/** Internal modules of the browser toolkit, which have no types. */
declare module 'react-native-web/dist/*' {
  // biome-ignore lint/suspicious/noExplicitAny: whatever the module exports
  const exported: any;
  export = exported;
}

declare module 'react-dom/server' {
  export const renderToStaticMarkup: (element: unknown) => string;
}

declare module 'react-dom/client' {
  export const createRoot: (container: unknown) => { render(element: unknown): void; unmount(): void };
}

// biome-ignore lint/suspicious/noReactNativeDeepImports: src/platform/doubleTaps.ts tells why
declare module 'react-native/react-private-interface' {
  export function getInternalInstanceHandleFromPublicInstance(element: unknown): unknown;
}

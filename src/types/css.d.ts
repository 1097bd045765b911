/** Style sheets of libraries, which only the browser loads. */
declare module '*.css';

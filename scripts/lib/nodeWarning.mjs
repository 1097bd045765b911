// The framework asks for Node.js 22.13 and calls every older one outdated, also those that all of this works with.
// Goes when the project itself needs that version.

/** What the framework printed, without that. */
export const withoutNodeWarning = text =>
  text.replace(/.*Node\.js \(.*\) is outdated and unsupported.*\n.*nodejs\.org.*\n\s*/, '');

// The framework warns that every Node.js before 22.13 is outdated, although this project works with older ones, too.
// Delete this module once the project itself needs 22.13.

/** Removes the warning from what the framework printed. */
export const withoutNodeWarning = text =>
  text.replace(/.*Node\.js \(.*\) is outdated and unsupported.*\n.*nodejs\.org.*\n\s*/, '');

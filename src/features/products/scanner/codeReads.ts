/** A code that isn't read for this time has left the picture; shorter gaps come from a shaking hand. */
const GONE_AFTER_MS = 2000;

/**
 * Decides which reads of the camera count, since it reports a code repeatedly while it sees it. Only the first read counts
 * until the code has left the picture: a user who comes back from a product's page would otherwise be sent there again.
 */
export class CodeReads {
  private readonly seenAt = new Map<string, number>();

  isNew(code: string, now = Date.now()): boolean {
    const isStillThere = now - (this.seenAt.get(code) ?? Number.NEGATIVE_INFINITY) < GONE_AFTER_MS;
    this.seenAt.set(code, now);
    return !isStillThere;
  }

  /** Call this after a pause of the camera: codes seen before the pause may still be in the picture, so they don't count. */
  lookAgain(now = Date.now()) {
    for (const code of this.seenAt.keys()) this.seenAt.set(code, now);
  }

  /** Treats the next read of the code as new, so that it is tried again. */
  forget(code: string) {
    this.seenAt.delete(code);
  }
}

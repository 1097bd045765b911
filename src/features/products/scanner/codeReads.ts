/** Longer than a hand shakes a code out of the picture. */
const GONE_AFTER_MS = 2000;

/**
 * A camera tells a code again and again while it sees it. Only the first time counts, and the next one after the
 * code has left the picture: who comes back from a product would otherwise be sent there again.
 */
export class CodeReads {
  private readonly seenAt = new Map<string, number>();

  isNew(code: string, now = Date.now()): boolean {
    const isStillThere = now - (this.seenAt.get(code) ?? Number.NEGATIVE_INFINITY) < GONE_AFTER_MS;
    this.seenAt.set(code, now);
    return !isStillThere;
  }

  /** After a while without looking the codes seen last may still be there. */
  lookAgain(now = Date.now()) {
    for (const code of this.seenAt.keys()) this.seenAt.set(code, now);
  }

  /** The code counts at once, to be tried again. */
  forget(code: string) {
    this.seenAt.delete(code);
  }
}

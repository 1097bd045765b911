/**
 * A session lasts from one sign-in or sign-out to the next. What is under way for a person, and what is remembered of
 * them, ends with it: nothing may go on in the next person's name.
 */
let current = {};

/**
 * Begins the next session. `logout` does so, and a sign-in that succeeds: a slower one that was given up before it must
 * not put its own user in this one's place.
 */
export function endSession() {
  current = {};
}

/**
 * Holds on to the session of now. What is waited for through the result never comes once that session has ended,
 * neither as a success nor as a failure, so that whoever waits goes no further.
 */
export function holdSession() {
  const own = current;
  return <Value>(awaited: Value | PromiseLike<Value>) =>
    new Promise<Value>((resolve, reject) => {
      Promise.resolve(awaited).then(
        value => own === current && resolve(value),
        cause => own === current && reject(cause),
      );
    });
}

/**
 * Waits as long as the session lasts. Requests do so by themselves; a dialog, a file that is read and whatever else
 * takes its time between two of them needs this.
 */
export const inSession = <Value>(awaited: Value | PromiseLike<Value>) => holdSession()(awaited);

/** A timer of the session. */
export const pause = (ms: number) => inSession(new Promise<void>(done => setTimeout(done, ms)));

/**
 * What a module remembers of the person who is signed in; the next one begins with a new one. A lock belongs here, too:
 * its work may never end with the session, and it would stay shut for ever.
 */
export function perSession<Memory>(begin: () => Memory): () => Memory {
  let owner = current;
  let memory = begin();
  return () => {
    if (owner !== current) {
      owner = current;
      memory = begin();
    }
    return memory;
  };
}

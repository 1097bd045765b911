/**
 * Identifies the session, which lasts from one sign-in or sign-out to the next. A user's pending work and remembered
 * data end with it: nothing may continue in the next user's name.
 */
let current = begin();

function begin() {
  let end = () => {};
  const isOver = new Promise<void>(done => {
    end = done;
  });
  return { end, isOver };
}

/** Resolves when the present session ends. */
export const sessionEnd = () => current.isOver;

/**
 * Ends the session and begins the next, for `logout` and each successful sign-in. A sign-in that was abandoned earlier
 * and succeeds later then can't replace the new user.
 */
export function endSession() {
  const { end } = current;
  current = begin();
  end();
}

/**
 * Returns a function that ties a promise to the current session: once the session has ended, the promise neither
 * resolves nor rejects, so that the code awaiting it doesn't continue.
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
 * Awaits a value, but never settles if the session ends first. Requests do this by themselves; other slow steps between
 * them, such as a dialog or reading a file, need `inSession`.
 */
export const inSession = <Value>(awaited: Value | PromiseLike<Value>) => holdSession()(awaited);

/** Waits `ms` milliseconds; never resolves if the session ends first. */
export const pause = (ms: number) => inSession(new Promise<void>(done => setTimeout(done, ms)));

/**
 * Returns a getter of what a module remembers about the signed-in user; each session starts with a new value. Locks
 * belong here, too: work that a sign-out cut off never settles, so it would never release them.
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

/**
 * Does the work unless another tab is doing it. `end` frees the name for other tabs also where the work never ends.
 * Without HTTPS, localhost excepted, browsers have no locks: there each tab works by itself.
 */
export function inOneTab<Result>(
  name: string,
  work: () => Promise<Result>,
  end: Promise<unknown>,
): Promise<Result | 'running'> {
  if (!navigator.locks) return work();
  return new Promise((resolve, reject) => {
    const hold = (lock: Lock | null) => {
      if (!lock) return resolve('running');
      const working = work();
      working.then(resolve, reject);
      return Promise.race([working, end]);
    };
    navigator.locks.request(name, { ifAvailable: true }, hold).catch(reject);
  });
}

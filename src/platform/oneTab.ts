/** Does the work unless another tab of the browser is doing it. A phone has no tabs. */
export const inOneTab = <Result>(
  _name: string,
  work: () => Promise<Result>,
  _end: Promise<unknown>,
): Promise<Result | 'running'> => work();

import * as Updates from 'expo-updates';

/** Looks for newer code and installs it, to run from the next start on. Returns whether there was any. */
export async function installUpdate(): Promise<boolean> {
  if (!Updates.isEnabled) return false;
  const { isAvailable } = await Updates.checkForUpdateAsync();
  return isAvailable && (await Updates.fetchUpdateAsync()).isNew;
}

export const restartApp = () => Updates.reloadAsync();

import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** Whether the application (in a browser: its tab) is visible to the user. */
export function useInFront() {
  const [isInFront, setInFront] = useState(true);
  useEffect(() => {
    const listening = AppState.addEventListener('change', state => setInFront(state === 'active'));
    return () => listening.remove();
  }, []);
  return isInFront;
}

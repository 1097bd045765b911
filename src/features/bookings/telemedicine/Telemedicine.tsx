import { useState } from 'react';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { WebPage } from '../../../platform/webPage';
import { useInFront } from '../../../utils/useInFront';
import { isConfidential, useTelemedicine } from './useTelemedicine';

const mayOpen = (address: string) => isConfidential(address) || address.startsWith('about:');

/** The page on which the user talks to a doctor. It is rendered only while the application is in front. */
export function Telemedicine() {
  const url = useTelemedicine();
  const isInFront = useInFront();
  const [hasFailed, setFailed] = useState(false);
  if (!url) return <LoadingScreen />;
  if (hasFailed) return <LoadFailed onRetry={() => setFailed(false)} />;
  if (!isInFront) return null;
  return (
    <WebPage url={url} mayOpen={mayOpen} isCall cover={<LoadingScreen />} onFail={() => setFailed(true)} />
  );
}

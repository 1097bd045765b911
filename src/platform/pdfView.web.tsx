import { useEffect, useEffectEvent, useState } from 'react';
import type { PdfViewProps } from './pdfView';

const HEADER = '%PDF-';

/**
 * Fetches a PDF for the browser's own viewer. The file is fetched first because a frame doesn't report a missing
 * page. Its type is fixed, so that a page of another kind can't run in the application.
 */
async function fetchPdf(url: string, signal: AbortSignal) {
  const reply = await fetch(url, { signal, credentials: 'omit' });
  const data = await reply.blob();
  if (!reply.ok || !(await data.slice(0, 1024).text()).includes(HEADER)) throw new Error('Not a PDF');
  return URL.createObjectURL(new Blob([data], { type: 'application/pdf' }));
}

export function PdfView({ url, onLoad, onError }: PdfViewProps) {
  const [address, setAddress] = useState<string>();
  const fail = useEffectEvent(onError);

  useEffect(() => {
    const request = new AbortController();
    const file = fetchPdf(url, request.signal);
    file.then(setAddress).catch(() => request.signal.aborted || fail());
    return () => {
      request.abort();
      file.then(URL.revokeObjectURL).catch(() => undefined);
    };
  }, [url]);

  return address ? (
    <iframe src={address} onLoad={onLoad} title="Documento" style={{ flex: 1, width: '100%', border: 0 }} />
  ) : null;
}

import { useEffect, useEffectEvent, useState } from 'react';

/** Answers whether the order may have changed. Never fails. */
type Request = () => Promise<boolean>;
type Running = { answer: Promise<boolean>; message: string };

/** By order. They go on when their page is left, and nothing else may be sent for the order meanwhile. */
const underWay = new Map<number, Running>();

export type PaymentChange = {
  /** Words for the wait while a request runs, empty when it has none. */
  waiting: string | undefined;
  /** Sends a request, unless another one runs, then reads what has become of the order. */
  send: (request: Request, message?: string) => void;
};

/** Changes how one order is paid, one request at a time. */
export function usePaymentChange(orderId: number, reload: () => Promise<unknown>): PaymentChange {
  const [running, setRunning] = useState(() => underWay.get(orderId));

  const finish = useEffectEvent(async ({ answer }: Running) => {
    if (await answer) await reload();
    setRunning(undefined);
  });
  useEffect(() => {
    if (running) finish(running);
  }, [running]);

  const send = (request: Request, message = '') => {
    if (underWay.has(orderId)) return;
    const answer = request().finally(() => underWay.delete(orderId));
    const started = { answer, message };
    underWay.set(orderId, started);
    setRunning(started);
  };
  return { waiting: running?.message, send };
}

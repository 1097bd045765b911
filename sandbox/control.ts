import { setTimeout as wait } from 'node:timers/promises';
import type { Order } from './data/orders';
import type { SandboxRequest } from './routes';
import { type State, seed } from './state';

export type RecordedRequest = Pick<
  SandboxRequest,
  'service' | 'method' | 'path' | 'query' | 'body' | 'authorization'
>;

export type Fault = {
  /** Path prefix, for example "/api" or "api". */
  service: string;
  path: string;
  method?: string;
  /** By default 200 with a `body`, and 500 without; a fault with only a `delayMs` keeps the real response. */
  status?: number;
  body?: unknown;
  delayMs?: number;
  /**
   * Breaks the connection without a response. A browser may then send the request again by itself: to lose the response
   * to a write, journeys use `status` 504 instead.
   */
  drop?: boolean;
  /** The service carries out the request first, and only then delays or loses its response. */
  late?: boolean;
  /** The service responds first, and carries out the request this many milliseconds later. */
  afterMs?: number;
  /** Number of requests that the fault applies to. Without it, all of them until the faults are cleared. */
  times?: number;
};

const plain = (path: string) => path.replace(/^\/+|\/+$/g, '').replace(/\/{2,}/g, '/');

/** Lets tests control a running server: read the requests it got, make some fail, reset its state. */
export class Control {
  requests: RecordedRequest[] = [];
  events: unknown[] = [];
  private faults: Fault[] = [];
  private unanswered = new Set<RecordedRequest>();

  constructor(readonly state: State) {}

  reset() {
    Object.assign(this.state, seed());
    this.requests = [];
    this.events = [];
    this.faults = [];
    this.unanswered.clear();
  }

  addFault(fault: Fault) {
    this.faults.push(fault);
  }

  clearFaults() {
    this.faults = [];
  }

  /** Changes fields of an order, such as its status, and keeps it from moving on by itself. */
  changeOrder({ id, ...fields }: Partial<Order>) {
    const order = this.state.orders.find(each => each.id === Number(id));
    if (order) Object.assign(order, { movedAt: undefined }, fields);
  }

  /** Notes a request, and returns the function to call once it is answered. */
  record({ service, method, path, query, body, authorization }: SandboxRequest) {
    const request = { service, method, path, query, body, authorization };
    this.requests.push(request);
    this.unanswered.add(request);
    return () => this.unanswered.delete(request);
  }

  /** Waits until every request, delayed ones too, is answered and none has followed for 50 ms. */
  async settled() {
    for (let quiet = 0; quiet < 5; quiet = this.unanswered.size ? 0 : quiet + 1) await wait(10);
  }

  /** Returns the oldest fault that applies to this request, and counts the use. */
  takeFault({ service, method, path }: SandboxRequest): Fault | undefined {
    const fault = this.faults.find(
      each =>
        plain(each.service) === plain(service) &&
        plain(each.path) === plain(path) &&
        (!each.method || each.method.toUpperCase() === method) &&
        each.times !== 0,
    );
    if (fault?.times) fault.times--;
    return fault;
  }
}

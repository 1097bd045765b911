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
  /** 200 with a `body`, 500 without, unless given. */
  status?: number;
  body?: unknown;
  delayMs?: number;
  /**
   * Breaks the connection off without a reply. A browser may then send the request again by itself: in a journey, a
   * write whose answer is to be lost gets `status` 504 instead.
   */
  drop?: boolean;
  /** The service has done what it was asked for, but its answer is lost. */
  late?: boolean;
  /** The service answers first, and does what it was asked for so long afterwards. */
  afterMs?: number;
  /** How many requests it meets; all of them, until the next reset, when absent. */
  times?: number;
};

const plain = (path: string) => path.replace(/^\/+|\/+$/g, '').replace(/\/{2,}/g, '/');

/** What tests do to a running server: look at the requests it got, make some fail, start afresh. */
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

  /** Puts an order into a status, where it stays, or changes other fields of its record. */
  changeOrder({ id, ...fields }: Partial<Order>) {
    const order = this.state.orders.find(each => each.id === Number(id));
    if (order) Object.assign(order, { movedAt: undefined }, fields);
  }

  /** Returns what to call once the request is answered. */
  record({ service, method, path, query, body, authorization }: SandboxRequest) {
    const request = { service, method, path, query, body, authorization };
    this.requests.push(request);
    this.unanswered.add(request);
    return () => this.unanswered.delete(request);
  }

  /** Until every request is answered, late ones too, and no answer has led to another request. */
  async settled() {
    for (let quiet = 0; quiet < 5; quiet = this.unanswered.size ? 0 : quiet + 1) await wait(10);
  }

  /** The oldest fault that meets this request; it counts as used. */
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

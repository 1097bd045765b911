import { md5 } from 'js-md5';
import { getItem, setItem } from '../platform/keyValueStore';
import { getLaunchLink, onLink } from '../platform/links';
import type { FeedAction } from '../types/feedAction';

const PREFIX = 'saluvia://action/';

type Router = (action: FeedAction, isLaunch: 1, source: 'salu_link') => unknown;

/** A phone may deliver the link that started the application twice: within this time the second one is ignored. */
const SAME_TAP_MS = 10_000;

let launched = { digest: '', at: 0 };

/** Whether to follow the link. Stores it, also across starts and sign-outs, so that it isn't followed again. */
async function accept(address: string, isFreshTap: boolean) {
  const digest = md5(address);
  const isLaunchAgain = digest === launched.digest && Date.now() - launched.at < SAME_TAP_MS;
  // A partner's link to sign in has the same text each time, and has to work again after a sign-out or a failure.
  const isRepeatable = isFreshTap && !isLaunchAgain && address.startsWith(`${PREFIX}login/`);
  if (!isRepeatable && digest === (await getItem('@Saluvia: url'))) return false;
  if (!isFreshTap) launched = { digest, at: Date.now() };
  await setItem('@Saluvia: url', digest);
  return true;
}

/** Links are checked one after the other, so that a link that comes twice at the same moment is followed once. */
let turn: Promise<unknown> = Promise.resolve();

/** Passes the action of a link to the router and awaits it. A link equal to the previous one is ignored. */
export async function navigateFromUrl(address: string, router: Router = () => undefined, isFreshTap = false) {
  const accepted = turn.then(() => accept(address, isFreshTap));
  turn = accepted.catch(() => undefined);
  if (!(await accepted) || !address.includes(PREFIX)) return;
  await router({ action: address.split(PREFIX)[1].replaceAll('/', ';') }, 1, 'salu_link');
}

let isLaunchLinkRead = false;

/** Follows the link that started the application. Only the first call does anything. */
export async function followLaunchLink(router: Router) {
  if (isLaunchLinkRead) return;
  isLaunchLinkRead = true;
  const address = await getLaunchLink();
  if (address) await navigateFromUrl(address, router);
}

/** Follows the links opened while the application runs; call the result to stop. */
export const followLinks = (router: Router) =>
  onLink(address => {
    navigateFromUrl(address, router, true).catch(error => console.log('followLinks', error.message));
  });

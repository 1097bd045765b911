import { tracker } from '../../../services/tracking';

/** Tracks where an action came from. Pairs in the action, such as "utmSource;mail", replace the default `medium`. */
export function trackerNotificationHandle(tokens: string[], medium?: string) {
  const told: Record<string, string | undefined> = {
    utmSource: undefined,
    utmMedium: medium,
    utmCampaign: undefined,
    eventType: 'action',
  };
  for (const [index, token] of tokens.entries()) {
    if (Object.hasOwn(told, token)) told[token] = tokens[index + 1];
  }
  const { eventType, ...campaign } = told;
  tracker('external_source_opened', {}, campaign, eventType);
}

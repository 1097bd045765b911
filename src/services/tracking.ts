import type { Socket } from 'socket.io-client';
import { platformName } from '../platform/device';
import { getItem, removeItem, setItem } from '../platform/keyValueStore';
import { settings } from '../utils/settings';

type Fields = Record<string, unknown>;

const JOURNEY_KEY = '@Saluvia: track_socket';

/**
 * The connection for usage events. It is opened at the application's start if the phone already has a push token;
 * otherwise all events are dropped until the next start.
 */
export class TrackingSocket {
  readonly socket: Promise<Socket | null> = this.init().catch(() => null);

  async init(): Promise<Socket | null> {
    const appId = await getItem('@Saluvia: push_notificaion');
    if (!appId) return null;
    const { io } = await import('socket.io-client');
    const ambiente = settings.PRODUCTION === 'true' ? 'main' : 'development';
    return io(settings.TRACKING_SOCKET, { query: { appId, ambiente } });
  }

  /** Adds the fields to the current journey, or to a new one, and returns it. */
  async getInfos(fields: Fields = {}): Promise<Fields> {
    const stored = await getItem(JOURNEY_KEY);
    const journey = stored
      ? JSON.parse(stored)
      : {
          userId: await getItem('@Saluvia: user_id'),
          service: 'app',
          hashJourney: Date.now(),
          platform: platformName,
        };
    const infos = { ...journey, ...fields };
    await setItem(JOURNEY_KEY, JSON.stringify(infos));
    return infos;
  }

  /** The next event starts a new journey. */
  async reset(): Promise<void> {
    await removeItem(JOURNEY_KEY).catch(() => undefined);
  }

  async sendTrack(record: Fields = {}): Promise<void> {
    try {
      const socket = await this.socket;
      if (socket) socket.emit('salu-tracking', await this.getInfos(record));
    } catch {
      // An event that can't be sent is dropped.
    }
  }
}

export const SaluSocket = new TrackingSocket();

/** Sends a usage event in the background; never fails. */
export function tracker(event: string, fields: Fields = {}, extra: Fields = {}, eventType = 'action'): void {
  SaluSocket.sendTrack({ event, eventType, customFields: JSON.stringify(fields), ...extra });
}

import { useEffect, useState } from 'react';
import { getItem } from '../../../platform/keyValueStore';
import { getUserData } from '../../../services/userData';

/** The user who looks at the product page. */
export type Viewer = {
  userId?: number;
  hasCompany: boolean;
  /** The user is allowed to buy from partners. */
  mayBuy: boolean;
};

const isSet = async (key: string) => Boolean(Number.parseInt((await getItem(key)) ?? '', 10));

async function readViewer(): Promise<Viewer> {
  const [user, hasCompany, mayBuy] = await Promise.all([
    // An unreadable token counts as no user.
    getUserData().catch(() => undefined),
    isSet('@Saluvia: user_ic'),
    isSet('@Saluvia: st_buy'),
  ]);
  return { userId: user?.id, hasCompany, mayBuy };
}

export function useViewer(): Viewer | undefined {
  const [viewer, setViewer] = useState<Viewer>();
  useEffect(() => {
    readViewer().then(setViewer);
  }, []);
  return viewer;
}

import { useEffect, useState } from 'react';
import { getItem } from '../../../platform/keyValueStore';
import { getUserData } from '../../../services/userData';

/** Who looks at the product page. */
export type Viewer = {
  userId?: number;
  hasCompany: boolean;
  /** May buy from partners at all. */
  mayBuy: boolean;
};

const isSet = async (key: string) => Boolean(Number.parseInt((await getItem(key)) ?? '', 10));

async function readViewer(): Promise<Viewer> {
  const [user, hasCompany, mayBuy] = await Promise.all([
    // A token that can't be read counts as none.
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

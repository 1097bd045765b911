import { Platform } from 'react-native';
import type { Section } from '../../types/delivery';
import type { MenuSection, MenuTile } from '../../types/home';
import type { UserRecord } from '../../types/user';
import { isOn } from '../../utils/amounts';
import { getLatestAppVersion } from '../../utils/dates';

/** Whether the tile is for this version and platform. `min_version` is required; a platform's flag has to be exactly true. */
function isForThisVersion({ id, min_version, max_version, ios, android }: MenuTile) {
  const version = Number(getLatestAppVersion());
  const flag = Platform.OS === 'ios' ? ios : android;
  return (
    Boolean(id) &&
    Number(min_version) <= version &&
    (!max_version || max_version >= version) &&
    (flag ?? true) === true
  );
}

export const mediumTiles = (section?: MenuSection) => section?.items?.filter(isForThisVersion) ?? [];

type Offers = {
  user: Pick<UserRecord, 'st_dependent' | 'st_family_member' | 'st_saluclube'>;
  /** Aisle names by aisle id. */
  categories: Record<string, string>;
  sections: Pick<Section, 'id'>[];
};

/** The tiles for services that are available to this user at this place. */
export function smallTiles(section: MenuSection | undefined, { user, categories, sections }: Offers) {
  const hasFamily = !isOn(user.st_dependent) && isOn(user.st_family_member);
  const isOffered = ({ id }: MenuTile) => {
    const argument = id.split('_')[1];
    if (id === 'dependents') return hasFamily;
    if (id === 'saluclub' || id === 'mysaluclub') return isOn(user.st_saluclube);
    if (id.includes('open-category')) return Boolean(categories[argument]);
    if (id.includes('open-section')) return sections.some(each => each.id === Number.parseInt(argument, 10));
    return true;
  };
  return mediumTiles(section).filter(isOffered);
}

export const inPairs = (tiles: MenuTile[]) =>
  tiles.flatMap((_, index) => (index % 2 ? [] : [tiles.slice(index, index + 2)]));

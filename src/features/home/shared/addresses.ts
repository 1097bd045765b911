import { store } from '../../../store';

/** Returns the address if it is a web page. Also accepts "https:host", because arguments of links can't contain "/". */
export function webAddress(address = ''): string | undefined {
  const [, scheme, rest] = /^(https?):\/{0,2}([^/].*)$/i.exec(address) ?? [];
  return rest && `${scheme}://${rest}`;
}

/** Fills in the user's id and position; 0 for unknown values. */
export function fillAddress(template: string | null | undefined): string {
  const { user, location } = store.getState();
  const values = {
    '[user_id]': user.id,
    '[lat]': location.location?.lat ?? 0,
    '[lng]': location.location?.lng ?? 0,
  };
  return Object.entries(values).reduce(
    (address, [placeholder, value]) => address.replace(placeholder, encodeURIComponent(value)),
    template ?? '',
  );
}

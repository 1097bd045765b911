import { store } from '../../../store';

/** The address of a web page, or nothing. Links can't carry "/" in an argument: they write "https:host". */
export function webAddress(address = ''): string | undefined {
  const [, scheme, rest] = /^(https?):\/{0,2}([^/].*)$/i.exec(address) ?? [];
  return rest && `${scheme}://${rest}`;
}

/** Fills in who and where the user is; 0 for what isn't known. */
export function fillAddress(template = ''): string {
  const { user, location } = store.getState();
  const values = {
    '[user_id]': user.id,
    '[lat]': location.location?.lat ?? 0,
    '[lng]': location.location?.lng ?? 0,
  };
  return Object.entries(values).reduce(
    (address, [placeholder, value]) => address.replace(placeholder, encodeURIComponent(value)),
    template,
  );
}

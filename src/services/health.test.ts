import AsyncStorage from '@react-native-async-storage/async-storage';
import { setItem } from '../platform/keyValueStore';
import { localServices } from '../testing/localServices';
import { fetchHealth, saveHealth } from './health';

const services = localServices();
const sent = () => services.current.requests.at(-1)?.body;

beforeEach(async () => {
  await AsyncStorage.clear();
  await setItem('@Saluvia: user_id', '101');
});

test('saved answers are sent in the format in which they were loaded', async () => {
  const form = await fetchHealth();
  expect(form).toMatchObject({ user_weight: '75,50', user_height: '1,75', user_chronic: true });
  if (!form) return;
  await saveHealth({ ...form, anotherDiseases: 'Gota' });
  expect(sent()).toEqual({
    user_id: '101',
    user_weight: '75.50',
    user_height: '1.75',
    user_smoker: '0',
    user_continuous: '1',
    user_health_chronic: [{ key: 9 }, { key: 0, value: 'Gota' }],
    user_gender: 'F',
  });
  await saveHealth({ ...form, user_chronic: false });
  expect(sent()).toMatchObject({ user_health_chronic: [] });
});

test('a user without answers gets an empty form; an unreadable reply fails instead', async () => {
  await setItem('@Saluvia: user_id', '102');
  expect(await fetchHealth()).toBeUndefined();
  services.current.addFault({
    service: 'apiv2',
    path: 'users/health',
    status: 200,
    body: '<html>',
    times: 1,
  });
  await expect(fetchHealth()).rejects.toThrow();
});

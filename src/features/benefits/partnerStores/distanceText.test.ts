/*
 * Pins the wording around the limit: 1000 still reads in metres, and only more becomes kilometres.
 */
import { distanceText } from './distanceText';

test.each([
  ['850', 'Aprox. 850.0 metros de você'],
  ['1000', 'Aprox. 1000.0 metros de você'],
  ['1500', 'Aprox. 1.5 quilômetros de você'],
  ['1234,5', 'Aprox. 1.2345 quilômetros de você'],
  ['360313.3', 'Aprox. 360.3133 quilômetros de você'],
])('%s metres read %s', (metres, text) => expect(distanceText(metres)).toBe(text));

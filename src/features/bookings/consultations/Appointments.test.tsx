/*
 * Runs the consultations list, the professional's page and its checkout together against local
 * services, with only the alert mocked. `open` loads the schedule itself and hands it over as
 * route params, since the screen loads no list when it opens. The tests then change what the
 * services answer after that load, so that the list on screen is older than the record the page
 * fetches. Refusals are read from the recorded calls of the alert mock.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { professionals } from '../../../../sandbox/data/professionals';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { fetchProfessionals } from '../../../services/bookings';
import { localServices } from '../../../testing/localServices';
import { openScreen } from '../../../testing/openScreen';
import { until } from '../../../testing/until';
import type { Professional } from '../../../types/bookings';
import type { ScreenProps } from '../../../types/navigation';
import type { Numeric } from '../../../types/values';
import { Appointments } from './Appointments';

jest.mock('../../../platform/alert');

const services = localServices();
const speciality = { id: 1, name: 'Psicologia' };
const alerts = () => jest.mocked(showAlert).mock.calls;

/**
 * Returns the professionals of the first day, in the order of the list, so that a test can compare
 * its data with what is on screen.
 */
const open = async () => {
  const found = await fetchProfessionals(speciality.id);
  openScreen(Appointments, { params: { ...found, speciality } });
  return found.days[0].data;
};
/** Presses "Agendar consulta" on the page of a professional, once it is open. */
const bookFrom = async ({ council_number }: Professional) => {
  // The row in the list shows the same registration without "CRP", so this text appears only once
  // the page itself is there.
  await screen.findByText(`CRP ${council_number} SP`);
  fireEvent.press(screen.getByText('Agendar consulta'));
};
const confirmTitle = 'Confirme seus dados para finalizar seu agendamento';

beforeEach(async () => {
  // The tests compare the whole list of alerts, so a call left over from an earlier test would
  // fail them.
  jest.clearAllMocks();
  await setItem('@Saluvia: user_id', '101');
});

test('a chosen hour can be booked only with its own professional', async () => {
  const [livia, davi] = await open();
  // The first 09:00 in the list is Lívia's.
  fireEvent.press(screen.getAllByText('09:00')[0]);
  await screen.findByText(`CRP ${livia.council_number} SP`);
  // The loading view stays a moment after the page has opened. The next press has to wait for the
  // end of that first opening.
  await waitFor(() => expect(screen.queryByLabelText('Carregando')).toBeNull());
  fireEvent.press(screen.getAllByText(davi.name)[0]);
  await bookFrom(davi);
  expect(alerts()).toEqual([['Saluvia', 'Escolha um Horário']]);
  expect(screen.queryByText(confirmTitle)).toBeNull();

  // The page renders after the list, so the last match is the hour on the page. The same hour in
  // the list would open the page again.
  fireEvent.press(screen.getAllByText('18:30').at(-1));
  fireEvent.press(screen.getByText('Agendar consulta'));
  expect(await screen.findByText(confirmTitle)).toBeTruthy();
});

test('an hour that was taken by another user meanwhile can’t be booked', async () => {
  const [livia] = await open();
  const { availables_time, ...professional } = livia;
  const left = { ...professional, availables_time: availables_time.slice(1) };
  services.current.addFault({
    service: 'apiv2',
    path: 'partner/health-professionals-schedule',
    body: { success: true, data: { health_professionals: [{ description_day: 'Hoje', data: [left] }] } },
  });
  // The list still has the hour, but the record loaded for the page comes without it, so the
  // choice matches nothing there.
  fireEvent.press(screen.getAllByText(availables_time[0].time_f)[0]);
  await bookFrom(livia);
  expect(alerts()).toEqual([['Saluvia', 'Escolha um Horário']]);
});

test('a consultation costs what the record just loaded says, and an hour taken meanwhile goes with its checkout', async () => {
  const [livia] = await open();
  const current = professionals.find(each => each.health_professional_id === livia.health_professional_id);
  // Changed after the list was loaded: 130 can reach the checkout only through the record fetched
  // when the page opens.
  jest.replaceProperty(current as { vl_consultation: Numeric }, 'vl_consultation', 130);
  const hours = () => screen.getAllByText('09:00', { includeHiddenElements: true }).length;
  fireEvent.press(screen.getAllByText('09:00')[0]);
  await bookFrom(livia);
  await screen.findByText(confirmTitle);
  expect(screen.getByText('R$ 130,00')).toBeTruthy();
  const shown = hours();

  const { health_professional_id: offerId, availables_time } = livia;
  const { dt_time } = availables_time[1];
  // User 104 isn't the signed-in 101, so this booking takes the hour away from the one who is
  // still in the checkout.
  services.current.state.healthBookings.push({ id: 1, user_id: 104, kind: 'appointment', offerId, dt_time });
  fireEvent.press(screen.getAllByLabelText('Voltar').at(-1));
  // The hour goes from the list and from the professional's page.
  await until(() => hours() === shown - 2);
  // The hour is still the chosen one, but the reloaded days no longer contain it, so the page
  // refuses it.
  fireEvent.press(screen.getByText('Agendar consulta'));
  expect(alerts()).toEqual([['Saluvia', 'Escolha um Horário']]);
});

test('the screen opened without parameters leads to the choice of a speciality', () => {
  let navigation: ScreenProps<'Appointments'>['navigation'] | undefined;
  openScreen(
    props => {
      navigation = props.navigation;
      return <Appointments {...props} />;
    },
    { others: ['EspecialityChoose'] },
  );
  // The screen without parameters is replaced, not covered, so going back can't return to it.
  expect(navigation?.getState().routes.map(({ name }) => name)).toEqual(['First', 'EspecialityChoose']);
});

import { showAlert } from '../../../platform/alert';
import { askPermission } from '../../../platform/permissions';
import { requestCameraAndMicrophonePermissions } from './openers';

jest.mock('../../../platform/alert');
jest.mock('../../../platform/permissions');

test('two quick taps on telemedicine ask for the permission once; a later tap asks again', async () => {
  const navigation = { navigate: jest.fn() };
  const tap = () => requestCameraAndMicrophonePermissions(navigation);
  jest.mocked(askPermission).mockResolvedValue(false);
  await Promise.all([tap(), tap()]);
  expect(showAlert).toHaveBeenCalledTimes(1);
  jest.mocked(askPermission).mockResolvedValue(true);
  await tap();
  expect(navigation.navigate).toHaveBeenCalledWith('Telemedicine');
});

/*
 * Shows an alert for as long as the refund context holds a `fileFault`; closing it calls
 * `closeFileFault`. It takes no props, so it must be rendered inside the provider.
 */
import { CustomAlert } from '../../../components/dialogs/CustomAlert';
import { useAppSelector } from '../../../store';
import { UploadFault } from '../../prescriptions/shared/UploadFault';
import { useRefundContext } from './RefundContext';

/** Says why the last files were not added. */
export function FileFault() {
  const name = useAppSelector(({ user }) => user.nm);
  const { fileFault, closeFileFault } = useRefundContext();
  return (
    <CustomAlert title="Salu Informa" visible={Boolean(fileFault)} onClose={closeFileFault}>
      {fileFault && <UploadFault fault={fileFault} name={name} />}
    </CustomAlert>
  );
}

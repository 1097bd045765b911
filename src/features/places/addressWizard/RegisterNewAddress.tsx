import { useRef, useState } from 'react';
import { AppHeader } from '../../../components/headers/AppHeader';
import { StepWizard, type StepWizardHandle } from '../../../components/pages/StepWizard';
import { AddressFormContext } from './AddressFormContext';
import type { AddressSource } from './addressForm';
import { CEPForm } from './CEPForm';
import { ConfirmAddress } from './ConfirmAddress';
import { SaveAddress } from './SaveAddress';
import type { Visit } from './savedAddress';
import type { WizardExits } from './useSaveAddress';

type Props = AddressSource &
  WizardExits &
  Visit & {
    /** The source's position isn't that of the address, so the position comes from the postcode. */
    noLocation?: boolean;
    /** The wizard is shown in a full-screen modal. */
    modal?: boolean;
  };

/** Adds an address, changes an existing one, or confirms its position, in three steps. */
export const RegisterNewAddress = ({ editPlace, userLocal, chosedPlace, noLocation, ...form }: Props) => (
  <AddressFormContext {...{ editPlace, userLocal, chosedPlace, noLocation }}>
    <WizardForm {...form} isEdit={Boolean(editPlace)} />
  </AddressFormContext>
);

function WizardForm({ isEdit, modal, ...exits }: WizardExits & Visit & { isEdit: boolean; modal?: boolean }) {
  const steps = useRef<StepWizardHandle>(null);
  const [step, setStep] = useState(0);
  const next = () => steps.current?.next();
  return (
    <>
      <AppHeader
        key={step}
        back
        modal={modal}
        customText={isEdit ? 'Alterar endereço' : 'Adicione um Endereço'}
        customTextCenter
        leftFunc={step ? () => steps.current?.prev() : exits.goBackOnCreateAddress}
      />
      <StepWizard
        ref={steps}
        currentStep={({ currentStep }) => setStep(currentStep)}
        contentContainerStyle={{ flex: 1 }}
        steps={[
          { content: <CEPForm nextStep={next} /> },
          { content: <ConfirmAddress nextStep={next} /> },
          { content: <SaveAddress {...exits} /> },
        ]}
      />
    </>
  );
}

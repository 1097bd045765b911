/*
 * Demonstrates the address and step components, which need a parent to hold their state. Small
 * wrappers supply it: one keeps a dialog's open flag, one the selected state, and one a handle for
 * moving between steps. The page then places the wrappers in samples.
 */
import { useRef, useState } from 'react';
import { StatePicker } from '../../components/inputs/StatePicker';
import { StepWizard, type StepWizardHandle } from '../../components/pages/StepWizard';
import { Text, View } from '../../components/uiKit';
import { NewPlace } from '../../features/places/addressWizard/NewPlace';
import { ChooseLocation } from '../../features/places/shared/ChooseLocation';
import { Opener } from '../Opener';
import { Sample, Samples } from '../Sample';

/**
 * Each use has its own open flag, so the user's and the exam's dialogs open independently. The
 * props are spread last and reach the dialog unchanged.
 */
function Chooser(props: { exam?: boolean; examId?: number }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Opener name="Abrir" onPress={() => setOpen(true)} />
      <ChooseLocation modal open={isOpen} back={() => setOpen(false)} {...props} />
    </>
  );
}

/**
 * The picker is controlled: without writing the choice back through `onSelect`, it would keep
 * showing 'ES'.
 */
function Picker() {
  const [state, setState] = useState('ES');
  return <StatePicker selected={state} onSelect={setState} showStateName withIcon />;
}

/**
 * Built once outside the component, so moving between steps doesn't recreate the contents.
 */
const steps = ['Produtos', 'Pagamento', 'Revisão'].map(name => ({
  content: (
    <Text big center m="20px">
      {name}
    </Text>
  ),
}));

function Steps() {
  // The wizard keeps its own position and is moved through this handle. It is null until mounted,
  // hence the optional calls; `goTo` counts from 0, so 'Início' leads to 'Produtos'.
  const wizard = useRef<StepWizardHandle>(null);
  return (
    <View overflow="hidden">
      <StepWizard ref={wizard} steps={steps} nextStepAnimation="slideRight" prevStepAnimation="slideLeft" />
      <View row justifyContent="space-between">
        <Opener name="Anterior" onPress={() => wizard.current?.prev()} />
        <Opener name="Início" onPress={() => wizard.current?.goTo(0)} />
        <Opener name="Próximo" onPress={() => wizard.current?.next()} />
      </View>
    </View>
  );
}

export default function Places() {
  return (
    <Samples>
      <Sample name="ChooseLocation, for a signed-in user">
        <Chooser />
      </Sample>
      <Sample name="ChooseLocation for an exam">
        <Chooser exam examId={1} />
      </Sample>
      <Sample name="NewPlace" height={700}>
        <NewPlace
          userLocal={{ full_address: 'Rua Augusta', cep: '01305-000', lat: -23.5535, lng: -46.6546 }}
          goBackOnCreateAddress={() => undefined}
          cancelSelect={() => undefined}
        />
      </Sample>
      <Sample name="StatePicker">
        <Picker />
      </Sample>
      <Sample name="StepWizard">
        <Steps />
      </Sample>
    </Samples>
  );
}

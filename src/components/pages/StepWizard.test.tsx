/*
 * Runs each move of the wizard's handle from a given step, then checks the step shown, the
 * callbacks called and the position reported last.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { StepWizard, type StepWizardHandle } from './StepWizard';

const steps = ['um', 'dois', 'três'].map(name => ({ content: <Text>{name}</Text> }));

type Move = (wizard: StepWizardHandle) => void;

// Each row holds a name, the starting step, the move, the text then shown and the callbacks
// expected. A jump from step 2 to 0 counts as one `prev`, and going to the step already shown
// still tells `next`.
test.each<[string, number, Move, string, string[]]>([
  ['next', 0, wizard => wizard.next(), 'dois', ['next']],
  ['next on the last step', 2, wizard => wizard.next(), 'três', []],
  ['prev', 2, wizard => wizard.prev(), 'dois', ['prev']],
  ['prev on the first step', 0, wizard => wizard.prev(), 'um', []],
  ['goTo an earlier step', 2, wizard => wizard.goTo(0), 'um', ['prev']],
  ['goTo the step shown', 1, wizard => wizard.goTo(1), 'dois', ['next']],
  ['goTo a step that is not there', 1, wizard => wizard.goTo(3), 'dois', []],
])('%s', (_, activeStep, move, shown, told) => {
  const ref = createRef<StepWizardHandle>();
  // One list for both callbacks also catches a call too many.
  const moves: string[] = [];
  const position = jest.fn();
  const props = { ref, steps, activeStep, currentStep: position };
  render(<StepWizard {...props} onNext={() => moves.push('next')} onPrev={() => moves.push('prev')} />);
  act(() => move(ref.current as StepWizardHandle));
  expect(screen.getByText(shown)).toBeTruthy();
  expect(moves).toEqual(told);
  // Where nothing moves, this expects the starting step to have been reported.
  expect(position).toHaveBeenLastCalledWith({
    currentStep: ['um', 'dois', 'três'].indexOf(shown),
    isFirstStep: shown === 'um',
    isLastStep: shown === 'três',
  });
});

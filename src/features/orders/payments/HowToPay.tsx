import { type ComponentProps, useState } from 'react';
import { IconButton } from '../../../components/buttons/IconButton';
import { FeatureNewsSheet } from '../../home/shared/FeatureNewsSheet';

type Props = Omit<ComponentProps<typeof IconButton>, 'onPress'> & {
  /** Id of the announcement that explains the payment: 2 for Pix, 3 for a bank slip. */
  newsId: number;
};

/** Explains a way of paying. The explanation opens by itself until it was read once, and at each press. */
export function HowToPay({ newsId, ...button }: Props) {
  /** Each press loads the explanation again, so that the user can repeat a failed load. */
  const [presses, setPresses] = useState(0);
  const openUrl = `userv2/messages-modal?id=${newsId}`;
  return (
    <>
      <IconButton {...button} onPress={() => setPresses(presses + 1)} />
      <FeatureNewsSheet openUrl={openUrl} />
      {presses > 0 && (
        <FeatureNewsSheet key={presses} openUrl={openUrl} openAgain onClose={() => setPresses(0)} />
      )}
    </>
  );
}

import { type ComponentProps, useState } from 'react';
import { IconButton } from '../../../components/buttons/IconButton';
import { FeatureNewsSheet } from '../../home/shared/FeatureNewsSheet';

type Props = Omit<ComponentProps<typeof IconButton>, 'onPress'> & {
  /** The announcement that explains it: 2 for Pix, 3 for a bank slip. */
  newsId: number;
};

/** Explains a way of paying: by itself until it was read once, and at each press. */
export function HowToPay({ newsId, ...button }: Props) {
  /** Each press asks anew, so that one without an answer can be repeated. */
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

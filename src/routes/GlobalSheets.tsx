/*
 * Mounts the sheets that are opened by flags in the store, and the toast layer above them. A
 * wrapper for each sheet watches its flag and draws nothing until the flag is first true. From
 * then on the sheet stays mounted, even when the flag turns false.
 */
import { type ComponentType, useState } from 'react';
import { ToastLayer } from '../platform/toastLayer';
import { type RootState, useAppSelector } from '../store';
import { lazily } from '../utils/lazily';
import { ScreenBoundary } from './ScreenBoundary';

type Sheet = { isOpen: (state: RootState) => boolean; Sheet: ComponentType };

/** The sheets that any screen opens through the store; each is fetched when it first opens. */
const sheets: Sheet[] = [
  {
    isOpen: state => state.app.openMessage,
    Sheet: lazily(async () => (await import('./GeneralWarningModal')).GeneralWarningModal),
  },
  {
    isOpen: state => state.cart.openMessage,
    Sheet: lazily(
      async () =>
        (await import('../features/cart/shared/WarningProductMessageModal')).WarningProductMessageModal,
    ),
  },
  {
    isOpen: state => state.cart.hasOpenExpressModal,
    Sheet: lazily(async () => (await import('../features/cart/shared/ExpressInfoModal')).ExpressInfoModal),
  },
];

function WhenFirstOpen({ isOpen, Sheet }: Sheet) {
  const open = useAppSelector(isOpen);
  const [wasOpen, setWasOpen] = useState(open);
  // Setting state during a render makes React repeat it at once, before anything is drawn. Without
  // the `!wasOpen` check it would repeat without end.
  if (open && !wasOpen) setWasOpen(true);
  return (
    wasOpen && (
      <ScreenBoundary quiet>
        <Sheet />
      </ScreenBoundary>
    )
  );
}

/** Lies over whatever screen is shown. */
export const GlobalSheets = () => (
  <>
    {sheets.map((sheet, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
      <WhenFirstOpen key={place} {...sheet} />
    ))}
    <ToastLayer />
  </>
);

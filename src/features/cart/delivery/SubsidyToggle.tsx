import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import { RefundControlView } from '../shared/RefundControlView';
import { canSubsidiseDelivery } from './deliveryTypeRules';

/** Switches the subsidy for the delivery fee on and off. Shown only to users who may choose that. */
export function SubsidyToggle() {
  const dispatch = useAppDispatch();
  const isOffered = useAppSelector(canSubsidiseDelivery);
  const isUsed = useAppSelector(state => state.persistedCart.useSubsidyForDelivery);
  if (!isOffered) return null;
  return (
    <RefundControlView
      enabled={isUsed}
      changeValue={() => dispatch(PersistedCartActions.setSubsidyForDelivery(!isUsed))}
    />
  );
}

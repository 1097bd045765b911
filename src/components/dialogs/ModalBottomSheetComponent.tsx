import { type ComponentProps, type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { BottomSheet, type SheetHandle } from './BottomSheet';

export type SnapSheetHandle = { expand: () => void; close: () => void };

type Props = Omit<ComponentProps<typeof BottomSheet>, 'ref'> & {
  bottomSheetModalRef: Ref<SnapSheetHandle>;
  /** Heights in units or shares of the window such as "50%"; the sheet opens to the highest one. */
  snapPoints?: (string | number)[];
  enablePanDownToClose?: boolean;
};

const HALF = ['50%'];

/** A sheet opened by `expand`; only its top strip drags it, so that lists inside scroll freely. */
export function ModalBottomSheetComponent({
  bottomSheetModalRef,
  snapPoints = HALF,
  enablePanDownToClose = true,
  style,
  ...settings
}: Props) {
  const sheet = useRef<SheetHandle>(null);
  const window = useWindowDimensions();
  const heights = snapPoints.map(point =>
    typeof point === 'number' ? point : (Number.parseFloat(point) / 100) * window.height,
  );
  useImperativeHandle(
    bottomSheetModalRef,
    () => ({ expand: () => sheet.current?.open(), close: () => sheet.current?.close() }),
    [],
  );
  return (
    <BottomSheet
      height={Math.max(...heights)}
      closeOnDragDown={enablePanDownToClose}
      {...settings}
      ref={sheet}
      style={[style, styles.shadow]}
    />
  );
}

const styles = StyleSheet.create({ shadow: { boxShadow: '0px 2px 4px grey' } });

/*
 * Shows a saved address in a bottom sheet with one button to delete it and one to edit it. The
 * component keeps no state: its parent opens and closes the sheet through `reference`, supplies
 * the address, and gets that same address back in `onDelete` or `onEdit`.
 */
import type { Ref } from 'react';
import { ComponentButtonOutline } from '../../../components/buttons/ComponentButtonOutline';
import { BottomSheet, type SheetHandle } from '../../../components/dialogs/BottomSheet';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { SavedAddress } from '../../../types/addresses';

type Props = {
  reference: Ref<SheetHandle>;
  /**
   * While it is undefined, the sheet is mounted but empty, so `reference` can be attached before
   * an address is picked.
   */
  address?: SavedAddress;
  onEdit: (address: SavedAddress) => void;
  onDelete: (address: SavedAddress) => void;
};

/** The sheet that edits or deletes a saved address. */
export const AddressOptions = ({ reference, address, onEdit, onDelete }: Props) => (
  <BottomSheet ref={reference} height={220} duration={230} label="Opções do endereço">
    {address && (
      <View flex={1} p="20px" pt="0px" justifyContent="space-between">
        <View>
          <Text bold big center>
            {address.address_name}
          </Text>
          <Text center color={appTheme.gray44} numberOfLines={2} mt="5px">
            {address.address}
          </Text>
        </View>
        <View row gap={10}>
          <ComponentButtonOutline
            label="Excluir"
            icon="trash"
            iconColor="red"
            onPress={() => onDelete(address)}
          />
          <ComponentButtonOutline
            label="Editar"
            icon="pencil"
            iconColor="blue"
            onPress={() => onEdit(address)}
          />
        </View>
      </View>
    )}
  </BottomSheet>
);

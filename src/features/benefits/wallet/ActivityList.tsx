/*
 * Draws one titled list with an optional button beside the title, for entries of whatever type the
 * caller has. The caller's `rowOf` turns each entry into the common row shape, which `ActivityRow`
 * then lays out, while presses hand back the original entry. Below the title stands exactly one of
 * four things: a spinner, a failure notice with a retry, a text for an empty list, or the rows.
 * The component holds no data of its own, so loading and retrying are up to the caller.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { Icon } from '../../../components/Icon';
import { useWordWidth } from '../../../components/texts/useWordWidth';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { RowButton, SubsidyActivityRow } from '../../../types/benefits';
import { RowButtons } from '../RowButtons';

type Row = SubsidyActivityRow & { buttons?: RowButton[] };

type Props<Entry> = {
  title: string;
  /** Undefined if it couldn't be loaded. */
  list?: Entry[];
  /**
   * Called for each entry on every render, so it should be cheap and free of side effects.
   */
  rowOf: (entry: Entry) => Row;
  /**
   * Receives the entry itself and not the row made from it, so fields that the row drops are still
   * at hand.
   */
  onPressRow: (entry: Entry) => void;
  /**
   * The title's button appears only with a label that isn't empty; `onPressButton` alone shows
   * nothing.
   */
  buttonLabel?: string;
  onPressButton?: () => void;
  emptyText?: string;
  loading?: boolean;
  onRetry: () => void;
};

/** One titled list of the wallet. */
export function ActivityList<Entry>({
  title,
  list,
  rowOf,
  onPressRow,
  buttonLabel,
  onPressButton,
  emptyText = 'Você não tem solicitações ativas',
  loading = false,
  onRetry,
}: Props<Entry>) {
  // The order of the checks matters: loading wins over a list that is already there, and a missing
  // list has to be caught before its length is read.
  const draw = () => {
    if (loading) return <ActivityIndicator accessibilityLabel="Carregando" style={styles.notice} />;
    if (!list) {
      return (
        <View style={styles.notice}>
          <Text center>Não foi possível carregar.</Text>
          <UnderlineBtn btnLabel="Tentar de novo" onPress={onRetry} />
        </View>
      );
    }
    // An empty list is a successful answer, so it gets a text without a retry, unlike an undefined
    // one.
    if (!list.length) {
      return (
        <Text center style={styles.notice}>
          {emptyText}
        </Text>
      );
    }
    return list.map(entry => {
      const row = rowOf(entry);
      // The icon is part of the key so that entries of different kinds may share an id: 7 with
      // `pix` and 7 with `replay` stay apart. Two entries with the same icon and id would still
      // clash.
      return <ActivityRow key={`${row.icon} ${row.id}`} row={row} onPress={() => onPressRow(entry)} />;
    });
  };
  return (
    <View px="14px" mt="20px">
      <View row flexWrap="wrap" alignItems="center" justifyContent="space-between" gap={10} mb="5px">
        <Text bold middle flexShrink={1} accessibilityRole="header">
          {title}
        </Text>
        {!!buttonLabel && (
          <TouchableOpacity onPress={onPressButton} style={styles.titleButton}>
            <Text bold mediumTiny center>
              {buttonLabel}
            </Text>
          </TouchableOpacity>
        )}
      </View>
      {draw()}
    </View>
  );
}

/**
 * The row's own buttons lie outside the touchable area, so pressing one of them doesn't also open
 * the entry. The box for the icon is drawn even without an icon, which keeps the names aligned.
 */
function ActivityRow({ row, onPress }: { row: Row; onPress: () => void }) {
  // With large letters the status wraps below the name.
  const minWidth = useWordWidth(100);
  return (
    <View style={styles.row}>
      <TouchableOpacity row alignItems="center" gap={10} minHeight={44} onPress={onPress}>
        <View
          size={40}
          alignItems="center"
          justifyContent="center"
          bg={appTheme.background_smooth}
          borderRadius={8}
        >
          {row.icon && <Icon family="MaterialIcons" name={row.icon} />}
        </View>
        <View row flex={1} flexWrap="wrap" gap={10}>
          <View flex={1} minWidth={minWidth}>
            <Text bold>{row.name}</Text>
            {!!row.description && <Text mediumTiny>{row.description}</Text>}
          </View>
          <View flex={1} minWidth={minWidth} alignItems="flex-end">
            <Text bold right color={row.statusColor}>
              {row.status}
            </Text>
            {!!row.substatus && (
              <Text mediumTiny right color={row.substatusColor}>
                {row.substatus}
              </Text>
            )}
          </View>
        </View>
      </TouchableOpacity>
      {!!row.buttons?.length && <RowButtons row={row} buttons={row.buttons} />}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { marginVertical: 20 },
  titleButton: {
    flexShrink: 1,
    minHeight: 30,
    paddingHorizontal: 10,
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: appTheme.background_smooth,
  },
  row: { gap: 10, paddingVertical: 10, borderBottomWidth: 1, borderBottomColor: appTheme.gray83 },
});

/*
 * Shows the chosen diseases in a field that opens a sheet of checkboxes. The parent owns the
 * selection: every tap passes a new array to onChange, and the next render ticks the rows from the
 * chosen prop. The "Incluir" button therefore only closes the sheet, and closing it in another way
 * does not undo the ticks.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BtnGradientDefault } from '../../../components/buttons/BtnGradientDefault';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { BottomSheet, type SheetHandle } from '../../../components/dialogs/BottomSheet';
import { CheckMark } from '../../../components/inputs/ComponentCheckbox';
import { Pulse } from '../../../components/pages/Pulse';
import { appTheme, baseColors } from '../../../components/theme';
import { ScrollView, Text, TouchableOpacity, View } from '../../../components/uiKit';
import { fetchDiseases } from '../../../services/health';
import type { ChronicDisease } from '../../../types/health';
import { fieldBox } from './fieldBox';

type Props = { chosen: ChronicDisease[]; onChange: (chosen: ChronicDisease[]) => void };

/** Selects chronic diseases from the server's list, which is loaded each time the sheet opens. */
export function DiseaseChoice({ chosen, onChange }: Props) {
  const sheet = useRef<SheetHandle>(null);
  // One state for three cases: a text while loading or after a failure, an array once the list is
  // there. An empty array counts as ready and simply draws no rows.
  const [diseases, setDiseases] = useState<ChronicDisease[] | 'loading' | 'failed'>('loading');
  const isReady = Array.isArray(diseases);

  const load = () => {
    // Clears the previous list or failure first, so the shimmer also shows on a reopening or a
    // retry.
    setDiseases('loading');
    fetchDiseases().then(setDiseases, () => setDiseases('failed'));
  };
  const open = () => {
    sheet.current?.open();
    load();
  };
  const toggle = ({ id, nm }: ChronicDisease) => {
    // The length tells whether the disease was chosen. With ids 1 and 2 chosen, a tap on 2 leaves
    // one entry, which is shorter, so 2 is removed; a tap on 3 leaves both, so 3 is appended. Only
    // id and nm are kept.
    const others = chosen.filter(disease => disease.id !== id);
    onChange(others.length < chosen.length ? others : [...chosen, { id, nm }]);
  };

  return (
    <>
      <TouchableOpacity onPress={open} style={fieldBox}>
        <Text>Selecione a(s) doença(s):</Text>
        <Text bold color={baseColors.SUCCESS}>
          {chosen.map(({ nm }) => nm).join(', ') || 'Selecione'}
        </Text>
      </TouchableOpacity>
      <BottomSheet ref={sheet} height={400} duration={200} label="Doenças crônicas">
        <ScrollView flex={1} px="15px">
          {diseases === 'loading' && <DiseasesShimmer />}
          {diseases === 'failed' && (
            <View accessibilityLiveRegion="polite">
              <Text center mt={20}>
                Não conseguimos carregar a lista.
              </Text>
              <UnderlineBtn btnLabel="Tentar de novo" onPress={load} />
            </View>
          )}
          {isReady &&
            diseases.map(disease => {
              // Compared by id, since the list is fetched anew on each opening and its objects are
              // not the chosen ones.
              const isChosen = chosen.some(({ id }) => id === disease.id);
              return (
                <TouchableOpacity
                  key={disease.id}
                  row
                  accessibilityRole="checkbox"
                  aria-checked={isChosen}
                  onPress={() => toggle(disease)}
                  style={styles.row}
                >
                  <Text flex={1} mr={10}>
                    {disease.nm}
                  </Text>
                  <CheckMark checked={isChosen} />
                </TouchableOpacity>
              );
            })}
        </ScrollView>
        <View p={15}>
          <BtnGradientDefault
            btnLabel="Incluir"
            btnDisabled={!isReady}
            btnRadius={{ borderRadius: 30 }}
            btnSize={{ minHeight: 50 }}
            onPress={() => sheet.current?.close()}
          />
        </View>
      </BottomSheet>
    </>
  );
}

/**
 * Eight grey bars in the same row style as the real entries, so the layout hardly shifts when the
 * list arrives.
 */
const DiseasesShimmer = () => (
  <Pulse>
    {Array.from({ length: 8 }, (_, line) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: all alike
      <View key={line} style={styles.row}>
        <View flex={1} height={20} borderRadius={10} bg={baseColors.GREY_LIGHTEN_4} />
      </View>
    ))}
  </Pulse>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    paddingVertical: 15,
    alignItems: 'center',
    flexDirection: 'row',
    borderTopWidth: 0.8,
    borderColor: appTheme.gray93,
  },
});

/*
 * Puts a field for choosing an item into a presentation page with a picture, texts and a button.
 * The caller owns both the list and the chosen item, and learns of a new choice through
 * `onChoose`. The field is left out while the list is empty, but the button's props are passed on
 * in either case.
 */
import type { ComponentProps } from 'react';
import { PresentationScreen } from '../../../components/dialogs/PresentationScreen';
import { appTheme } from '../../../components/theme';
import { ScrollView } from '../../../components/uiKit';
import type { HealthItem } from '../../../types/bookings';
import { HealthItemPicker } from './HealthItemPicker';

/**
 * Takes only the variant of the props for SVG pictures, so that `Image` has the type that goes
 * with the fixed `isSvg`.
 */
type Page = Extract<ComponentProps<typeof PresentationScreen>, { isSvg: true }>;

type Props = Pick<Page, 'Image' | 'title' | 'description' | 'description2' | 'label' | 'onPress'> & {
  list: HealthItem[];
  chosen?: HealthItem;
  onChoose: (item: HealthItem) => void;
};

/** The first step of a booking: choosing a speciality, an exam or a vaccine. */
export const ChoicePage = ({ list, chosen, onChoose, ...page }: Props) => (
  <ScrollView flex={1} bg={appTheme.white} contentContainerStyle={{ flexGrow: 1, paddingVertical: 20 }}>
    <PresentationScreen isSvg textProps={{ center: true }} {...page}>
      {list.length > 0 && (
        <HealthItemPicker
          list={list}
          selected={chosen?.name ?? null}
          placeholder="Selecione"
          onSelect={onChoose}
        />
      )}
    </PresentationScreen>
  </ScrollView>
);

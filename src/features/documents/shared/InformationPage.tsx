/*
 * Draws a help page: title, introduction, searchable questions and a footer, in one scroll view.
 * The search hook narrows the items, and each one is drawn by the caller's own function or by an
 * `ItemCard`. Properties the page doesn't use itself are handed on to each card, which is how the
 * extra box and the tracking settings get there.
 */
import { Fragment, type ReactNode } from 'react';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { SearchBox } from '../../../components/inputs/SearchBox';
import { useListSearch } from '../../../components/inputs/useListSearch';
import { Divider } from '../../../components/pages/pageParts';
import { ExpandableText } from '../../../components/texts/ExpandableText';
import { Text, View } from '../../../components/uiKit';
import type { InformationItem } from '../../../types/information';
import { ItemCard, type ItemCardProps } from './ItemCard';

/**
 * `itemCard` is left out because the page fills it in for each item.
 */
type Props = Omit<ItemCardProps, 'itemCard'> & {
  title?: string;
  subtitle?: string;
  /** Shown whole and plain: its "[b]" marks are taken out. */
  description?: string;
  /**
   * When missing or empty, the list's title and search box disappear too; the texts and the footer
   * remain.
   */
  items?: InformationItem[];
  itemsTitle?: string;
  searchPlaceholder?: string;
  showSearch?: boolean;
  /** Draws an element in place of the card. */
  customRenderItem?: (element: { item: InformationItem; index: number }) => ReactNode;
  /** Name of the field that identifies an item, `id` by default. */
  itemKey?: string;
  /** Drawn after the list. */
  FooterComponent?: ReactNode;
};

/**
 * An answer is either plain text or a list of entries with a `description` each, so the last path
 * is needed to search inside entries.
 */
const KEYS = ['title', 'description', 'description.description'];

/** A title, an introduction and a list of questions that can be searched. */
export function InformationPage({
  title,
  subtitle,
  description,
  items,
  itemsTitle,
  searchPlaceholder,
  showSearch = true,
  customRenderItem,
  itemKey = 'id',
  FooterComponent,
  ...card
}: Props) {
  // While `filteredItems` is null or undefined the full list is drawn; an empty result is kept and
  // draws no questions.
  const { filteredItems, search } = useListSearch({ items, keys: KEYS });
  // Taken from the full list and not from the search result, so a search without matches doesn't
  // remove the box the user is typing in.
  const hasItems = !!items?.length;
  return (
    <KeyboardAwareScrollView keyboardDismissMode="on-drag" contentContainerStyle={{ paddingHorizontal: 15 }}>
      <Text big bold mt={15} accessibilityRole="header">
        {title}
      </Text>
      {!!subtitle && (
        <Text middle mt={10}>
          {subtitle}
        </Text>
      )}
      {!!description && (
        <ExpandableText active={hasItems} style={{ marginTop: 10 }}>
          {description.replaceAll('[b]', '')}
        </ExpandableText>
      )}
      {hasItems && (
        <View mt={20}>
          {!!itemsTitle && (
            <Text subtitle bold mb={10} accessibilityRole="header">
              {itemsTitle}
            </Text>
          )}
          {showSearch && <SearchBox placeholder={searchPlaceholder} onChangeText={search} />}
          {(filteredItems ?? items).map((item, index) => (
            <Fragment key={`_key_${item[itemKey]}`}>
              {index > 0 && <Divider />}
              {customRenderItem ? customRenderItem({ item, index }) : <ItemCard {...card} itemCard={item} />}
            </Fragment>
          ))}
        </View>
      )}
      {FooterComponent}
      <View height={100} />
    </KeyboardAwareScrollView>
  );
}

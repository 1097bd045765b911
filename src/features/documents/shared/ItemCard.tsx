import { type ReactNode, useEffect, useState } from 'react';
import { Animated, LayoutAnimation, Pressable, StyleSheet, View } from 'react-native';
import { Animation } from '../../../components/Animation';
import { images } from '../../../components/images';
import { appTheme } from '../../../components/theme';
import { Text } from '../../../components/uiKit';
import { nativeDriver } from '../../../platform/nativeDriver';
import { tracker } from '../../../services/tracking';
import type { InformationEntry, InformationItem } from '../../../types/information';

export type ItemCardProps = {
  itemCard: InformationItem;
  /** Drawn under each paragraph of the answer. */
  itemExtraBox?: (entry: InformationEntry, cardId: InformationItem['id']) => ReactNode;
  /** The usage event of every press, and its fields. */
  trackerName?: string;
  trackerObject?: (item: InformationItem) => Record<string, unknown> | undefined;
};

/** A question that opens to show its answer. */
export function ItemCard({
  itemCard,
  itemExtraBox,
  trackerName = 'faq_question_clicked',
  trackerObject,
}: ItemCardProps) {
  const [isOpen, setOpen] = useState(false);
  const toggle = () => {
    tracker(trackerName, trackerObject?.(itemCard) ?? {}, {}, 'action');
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOpen(!isOpen);
  };
  const { id, title } = itemCard;
  const description = itemCard.description ?? '';
  const entries = typeof description === 'string' ? [{ id: 0, description }] : description;
  return (
    <View>
      <Pressable accessibilityRole="button" aria-expanded={isOpen} onPress={toggle} style={styles.top}>
        <Text bold={isOpen} color={isOpen ? appTheme.black : appTheme.grey30} style={styles.title}>
          {title}
        </Text>
        <View style={styles.toggle}>
          <PlusMinusAnimation selected={isOpen} />
        </View>
      </Pressable>
      {isOpen && (
        // A tap on the answer closes the card, too. Keyboards can't focus it: they use the line above.
        <Pressable accessible={false} tabIndex={-1} onPress={toggle}>
          {entries.map((entry, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: entries may share an id
            <View key={`_key${place}-${entry.id}`} style={styles.entry}>
              <Text color={appTheme.gray84}>{entry.description}</Text>
              {itemExtraBox?.(entry, id)}
            </View>
          ))}
        </Pressable>
      )}
    </View>
  );
}

/** Progress of the animation at which the icon is a minus; at 0 it is a plus. */
const MINUS = 0.39;

export function PlusMinusAnimation({ selected }: { selected: boolean }) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turn = Animated.timing(progress, {
      toValue: selected ? MINUS : 0,
      duration: selected ? 700 : 400,
      useNativeDriver: nativeDriver,
    });
    turn.start();
    return () => turn.stop();
  }, [selected, progress]);
  return <Animation source={images.plus_to_minus} style={styles.icon} loop={false} progress={progress} />;
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', paddingVertical: 15 },
  title: { width: '70%' },
  toggle: { width: '30%', alignItems: 'flex-end' },
  entry: { justifyContent: 'center', paddingBottom: 15 },
  icon: { width: 35, height: 35 },
});

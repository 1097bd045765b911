/*
 * Lays out an explanatory page from a list of topics, with a confirming button below. A topic is
 * drawn from whichever of its parts are present, in a fixed order: title, subtopic, description,
 * link and items. The caller supplies the texts and decides what the button does, while links and
 * items navigate from here.
 */
import { StyleSheet } from 'react-native';
import { GradientButton } from '../../../components/buttons/GradientButton';
import { TextList } from '../../../components/texts/TextList';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, View } from '../../../components/uiKit';
import type { RouteName } from '../../../types/navigation';
import { useNavigation } from '../../../utils/useNavigation';

export type HowItWorksTopic = {
  /**
   * Key of the topic; its position is used if this is missing. Mixing both in one list can clash,
   * because an id of 1 equals the position of the second topic.
   */
  id?: number;
  title?: string;
  subtopic?: string;
  description?: string;
  /** A line that opens `linkPage`. */
  link?: string;
  /**
   * Without it the text of `link` is still drawn, but a press does nothing.
   */
  linkPage?: RouteName;
  /** Marked-up texts. */
  items?: string[];
};

type Props = { title?: string; howItWorksInfo: HowItWorksTopic[]; onPressConfirm: () => void };

/** A page that explains something, topic by topic. */
export function HowItWorksTemplate({ title, howItWorksInfo, onPressConfirm }: Props) {
  const navigation = useNavigation();
  // The button lies outside the `ScrollView`, so it stays in view however long the topics are. The
  // `!!` keeps an empty string from becoming a bare child of a `View`, as React Native allows text
  // only inside `Text`.
  return (
    <View style={styles.page}>
      <ScrollView flex={1} contentContainerStyle={styles.content}>
        {!!title && (
          <Text big bold accessibilityRole="header">
            {title}
          </Text>
        )}
        {howItWorksInfo.map((topic, place) => (
          <View key={topic.id ?? place}>
            {!!topic.title && (
              <Text middle bold accessibilityRole="header">
                {topic.title}
              </Text>
            )}
            {!!topic.subtopic && (
              <Text bold accessibilityRole="header">
                {topic.subtopic}
              </Text>
            )}
            {!!topic.description && <Text>{topic.description}</Text>}
            {!!topic.link && (
              <Text
                bold
                color={appTheme.electricBlue}
                onPress={() => topic.linkPage && navigation.navigate(topic.linkPage as string)}
              >
                {topic.link}
              </Text>
            )}
            {topic.items?.map(item => (
              <TextList key={item} item={item} navigate={route => navigation.navigate(route)} />
            ))}
          </View>
        ))}
      </ScrollView>
      <View px="20px" pb="10px">
        <GradientButton text="Entendi" onPress={onPressConfirm} style={styles.button} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appTheme.white },
  content: { padding: 20, gap: 20 },
  button: { marginTop: 10 },
});

/*
 * Explains the family benefit and offers two ways on, adding a member or reading the rules. It
 * holds no state and leaves both moves to callbacks from its parent.
 */
import { useWindowDimensions } from 'react-native';
import { GradientButton } from '../../../components/buttons/GradientButton';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { images } from '../../../components/images';
import { appTheme } from '../../../components/theme';
import { Image, ScrollView, Text, View } from '../../../components/uiKit';

/**
 * `AddDependent` is a plain callback here, not the screen component of the same name.
 */
type Props = { AddDependent: () => void; openRegulation: () => void };

/**
 * Line breaks in this literal are drawn as they stand, so indenting it would show. The 5 repeats
 * `MOST` in `MyDependents.tsx`; change both together.
 */
const explanation = `Como funciona?

1) Você poderá adicionar até 5 pessoas para terem acesso aos nossos descontos

2) A qualquer momento você poderá remover o acesso desse familiar`;

/** Shown to users who have not registered any family member yet. */
export function IntroDependent({ AddDependent, openRegulation }: Props) {
  // Follows the window when it turns, so the picture keeps its proportions: a width of 390 gives a
  // height of 273.
  const { width } = useWindowDimensions();
  return (
    <ScrollView bg={appTheme.white} contentContainerStyle={{ paddingBottom: 20 }}>
      <Image source={images.intro_dependents} width={width} height={width * 0.7} resizeMode="contain" />
      <View px="20px" gap={20}>
        <Text bold subtitle center accessibilityRole="header">
          Sabia que agora você pode adicionar familiares na sua conta Saluvia?
        </Text>
        <Text center>{explanation}</Text>
      </View>
      <View width="80%" alignSelf="center">
        <GradientButton text="Adicionar Familiar" onPress={AddDependent} />
      </View>
      <UnderlineBtn btnLabel="Regulamento" onPress={openRegulation} />
    </ScrollView>
  );
}

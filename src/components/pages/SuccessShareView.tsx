import { useEffect, useState } from 'react';
import { Animated, Easing, useWindowDimensions } from 'react-native';
import { nativeDriver } from '../../platform/nativeDriver';
import { shareContent } from '../../platform/shareContent';
import { formatMoney } from '../../utils/formatMoney';
import { InvitationButton } from '../buttons/InvitationButton';
import { images } from '../images';
import { appTheme } from '../theme';
import { Image, ScrollView, Text, TouchableOpacity, View } from '../uiKit';

type Props = {
  message: string;
  /** Any value that isn't empty or 0 adds the summary of the purchase and the invitation. */
  economy?: number | string | boolean;
  total?: number | string;
  /** The purchase still has to be paid, by the Pix code that the next screen shows. */
  isPix?: boolean;
  /** The user's own words of invitation, with their code. */
  invitation?: string;
  notNow?: () => void;
  onFinalizeShare?: () => void;
};

const INVITATION = 'Use o Saluvia para comprar seus medicamentos ou produtos com melhor preço. Baixe grátis';

/** What a sheet or screen shows once an action has succeeded. */
export function SuccessShareView({ message, economy, ...summary }: Props) {
  const { picture, text, block } = useEntrance(Boolean(economy));
  return (
    <ScrollView flex={1} px={20} pb={10}>
      <Animated.View style={picture}>
        <Image source={images.ok} height={200} width={1} resizeMode="contain" />
      </Animated.View>
      <Animated.View style={text}>
        <Text big center mt={20} fontFamily={appTheme.MontserratExtraBold} accessibilityRole="header">
          {message}
        </Text>
      </Animated.View>
      {economy ? (
        <Animated.View style={block}>
          <Summary {...summary} />
        </Animated.View>
      ) : (
        <View height={400} />
      )}
    </ScrollView>
  );
}

function Summary({ total, isPix, invitation, notNow, onFinalizeShare }: Omit<Props, 'message' | 'economy'>) {
  const share = () =>
    // The blank as address adds no link: the user's own words already hold one.
    invitation
      ? shareContent(invitation, ' ', onFinalizeShare)
      : shareContent(INVITATION, '', onFinalizeShare);
  return (
    <View gap={16} mt="20px">
      {!!Number(total) && (
        <View>
          <Text bold center size={25}>
            Resumo da compra:
          </Text>
          <Text center>{`${isPix ? 'Você irá pagar' : 'Você pagou'}: ${formatMoney(total)}`}</Text>
        </View>
      )}
      {isPix && (
        <Text center color={appTheme.gray44}>
          O código Pix foi gerado com sucesso. Por favor, copie o código na tela seguinte e efetue o pagamento
          utilizando o seu{' '}
          <Text bold color={appTheme.pumpkin}>
            banco digital
          </Text>{' '}
          de preferência.
        </Text>
      )}
      <InvitationButton text="Convide um amigo para pagar mais barato também!" onPress={share} />
      <TouchableOpacity onPress={notNow} p={10}>
        <Text bold center color={appTheme.gray44} style={{ textDecorationLine: 'underline' }}>
          Fechar
        </Text>
      </TouchableOpacity>
    </View>
  );
}

/** The picture drops into the page. With a summary, it then shrinks and rises to make room. */
function useEntrance(hasSummary: boolean) {
  // Falls less far on a low screen, where the message would leave the sheet.
  const fall = Math.min(150, useWindowDimensions().height * 0.18);
  const [{ opacity, shrink, lift, block }] = useState(() => ({
    opacity: new Animated.Value(0),
    shrink: new Animated.Value(0),
    lift: new Animated.Value(0),
    block: new Animated.Value(0),
  }));
  useEffect(() => {
    const to = (
      value: Animated.Value,
      toValue: number,
      duration: number,
      easing?: (value: number) => number,
    ) => Animated.timing(value, { toValue, duration, easing, useNativeDriver: nativeDriver });
    const drop = Animated.parallel([to(opacity, 1, 400), to(lift, 1, 1000, Easing.bounce)]);
    const rise = Animated.parallel([to(lift, 2, 800), to(shrink, 1, 800), to(block, 1, 500)]);
    const all = hasSummary ? Animated.sequence([Animated.delay(300), drop, rise]) : drop;
    all.start();
    return () => all.stop();
  }, [hasSummary, opacity, shrink, lift, block]);
  const moved = (inputRange: number[], outputRange: number[], extrapolate?: 'clamp') => ({
    translateY: lift.interpolate({ inputRange, outputRange, extrapolate }),
  });
  return {
    picture: {
      opacity,
      transform: [
        { scale: shrink.interpolate({ inputRange: [0, 1], outputRange: [1, 0.3], extrapolate: 'clamp' }) },
        moved([0, 1, 2], [0, fall, 0], 'clamp'),
      ],
    },
    text: { transform: [moved([1, 2], [fall + 30, -80], 'clamp')] },
    block: { opacity: block, transform: [moved([1, 2], [200, -60])] },
  };
}

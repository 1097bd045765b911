/*
 * Lays out the offer of the premium plan: price, advantages and the button to subscribe. The price
 * and the advantages come from the wallet information that the caller has already loaded, while
 * the other texts are fixed here. It keeps no state and closes nothing itself; each button just
 * calls one of the two callbacks.
 */
import { StyleSheet } from 'react-native';
import { GradientButton } from '../../../components/buttons/GradientButton';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { AppHeader } from '../../../components/headers/AppHeader';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, View } from '../../../components/uiKit';
import type { WalletInfo } from '../../../services/memberCard';
import { PremiumPlanPicture } from './PremiumPlanPicture';

/**
 * `onBack` serves both the header's back button and "Agora não", so declining and going back have
 * the same effect.
 */
type Props = { info: WalletInfo; onBack: () => void; goToCollaborator: () => void };

/**
 * Each text of `subscribe_info` is its own key, so the texts must differ from one another. Every
 * line but the first gets a border on top: three texts are parted by two borders. If the list is
 * missing, no lines are drawn and the rest of the page stays.
 */
export const PremiumPlanModal = ({ info, onBack, goToCollaborator }: Props) => (
  <View flex={1}>
    <AppHeader
      modal
      back
      leftFunc={onBack}
      customText="Saluvia Onyx"
      customTextCenter
      color={appTheme.dark}
    />
    <ScrollView flex={1} contentContainerStyle={styles.page}>
      <Text center middle color={appTheme.white}>
        Taxa
        <Text bold middle color={appTheme.white}>
          {' GRATUITA '}
        </Text>
        ilimitada
      </Text>
      <View style={styles.price}>
        <View p="12px" alignItems="center" bg={appTheme.background_smooth}>
          <Text>Plano</Text>
          <Text bold middle>
            MENSAL
          </Text>
        </View>
        <View p="12px" alignItems="center" bg={appTheme.white}>
          <Text bold big>
            {info.subscribe_value}
          </Text>
          <Text>Por mês</Text>
        </View>
      </View>
      <View>
        {info.subscribe_info?.map((text, place) => (
          <View key={text} style={[styles.line, place > 0 && styles.border]}>
            <Icon family="MaterialIcons" name="check" color={appTheme.white} />
            <Text flex={1} color={appTheme.white}>
              {text}
            </Text>
          </View>
        ))}
      </View>
      <View>
        <PremiumPlanPicture />
        <GradientButton text="Assinar" onPress={goToCollaborator} style={styles.subscribe} />
      </View>
      <UnderlineBtn btnLabel="Agora não" textColor={appTheme.white} onPress={onBack} />
    </ScrollView>
  </View>
);

/**
 * In `price`, the hidden overflow cuts the two coloured boxes to the rounded corners of their
 * frame.
 */
const styles = StyleSheet.create({
  page: { padding: 20, paddingBottom: 40, gap: 20 },
  price: { alignSelf: 'center', width: 200, borderRadius: 12, overflow: 'hidden' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 12 },
  border: { borderTopWidth: 1, borderTopColor: appTheme.grey50 },
  /** The negative margin moves the button onto the lower end of the picture. */
  subscribe: { marginTop: -25 },
});

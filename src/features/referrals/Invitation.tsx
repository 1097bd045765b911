/*
 * Loads the invitation campaign and shows the user's code with ways to copy and share it, or a
 * notice if there is no campaign. `Invitation` decides between failure, loading, notice and
 * campaign, and `Campaign` lays out the last of these from the loaded record. The rules of the
 * campaign have no screen of their own: they open on the `MedicineBottle` screen, with the title
 * and the PDF passed as if they belonged to a medicine.
 */
import { InvitationButton } from '../../components/buttons/InvitationButton';
import { PresentationScreen } from '../../components/dialogs/PresentationScreen';
import { type Glyph, Icon } from '../../components/Icon';
import { PersonIllustration } from '../../components/illustrations/PersonIllustration';
import { images } from '../../components/images';
import { LoadFailed } from '../../components/pages/LoadFailed';
import { LoadingScreen } from '../../components/pages/LoadingScreen';
import { appTheme } from '../../components/theme';
import { ScrollView, Text, TouchableOpacity } from '../../components/uiKit';
import { copyToClipboard } from '../../platform/copyToClipboard';
import { shareContent } from '../../platform/shareContent';
import { fetchCampaign } from '../../services/account';
import type { ScreenProps } from '../../types/navigation';
import type { InvitationCampaign } from '../../types/user';
import { invitationTexts } from '../../utils/accountTexts';
import { formatMoney } from '../../utils/formatMoney';
import { textTables } from '../../utils/texts';
import { useLoad } from '../../utils/useLoad';

/** The code with which the user invites others, and what it earns them. */
export function Invitation({ navigation }: ScreenProps<'Invitation'>) {
  const { value: campaign, hasFailed, reload } = useLoad(fetchCampaign);
  // Comes before the check for undefined: a failed load that leaves the value undefined would
  // otherwise show the loading screen and never offer the retry.
  if (hasFailed) return <LoadFailed onRetry={reload} />;
  // Only undefined counts as loading. Another empty value, such as null, means that the load has
  // ended without a campaign, and leads to the notice below.
  if (campaign === undefined) return <LoadingScreen />;
  return (
    <ScrollView flex={1} bg={appTheme.white} contentContainerStyle={{ flexGrow: 1, paddingVertical: 20 }}>
      {campaign ? (
        <Campaign
          {...campaign}
          openRules={() =>
            navigation.navigate('MedicineBottle', {
              medicine: { nm: 'Regulamento de indicação', bl: campaign.regulation_pdf },
              term: true,
            })
          }
        />
      ) : (
        <PresentationScreen
          isSvg
          Image={PersonIllustration}
          title="Campanha não disponível neste momento"
          label="Voltar"
          onPress={() => navigation.navigate('Home')}
        />
      )}
    </ScrollView>
  );
}

/**
 * Takes the fields of the campaign as separate props, because the caller spreads the record. Both
 * the share row and the large button call the same `share`, so they send the same text. The
 * amounts go through `formatMoney` before they enter the description.
 */
function Campaign({
  coupon_value,
  min_price,
  code_user,
  sharing_text,
  openRules,
}: InvitationCampaign & { openRules: () => void }) {
  // The text already contains a link; the blank keeps `shareContent` from adding another.
  const share = () => shareContent(sharing_text, ' ');
  return (
    <PresentationScreen
      Image={images.indication}
      title={invitationTexts.title}
      description={invitationTexts.description1(formatMoney(coupon_value), formatMoney(min_price))}
      textProps={{ center: true }}
      description2={invitationTexts.description2}
      withoutButton
    >
      <Row
        text={code_user}
        label={`Copiar o código ${code_user ?? ''}`}
        icon="content-copy"
        onPress={() => copyToClipboard(code_user)}
      />
      <Row text={textTables.appTexts.share} icon="share-variant" onPress={share} />
      <InvitationButton text="Convide seu amigo!" onPress={share} />
      <TouchableOpacity onPress={openRules} p={10}>
        <Text bold center color={appTheme.grey60} style={{ textDecorationLine: 'underline' }}>
          Regulamento
        </Text>
      </TouchableOpacity>
    </PresentationScreen>
  );
}

type RowProps = {
  text: string;
  /**
   * What a screen reader says in place of the text. The row with the code needs it, since the bare
   * code doesn't tell that a press copies it; the share row leaves it out and is read by its text.
   */
  label?: string;
  icon: Glyph<'MaterialCommunityIcons'>;
  onPress: () => void;
};

/**
 * The text may shrink, so a long one wraps instead of pushing the icon out of the row.
 */
const Row = ({ text, label = text, icon, onPress }: RowProps) => (
  <TouchableOpacity
    row
    alignItems="center"
    justifyContent="space-between"
    accessibilityLabel={label}
    onPress={onPress}
    mt={15}
    p={12}
    borderWidth={1}
    borderRadius={10}
    borderColor={appTheme.gray83}
  >
    <Text bold color={appTheme.blue} flexShrink={1}>
      {text}
    </Text>
    <Icon family="MaterialCommunityIcons" name={icon} size={25} color={appTheme.gray44} />
  </TouchableOpacity>
);

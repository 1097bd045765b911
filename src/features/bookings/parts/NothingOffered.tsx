import { PresentationScreen } from '../../../components/dialogs/PresentationScreen';
import { PersonIllustration } from '../../../components/illustrations/PersonIllustration';
import { appTheme } from '../../../components/theme';
import { ScrollView } from '../../../components/uiKit';
import type { EmptyNotice } from '../../../types/bookings';

type Props = {
  /** The service's own title and description, if it sent any. */
  notice: EmptyNotice;
  /** Shown if `notice` has no title. */
  title: string;
  onBack: () => void;
};

/** Shown instead of an empty list. */
export const NothingOffered = ({ notice, title, onBack }: Props) => (
  <ScrollView flex={1} bg={appTheme.white} contentContainerStyle={{ flexGrow: 1, paddingVertical: 20 }}>
    <PresentationScreen
      isSvg
      Image={PersonIllustration}
      title={notice.title || title}
      description={notice.description}
      textProps={{ center: true }}
      label="Voltar"
      onPress={onBack}
    />
  </ScrollView>
);

/*
 * Displays drawings at fixed sizes, each labelled with its component name. Small icons are written
 * out one by one because their sizes differ, while the larger drawings are grouped in two objects
 * and rendered by a loop with one size per group. Adding a drawing to a group is enough to make it
 * appear on the page.
 */
import { ActiveIngredientIcon } from '../../components/illustrations/ActiveIngredientIcon';
import { ClockIllustration } from '../../components/illustrations/ClockIllustration';
import { ConsultationIntroIllustration } from '../../components/illustrations/ConsultationIntroIllustration';
import { ExamIntroIllustration } from '../../components/illustrations/ExamIntroIllustration';
import { HeadHeartIcon } from '../../components/illustrations/HeadHeartIcon';
import { HealthChatIllustration } from '../../components/illustrations/HealthChatIllustration';
import { ManufacturerIcon } from '../../components/illustrations/ManufacturerIcon';
import { MapMarkerIcon } from '../../components/illustrations/MapMarkerIcon';
import { MenuHeaderPicture } from '../../components/illustrations/MenuHeaderPicture';
import { PeopleIllustration } from '../../components/illustrations/PeopleIllustration';
import { PersonIllustration } from '../../components/illustrations/PersonIllustration';
import { PrescriptionSheetDrawing } from '../../components/illustrations/PrescriptionSheetDrawing';
import { PrescriptionSheetDrawingWide } from '../../components/illustrations/PrescriptionSheetDrawingWide';
import { RefundPicture } from '../../components/illustrations/RefundPicture';
import { TutorialDonePicture } from '../../components/illustrations/TutorialDonePicture';
import { TutorialIntroPicture } from '../../components/illustrations/TutorialIntroPicture';
import { TutorialLockerPicture } from '../../components/illustrations/TutorialLockerPicture';
import { VaccinationIllustration } from '../../components/illustrations/VaccinationIllustration';
import { WelcomeIllustration } from '../../components/illustrations/WelcomeIllustration';
import { Sample, Samples } from '../Sample';

/**
 * Shorthand properties make each key the imported name, and that key becomes both the label and
 * the React key. Renaming an import therefore changes the label too. Object.entries keeps the
 * order written here, so this is also the order on the page.
 */
const messageBlock = {
  RefundPicture,
  PersonIllustration,
  ClockIllustration,
  PeopleIllustration,
  WelcomeIllustration,
  HealthChatIllustration,
  ConsultationIntroIllustration,
  ExamIntroIllustration,
  VaccinationIllustration,
};
/**
 * Kept apart from the group above because its drawings share another size, 312 by 337 instead of
 * 273 by 169.
 */
const tutorial = {
  TutorialIntroPicture,
  PrescriptionSheetDrawing,
  PrescriptionSheetDrawingWide,
  TutorialLockerPicture,
  TutorialDonePicture,
};

/**
 * PersonIllustration appears twice: once with just a height of 130, to show how it behaves without
 * a width, and once in the loop with both dimensions.
 */
export default function Illustrations() {
  // In the loops the component is bound to the capitalised name Picture, which JSX needs: a
  // lower-case tag would be read as the name of a built-in element. The two loops produce separate
  // arrays, so their keys have to be unique only within each group.
  return (
    <Samples>
      <Sample name="MapMarkerIcon">
        <MapMarkerIcon width={50} height={50} />
      </Sample>
      <Sample name="MenuHeaderPicture">
        <MenuHeaderPicture width={60} height={60} />
      </Sample>
      <Sample name="ActiveIngredientIcon, ManufacturerIcon">
        <ActiveIngredientIcon width={15} height={15} />
        <ManufacturerIcon width={15} height={15} />
      </Sample>
      <Sample name="HeadHeartIcon">
        <HeadHeartIcon width={50} height={50} />
      </Sample>
      <Sample name="PersonIllustration, height 130 only">
        <PersonIllustration height={130} style={{ alignSelf: 'center' }} />
      </Sample>
      {Object.entries(messageBlock).map(([name, Picture]) => (
        <Sample key={name} name={name}>
          <Picture width={273} height={169} />
        </Sample>
      ))}
      {Object.entries(tutorial).map(([name, Picture]) => (
        <Sample key={name} name={name}>
          <Picture width={312} height={337} />
        </Sample>
      ))}
    </Samples>
  );
}

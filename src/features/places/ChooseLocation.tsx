import { ChooseLocation as PlaceChooser } from './shared/ChooseLocation';

/** The screen on which a user without a delivery place chooses one. Other screens show the same chooser as a modal. */
export const ChooseLocation = () => <PlaceChooser />;

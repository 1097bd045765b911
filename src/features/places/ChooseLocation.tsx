import { ChooseLocation as PlaceChooser } from './shared/ChooseLocation';

/** The first choice of a place. Other screens show the same chooser as a modal. */
export const ChooseLocation = () => <PlaceChooser />;

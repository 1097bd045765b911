/*
 * Lists the service's topics about the benefit under a picture header. The load leads to one of
 * three views: an offer to retry after a failure, a spinner while there is no value yet, or the
 * list with one `HowItWorksItem` per topic.
 */
import { images } from '../../../components/images';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { Loading } from '../../../components/pages/Loading';
import { appTheme } from '../../../components/theme';
import { ScrollView } from '../../../components/uiKit';
import { fetchHowItWorks } from '../../../services/membership';
import { useLoad } from '../../../utils/useLoad';
import { HowItWorksItem } from './HowItWorksItem';
import { PictureHeader } from './PictureHeader';

/** Explains the benefit with texts from the service. */
export function HowItWorks() {
  const { value: topics, hasFailed, reload } = useLoad(fetchHowItWorks);
  if (hasFailed) return <LoadFailed onRetry={reload} />;
  if (!topics) return <Loading />;
  // Titles are keys, so they must differ. An empty list is truthy and leaves just the header.
  return (
    <ScrollView bounces={false} bg={appTheme.white} contentContainerStyle={{ paddingBottom: 20 }}>
      <PictureHeader picture={images.placas} title="Como funciona?" />
      {topics.map(({ mark, title, info, btn }) => (
        <HowItWorksItem key={title} number={mark} title={title} info={info} btn={btn} />
      ))}
    </ScrollView>
  );
}

/*
 * Chooses between two help pages by hasBenefit: a searchable list of questions with votes, or the
 * form for writing to support. The useFaq hook supplies the questions and takes the votes, which
 * Answer reports from below each opened answer.
 */
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { AppHeader } from '../../../components/headers/AppHeader';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { Soon } from '../../../components/pages/Soon';
import { appTheme } from '../../../components/theme';
import { View } from '../../../components/uiKit';
import { InformationPage } from '../../documents/shared/InformationPage';
import { WppButton } from '../shared/WppButton';
import { Answer } from './Answer';
import { MyHelp } from './MyHelp';
import { useFaq } from './useFaq';

/** Common questions for employees of a partner company; everybody else writes to the support team. */
export function FAQ() {
  // Called before the branch, so the hooks keep their order if hasBenefit changes.
  const { questions, loading, load, hasBenefit, wppNumber, vote } = useFaq();
  if (!hasBenefit) {
    return <Soon>{() => <MyHelp />}</Soon>;
  }
  // The header stays in place during loading. Without questions the list's footer offers a retry.
  // The ids are turned into numbers for the vote, and the WhatsApp button waits until loading is
  // over and a number is known.
  return (
    <View flex={1} bg={appTheme.white}>
      <AppHeader />
      {loading ? (
        <LoadingScreen />
      ) : (
        <InformationPage
          title="Estamos aqui para te ajudar no que for preciso"
          description="Por isso separamos as dúvidas mais comuns para que você possa aproveitar seu benefício ao máximo, com todo suporte possível"
          itemsTitle="FAQ"
          items={questions}
          searchPlaceholder="Pesquisar por respostas"
          trackerName="faq_question_clicked"
          trackerObject={({ id, description }) => ({ question: id, awnser: description })}
          itemExtraBox={({ id, useful }, questionId) => (
            <Answer
              useful={useful}
              onVote={choice =>
                vote({ question_id: Number(questionId), answer_id: Number(id), useful: choice })
              }
            />
          )}
          FooterComponent={!questions && <UnderlineBtn btnLabel="Tentar de novo" onPress={load} />}
        />
      )}
      {!loading && !!wppNumber && <WppButton wppNumber={wppNumber} />}
    </View>
  );
}

/*
 * Leads from the card's details to its growth dialogs and growing list. The methods share one
 * signature, so CardDetailDialogPresenter can hand the growth ones to BindGrowth as delegates and
 * redraw when their task ends.
 */
using Pelso.Scene.Dialog.CardEvolution;
using Pelso.Scene.Dialog.CardLevelUp;
using Pelso.Scene.Dialog.CardTraining;

namespace Pelso.Scene.Dialog.CardDetail;

public sealed class CardDetailDialogModelDialog : CardDetailModelDialogBase
{
    public Task OpenEvolution(CardModel cardModel, CancellationToken token) => CardEvolutionDialog.Open(new(cardModel), token);
    public Task OpenTraning(CardModel cardModel, CancellationToken token) => CardTrainingDialog.Open(new(cardModel), token);
    public Task OpenLvUp(CardModel cardModel, CancellationToken token) => CardLevelUpDialog.Open(new(cardModel), token);
    public Task OpenGrowingList(CardModel cardModel, CancellationToken token) => CardGrowingListDialog.Open(cardModel, token);
}

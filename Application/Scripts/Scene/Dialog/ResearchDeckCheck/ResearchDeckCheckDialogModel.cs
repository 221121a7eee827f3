using Pelso.Scene.Dialog.CardDetail;
using Pelso.Scene.Dialog.ChaostoneDetail;
using Pelso.Scene.Dialog.ListSkill;
using CheckAction = Pelso.Scene.Dialog.ResearchDeckCheck.ResearchDeckCheckDialogDefines.ButtonAction;

namespace Pelso.Scene.Dialog.ResearchDeckCheck;

public sealed class ResearchDeckCheckDialogModel(ResearchDeckCheckDialog.DialogArgs dialogArgs, CancellationToken token) : ModelBase
{
    public Action ActionSetCloseTrigger { get; set; } = null!;

    /// <summary>Shows the deck anew.</summary>
    public Action ActionSetDeckData { get; set; } = null!;
    public bool IsExecute { get; private set; }

    /// <param name="col">a card's place, 0 for the main card; of the two buttons, 1 is the one that goes on</param>
    public void ButtonAction(CheckAction action, int col)
    {
        switch (action)
        {
            case CheckAction.Execute when col != 1: Close(false); break;
            case CheckAction.Execute when dialogArgs.IsResearchStart: Close(true); break;
            case CheckAction.Execute: Open(TaskOpenDialogEffectCheck); break;
            // A run goes on with its cards as they were, so nothing can be raised from within it.
            case var _ when !dialogArgs.IsResearchStart: break;
            case CheckAction.ChaostoneDetail: Open(TaskOpenDialogChaostoneDetail); break;
            case CheckAction.CardDetail: Open(() => TaskOpenDialogCardDetail(col)); break;
        }
    }

    static void Open(Func<Task> dialog)
    {
        SoundManager.PlaySeTap();
        ButtonFlow.Start(dialog);
    }

    void Close(bool isExecute)
    {
        if (isExecute) SoundManager.PlaySeConfirm();
        else SoundManager.PlaySeCancel();
        IsExecute = isExecute;
        ActionSetCloseTrigger();
    }

    /// <summary>A borrowed card is shown as its lender has raised it.</summary>
    async Task TaskOpenDialogCardDetail(int col)
    {
        var card = col == 0 ? dialogArgs.DeckEditCardModel : dialogArgs.SupportCards[col - 1].Card;
        if (card.FriendCardInfo is { } lent) await FriendCardDetailDialog.Open(new() { CardModel = lent }, token);
        else await CardDetailDialog.Open(new() { CardModel = card.CardModel! }, token);
        card.UpdateSelfCardModel();
        ActionSetDeckData();
    }

    Task TaskOpenDialogChaostoneDetail() => ChaostoneDetailDialog.Open(dialogArgs.ChaostoneModel, token);

    Task TaskOpenDialogEffectCheck() => ListSkillDialogSupportDeck.Open(new(ListSkillDialogDefines.TabType.SupportSkill)
    {
        MainCard = dialogArgs.DeckEditCardModel, ChaostoneModel = dialogArgs.ChaostoneModel,
        CardModels = dialogArgs.SupportCards.ConvertAll(static support => support.Card),
    }, token);
}

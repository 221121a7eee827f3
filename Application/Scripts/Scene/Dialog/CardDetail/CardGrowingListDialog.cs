/*
 * Lists the growth steps of a card under two tabs that share one panel list. Fill labels and binds
 * the tabs and shows the support effects first; a tap clears the list and fills it with the other
 * kind. The level and evolution come from the opener and not from the card, so a standing the card
 * does not have can be shown.
 */
namespace Pelso.Scene.Dialog.CardDetail;

/// <summary>Every step by which a card's support grows; those that it has not reached are locked.</summary>
public sealed class CardGrowingListDialog() : DialogBase<CardGrowingListDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/CardDetail/Dialog/Dialog_GrowingList.prefab")
{
    public override string TitleText => "成長リスト";
    public override DialogButtonType TopButtonType => DialogButtonType.Double;

    public static Task Open(CardModel cardModel, int cardLevel, int evolution, CancellationToken token) =>
        DialogManager.Open<CardGrowingListDialog>(new DialogArgs(cardModel, cardLevel, evolution), token);

    public sealed record DialogArgs(CardModel CardModel, int CardLevel, int Evolution) : IDialogArgs;
}

public sealed class CardGrowingListDialogFacilitator : PanelListFacilitatorBase<CardGrowingListDialog.DialogArgs>
{
    protected override Task Fill(PanelListView view, CancellationToken cancellationToken)
    {
        var tabs = CurrentFrame.TopButtonSet!;
        tabs.SetButtonTexts(StringCategory.UICommon.Text("Evolution"), StringCategory.UICommonDialog.Text("DialogTab_CardLv"));
        tabs.TopButton1!.OnClickButton.Bind(() => SetInitialBondPanels(view), cancellationToken);
        tabs.TopButton2!.OnClickButton.Bind(() => SetSupportEffectPanels(view), cancellationToken);
        tabs.SetSelectedIndex(1);
        // Called directly so that the list is filled before any tap, matching the index selected
        // above.
        SetSupportEffectPanels(view);
        return Task.CompletedTask;
    }

    void SetSupportEffectPanels(PanelListView view)
    {
        view.Clear();
        var card = Args.CardModel;
        // Grouped by effect and then read in the order of the card's four effect ids. Steps with
        // ids 7, 3, 7 and card ids 3, 7 come out as 3, 7, 7. A lookup gives an empty group for an
        // unknown id, so an id without steps adds no rows.
        var steps = card.GetAllSupportEffectInfoWithAcquireCardLvList().ToLookup(static step => step.EffectId);
        foreach (var effect in new[] { card.SupportEffectId1, card.SupportEffectId2, card.SupportEffectId3, card.SupportEffectId4 })
            foreach (var step in steps[effect]) view.Add<SupportEffectPanel01View>().SetSupportEffect(step, Args.CardLevel);
    }

    void SetInitialBondPanels(PanelListView view)
    {
        view.Clear();
        // Bonds are measured against the evolution, where the effects above use the card level.
        foreach (var bond in Args.CardModel.GetAllBondStartDashInfo()) view.Add<SupportEffectPanel01View>().SetBondStartDash(bond, Args.Evolution);
    }
}

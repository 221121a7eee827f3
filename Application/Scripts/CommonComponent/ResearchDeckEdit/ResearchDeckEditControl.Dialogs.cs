/*
 * Opens the dialogs behind the deck editor's buttons and carries their answers into the current
 * deck. ButtonAction switches tabs at once and runs the other actions as a task through
 * ButtonFlow. The pickers build their arguments from the deck, await the dialog and pass a choice
 * to one of the TaskSet methods; the two card pickers let a hook add to the arguments first. After
 * a detail dialog, or a picker of own cards closed without a choice, the deck is drawn again,
 * because cards may have grown there.
 */
using Pelso.Scene;
using Pelso.Scene.Dialog.CardDetail;
using Pelso.Scene.Dialog.ChaostoneDetail;
using Pelso.Scene.Dialog.ChaostoneList;
using Pelso.Scene.Dialog.ListCard01;
using Pelso.Scene.Dialog.ListSkill;
using Pelso.Scene.Dialog.RentalSupportSelect;
using Pelso.Scene.Dialog.ResearchRecommendDeck;
using static Pelso.CommonComponent.ResearchDeckEdit.ResearchDeckEditDefines;
using static Pelso.Scene.Dialog.ListCard01.ListCard01DialogDefines;
using static Pelso.Scene.Dialog.RentalSupportSelect.RentalSupportSelectDialogDefines;
using EditAction = Pelso.CommonComponent.ResearchDeckEdit.ResearchDeckEditDefines.ButtonAction;

namespace Pelso.CommonComponent.ResearchDeckEdit;

public sealed partial class ResearchDeckEditControl
{
    /// <summary>May add to what a card picker is opened with.</summary>
    public Action<ListCard01Dialog.DialogArgs>? AddCardListDialogArg { get; set; }

    /// <summary>
    /// The same for the picker of borrowed cards; it runs just before the dialog opens, so it can
    /// overrule what was set.
    /// </summary>
    public Action<RentalSupportSelectDialog.DialogArgs>? AddCardListFollowDialogArg { get; set; }

    /// <summary>The detail of an own card, or of a borrowed one as its lender has raised it.</summary>
    public static Task OpenCardDetail(ResearchDeckEditCardModel card, CancellationToken token) => card.FriendCardInfo is { } lent
        ? FriendCardDetailDialog.Open(new() { CardModel = lent }, token)
        : CardDetailDialog.Open(new() { CardModel = card.CardModel! }, token);

    /// <param name="arg">a support's place, 0 for the main card, or a deck's number</param>
    public void ButtonAction(EditAction action, int arg)
    {
        if (action == EditAction.TabSelect) SelectDeck(arg);
        // None does nothing; a tab has been dealt with above and gets no tap sound here.
        if (action is EditAction.TabSelect or EditAction.None) return;
        SoundManager.PlaySeTap();
        var deck = CurrentDeckEditData;
        // The details need something to show: a place that is filled, or a stone in the deck.
        ButtonFlow.Start(() => action switch
        {
            EditAction.CardSelect => TaskOpenCardListSupportDialog(arg),
            EditAction.RentalSelect => TaskOpenCardListFollowDialog(),
            EditAction.CardDetail => TaskOpenCardDetailDialog(arg == 0 ? deck.MainCard : deck.GetSupportCardModel(arg)),
            EditAction.ChaostoneSelect => TaskOpenChaostoneSelectDialog(),
            EditAction.ChaostoneDetail => ChaostoneDetailDialog.Open(deck.ChaostoneModel!, _token),
            EditAction.MainCardSelect => TaskOpenCardListMainDialog(),
            EditAction.DeckEffect => TaskOpenDeckEffectDialog(),
            _ => TaskOpenRecommendDeckDialog(),
        });
    }

    async Task TaskOpenCardListMainDialog()
    {
        var main = CurrentDeckEditData.MainCard;
        var card = await Pick(new(IsMainCardOverride ? DialogType.CharacterExtract : DialogType.All)
        {
            // Before a run the place must stay filled; in the heroes' menu the same card again empties it.
            CardModel = isTorixEdit ? null : main.SelfCardModel,
            Chara = main.CharaModel?.Chara ?? default, IsSamePairChara = IsMainCardOverride, IsEmotionDisplay = true,
        });
        if (card != null) await TaskSetMainCard(card);
    }

    async Task TaskOpenCardListSupportDialog(int col)
    {
        var deck = CurrentDeckEditData;
        // The last place bars the heroes of the main card and the first three places; the first
        // three bar only the main card's and the last one's. For place 2, the heroes of places 1
        // and 3 can thus be picked, and PutSupportCard swaps them.
        var card = await Pick(new(DialogType.WithoutCard)
        {
            CardModel = deck.GetSupportCardModel(col).SelfCardModel,
            JoinedCards = [.. deck.GetSupportCards().Select(static support => support.SelfCardModel).OfType<CardModel>()],
            ExclusionCharas = deck.GetDialogExclusionCharas(col), IsSamePairChara = true, IsRemove = col == RENTAL_SUPPORT_COL,
            MaximumFriendCardModel = deck.GetSupportCardModel(RENTAL_SUPPORT_COL).SelfCardModel,
        });
        // Choosing the card that is there already empties the place.
        if (card != null) await TaskSetCurrentDeckSupportCard(new(card), col);
    }

    /// <summary>Cards may have been raised from within the picker, also when none is chosen.</summary>
    async Task<CardModel?> Pick(ListCard01Dialog.DialogArgs args)
    {
        AddCardListDialogArg?.Invoke(args);
        var card = (await ListCard01Dialog.Open(args, _token)).CardModel;
        // With a choice the caller changes the deck and so draws it; without one, nothing else
        // would.
        if (card == null) SetCurrentDeckEditData();
        return card;
    }

    async Task TaskOpenCardListFollowDialog()
    {
        // The last place is left out because the loan will replace what it holds; blank places
        // have no hero to pass on.
        var others = CurrentDeckEditData.GetSupportCards().SkipLast(1).Prepend(CurrentDeckEditData.MainCard).Where(static card => !card.IsBlank);
        var args = new RentalSupportSelectDialog.DialogArgs { SelfCharaGroupId = [.. others.Select(static card => card.CharaModel!.CharaGroupId)] };
        AddCardListFollowDialogArg?.Invoke(args);
        var answer = await RentalSupportSelectDialog.Open(args, _token);
        // A loan goes straight into the last place; if the player asked for an own card instead,
        // the other picker opens for that place.
        if (answer.FriendCardInfo is { } lent) await TaskSetCurrentDeckSupportCard(new(lent), RENTAL_SUPPORT_COL);
        else if (answer.DialogCloseType == DialogCloseType.SelfCardSelect) await TaskOpenCardListSupportDialog(RENTAL_SUPPORT_COL);
    }

    async Task TaskOpenChaostoneSelectDialog()
    {
        var held = CurrentDeckEditData.ChaostoneModel;
        var answer = await ChaostoneListDialog.Open(new() { ExistsChaostoneNos = held == null ? [] : [held.ChaostoneNo] }, _token);
        // Both a cancel and an answer without a stone keep the held one.
        if (answer is { IsCancel: false, Chaostone: { } stone }) await TaskSetCurrentDeckChaostone(stone);
    }

    Task TaskOpenDeckEffectDialog() => ListSkillDialogSupportDeck.Open(new(ListSkillDialogDefines.TabType.SupportSkill)
    {
        MainCard = CurrentDeckEditData.MainCard, CardModels = CurrentDeckEditData.GetSupportCardsWithoutNull(),
        ChaostoneModel = CurrentDeckEditData.ChaostoneModel,
    }, _token);

    async Task TaskOpenRecommendDeckDialog()
    {
        // Recommendations are built around an own card; DeckRecommendation.Fill stops on the same
        // condition.
        if (CurrentDeckEditData.MainCard.SelfCardModel is not { } main) return;
        var answer = await ResearchRecommendDeckDialog.Open(new(main, SelectDeckNo), _token);
        if (!answer.IsCancel) await TaskSetRecommendDeck(answer.AttributeType);
    }

    async Task TaskOpenCardDetailDialog(ResearchDeckEditCardModel card)
    {
        await OpenCardDetail(card, _token);
        SetCurrentDeckEditData();
    }
}

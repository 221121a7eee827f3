/*
 * Puts into the editor's callback slots the methods that open its dialogs. Each of them reads the
 * current deck, builds the dialog's arguments from it and waits for the dialog to close; the
 * pickers then hand a choice to the editor, which applies it. Main and support cards share one
 * picker, while the lending picker can lead on to the support picker for the same place. Install
 * has to run before the editor's buttons are used, and its flag decides which slots are filled.
 */
using Pelso.Scene.Dialog.CardDetail;
using Pelso.Scene.Dialog.ChaostoneDetail;
using Pelso.Scene.Dialog.ChaostoneList;
using Pelso.Scene.Dialog.ListCard01;
using Pelso.Scene.Dialog.ListSkill;
using Pelso.Scene.Dialog.RentalSupportSelect;
using Pelso.Scene.Dialog.ResearchRecommendDeck;
using Pelso.SystemManager.HttpRequest.User;
using static Pelso.CommonComponent.ResearchDeckEdit.ResearchDeckEditDefines;
using static Pelso.Scene.Dialog.ListCard01.ListCard01DialogDefines;
using static Pelso.Scene.Dialog.RentalSupportSelect.RentalSupportSelectDialogDefines;

namespace Pelso.CommonComponent.ResearchDeckEdit;

/// <summary>What the editor's buttons open, on both screens that hold it.</summary>
public sealed class ResearchDeckEditDialogs(ResearchDeckEditControl editor, CancellationToken token)
{
    /// <summary>
    /// Read whenever the main card picker opens, so the value from the latest Install counts.
    /// </summary>
    bool _isBeforeRun;

    /// <summary>May add to what a card picker is opened with.</summary>
    public Action<ListCard01Dialog.DialogArgs>? AddCardListDialogArg { get; set; }

    /// <summary>
    /// Runs after the hero groups are filled in and just before the lending picker opens, so it can
    /// also replace them.
    /// </summary>
    public Action<RentalSupportSelectDialog.DialogArgs>? AddCardListFollowDialogArg { get; set; }

    /// <summary>
    /// Looked up at each use, so it follows the editor when another deck is selected.
    /// </summary>
    ResearchDeckEditData Deck => editor.CurrentDeckEditData;

    public void Install(bool isBeforeRun)
    {
        _isBeforeRun = isBeforeRun;
        (editor.FuncTaskOpenCardListMainDialog, editor.FuncTaskOpenCardListSupportDialog) = (TaskOpenCardListMainDialog, TaskOpenCardListSupportDialog);
        (editor.FuncTaskOpenChaostoneSelectDialog, editor.FuncTaskOpenChaostoneDetailDialog) = (TaskOpenChaostoneSelectDialog, TaskOpenChaostoneDetailDialog);
        (editor.FuncTaskOpenDeckEffectDialog, editor.FuncTaskOpenRecommendDeckDialog) = (TaskOpenDeckEffectDialog, TaskOpenRecommendDeckDialog);
        editor.FuncTaskOpenCardDetailDialog = TaskOpenCardDetailDialog;
        // In the heroes' menu the two slots for borrowed cards stay as they were.
        if (!isBeforeRun) return;
        (editor.FuncTaskOpenCardListFollowDialog, editor.FuncTaskOpenCardDetailFriendDialog) = (TaskOpenCardListFollowDialog, TaskOpenFriendCard);
    }

    async Task TaskOpenCardListMainDialog()
    {
        var main = Deck.MainCard;
        // With the override on, the list is cut down to the current main card's hero, so the hero
        // himself cannot be exchanged.
        var card = await Pick(new(editor.IsMainCardOverride ? DialogType.CharacterExtract : DialogType.All)
        {
            // Before a run the place must stay filled; in the heroes' menu the same card again empties it.
            CardModel = _isBeforeRun ? main.SelfCardModel : null,
            Chara = main.CharaModel?.Chara ?? default, IsSamePairChara = editor.IsMainCardOverride, IsEmotionDisplay = true,
        });
        if (card != null) await editor.TaskSetMainCard(card);
    }

    async Task TaskOpenCardListSupportDialog(int col)
    {
        // Kept in a local so that the arguments below describe one and the same deck.
        var deck = Deck;
        // Places without a card of the player's own give null, which OfType drops from
        // JoinedCards. IsRemove is true just for column 4, the borrowed card's place.
        var card = await Pick(new(DialogType.WithoutCard)
        {
            CardModel = deck.GetSupportCardModel(col).SelfCardModel,
            JoinedCards = [.. deck.GetSupportCards().Select(static support => support.SelfCardModel).OfType<CardModel>()],
            ExclusionCharas = deck.GetDialogExclusionCharas(col), IsSamePairChara = true, IsRemove = col == RENTAL_SUPPORT_COL,
            MaximumFriendCardModel = deck.GetSupportCardModel(RENTAL_SUPPORT_COL).SelfCardModel,
        });
        if (card != null) await editor.TaskSetCurrentDeckSupportCard(new(card), col);
    }

    /// <summary>Cards may have been raised from within the picker, also when none is chosen.</summary>
    async Task<CardModel?> Pick(ListCard01Dialog.DialogArgs args)
    {
        AddCardListDialogArg?.Invoke(args);
        var card = (await ListCard01Dialog.Open(args, token)).CardModel;
        // A chosen card reaches the editor through the caller's set method; without one nothing
        // else would redraw the deck.
        if (card == null) editor.UpdateSetCurrentDeckEditData();
        return card;
    }

    async Task TaskOpenCardListFollowDialog()
    {
        // The last support is the borrowed card's own place, which is about to be refilled and so
        // must not exclude anyone. Blank cards go before CharaModel is read, which the
        // null-forgiving operator below relies on. With a main card and supports 1 and 3 filled,
        // three group ids are passed.
        var others = Deck.GetSupportCards().SkipLast(1).Prepend(Deck.MainCard).Where(static card => !card.IsBlank);
        var args = new RentalSupportSelectDialog.DialogArgs { SelfCharaGroupId = [.. others.Select(static card => card.CharaModel!.CharaGroupId)] };
        AddCardListFollowDialogArg?.Invoke(args);
        var answer = await RentalSupportSelectDialog.Open(args, token);
        // A lent card goes straight to column 4. If the player would rather use a card of their
        // own, the support picker opens for that column; on another answer the deck stays as it
        // is.
        if (answer.FriendCardInfo is { } lent) await editor.TaskSetCurrentDeckSupportCard(new(lent), RENTAL_SUPPORT_COL);
        else if (answer.DialogCloseType == DialogCloseType.SelfCardSelect) await TaskOpenCardListSupportDialog(RENTAL_SUPPORT_COL);
    }

    async Task TaskOpenChaostoneSelectDialog()
    {
        var held = Deck.ChaostoneModel;
        // The list holds the stone now in the deck, or nothing if the place is empty.
        var answer = await ChaostoneListDialog.Open(new() { ExistsChaostoneNos = held == null ? [] : [held.ChaostoneNo] }, token);
        if (answer is { IsCancel: false, Chaostone: { } stone }) await editor.TaskSetCurrentDeckChaostone(stone);
    }

    Task TaskOpenDeckEffectDialog() => ListSkillDialogSupportDeck.Open(new(ListSkillDialogDefines.TabType.SupportSkill)
    {
        MainCard = Deck.MainCard, CardModels = Deck.GetSupportCardsWithoutNull(),
        ChaostoneModel = Deck.ChaostoneModel,
    }, token);

    async Task TaskOpenRecommendDeckDialog()
    {
        // The recommendation is built around the main card, so without one no dialog opens.
        if (Deck.MainCard.SelfCardModel is not { } main) return;
        var answer = await ResearchRecommendDeckDialog.Open(new(main, editor.SelectDeckNo), token);
        if (!answer.IsCancel) await editor.TaskSetRecommendDeck(answer.AttributeType);
    }

    async Task TaskOpenCardDetailDialog(CardModel card)
    {
        await CardDetailDialog.Open(new() { CardModel = card }, token);
        // The dialog's answer is not read, so the card is handed to the editor after each visit,
        // changed or not.
        editor.SetCurrentDeckEditDataUpdate(card);
    }

    Task TaskOpenFriendCard(APIFriendCard.FriendCardInfo lent) => FriendCardDetailDialog.Open(new() { CardModel = lent }, token);
    /// <summary>
    /// Needs a stone in the deck; the view keeps to this by hiding the stone's icon, and its long
    /// press, while there is none.
    /// </summary>
    Task TaskOpenChaostoneDetailDialog() => ChaostoneDetailDialog.Open(Deck.ChaostoneModel!, token);
}

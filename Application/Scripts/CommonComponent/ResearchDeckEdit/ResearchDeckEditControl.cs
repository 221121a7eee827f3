/*
 * Keeps the edit copies of the player's decks, one of them current, and passes changes on to the
 * view. Initialize comes first: it builds the decks and picks the one last selected; Connect then
 * hooks up the view. Buttons arrive in ButtonAction, which runs functions set by the screen, and
 * choices come back through the TaskSet methods. Those alter the deck, load the missing pictures,
 * and push main card, stone and supports to the view through the three ActionSet callbacks.
 */
using Pelso.Live2D;
using Pelso.Scene;
using Pelso.SystemManager.HttpRequest.User;
using static Pelso.CommonComponent.ResearchDeckEdit.ResearchDeckEditDefines;
using EditAction = Pelso.CommonComponent.ResearchDeckEdit.ResearchDeckEditDefines.ButtonAction;

namespace Pelso.CommonComponent.ResearchDeckEdit;

/// <summary>Edits the player's decks for runs. Saving them is left to the screen that holds it.</summary>
/// <param name="isTorixEdit">in the heroes' menu, where nothing can be borrowed</param>
public sealed class ResearchDeckEditControl(bool isTorixEdit)
{
    List<ResearchDeckEditData> _deckEditDatas = [];
    /// <summary>
    /// Unset until Initialize, as is CurrentDeckEditData; calls that use them must wait for it.
    /// </summary>
    ResearchDeckEditResourceHandler _resourceHandler = null!;
    CancellationToken _token;

    /// <summary>With the tall pictures of its supports.</summary>
    public Action<ResearchDeckEditData, List<Sprite?>>? ActionSetDeckEditData { get; set; }

    /// <summary>With its picture, and whether the hero is to step up anew.</summary>
    public Action<ResearchDeckEditCardModel, Sprite?, bool>? ActionSetMainCardInfo { get; set; }

    public Action<ChaostoneModel?, Sprite?>? ActionSetChaostone { get; set; }

    /// <summary>For a support's place, from 1.</summary>
    public Func<int, Task> FuncTaskOpenCardListSupportDialog { get; set; } = null!;
    /// <summary>
    /// The screen must set the functions that are not nullable before their buttons can be pressed.
    /// </summary>
    public Func<Task> FuncTaskOpenCardListMainDialog { get; set; } = null!;
    public Func<Task> FuncTaskOpenChaostoneSelectDialog { get; set; } = null!;
    public Func<Task> FuncTaskOpenChaostoneDetailDialog { get; set; } = null!;
    public Func<Task> FuncTaskOpenDeckEffectDialog { get; set; } = null!;
    public Func<Task> FuncTaskOpenRecommendDeckDialog { get; set; } = null!;
    public Func<CardModel, Task> FuncTaskOpenCardDetailDialog { get; set; } = null!;

    /// <summary>These two only where cards can be borrowed.</summary>
    public Func<Task>? FuncTaskOpenCardListFollowDialog { get; set; }
    public Func<APIFriendCard.FriendCardInfo, Task>? FuncTaskOpenCardDetailFriendDialog { get; set; }
    public ResearchDeckEditData CurrentDeckEditData { get; private set; } = null!;
    public int SelectDeckNo => CurrentDeckEditData.DeckNo;
    public bool IsMainCardOverride => CurrentDeckEditData.IsMainCardOverride;

    public IReadOnlyList<ResearchDeckEditData> GetAllDeckEditData() => _deckEditDatas;
    public ResearchDeckEditCardModel[] GetAllDeckMainCard() => [.. _deckEditDatas.Select(static deck => deck.MainCard).Where(static card => !card.IsBlank)];
    public Sprite? GetCard01(ResearchDeckEditCardModel card) => _resourceHandler.GetCard01(card);
    public Sprite? GetChaostone(ChaostoneModel? stone) => _resourceHandler.GetChaostone(stone);

    /// <summary>Names the pictures of all decks; the screen loads them with its own.</summary>
    public void Initialize(ResearchDeckEditResourceHandler resourceHandler, CancellationToken token)
    {
        (_resourceHandler, _token) = (resourceHandler, token);
        _deckEditDatas = [.. DomainModelManager.GetAllResearchDeckModelCollection().OrderBy(static deck => deck.DeckNo)
            .Select(static deck => new ResearchDeckEditData(deck))];
        _deckEditDatas.ForEach(resourceHandler.CreateHandlerSprite);
        var last = LocalSaveManager.GetInt(PelsoLocalSaveKey.ResearckDeckEditSelectedIndex, 1);
        // If the stored deck is not found, the one with the lowest number is taken; there must be
        // at least one deck.
        CurrentDeckEditData = _deckEditDatas.Find(deck => deck.DeckNo == last) ?? _deckEditDatas[0];
    }

    /// <summary>Joins the editor to its view, both ways.</summary>
    public void Connect(ResearchDeckEditView view)
    {
        (ActionSetDeckEditData, ActionSetMainCardInfo, ActionSetChaostone) = (view.SetDeckData, view.SetCardInfo, view.SetChaostone);
        view.SetButtonAction(ButtonAction);
        view.SetTabText(_deckEditDatas.Count);
    }

    /// <param name="arg">a support's place, 0 for the main card, or a deck's number</param>
    public void ButtonAction(EditAction action, int arg)
    {
        if (action == EditAction.TabSelect) SelectDeck(arg);
        if (action is EditAction.TabSelect or EditAction.None) return;
        SoundManager.PlaySeTap();
        // Null comes from a borrowing function that is not set or from a blank place's detail; the
        // completed task lets the flow end normally.
        ButtonFlow.Start(() => action switch
        {
            EditAction.CardSelect => FuncTaskOpenCardListSupportDialog(arg),
            EditAction.RentalSelect => FuncTaskOpenCardListFollowDialog?.Invoke(),
            EditAction.CardDetail => OpenDetail(arg == 0 ? CurrentDeckEditData.MainCard : CurrentDeckEditData.GetSupportCardModel(arg)),
            EditAction.ChaostoneSelect => FuncTaskOpenChaostoneSelectDialog(),
            EditAction.ChaostoneDetail => FuncTaskOpenChaostoneDetailDialog(),
            EditAction.MainCardSelect => FuncTaskOpenCardListMainDialog(),
            EditAction.DeckEffect => FuncTaskOpenDeckEffectDialog(),
            _ => FuncTaskOpenRecommendDeckDialog(),
        } ?? Task.CompletedTask);

        // A loan is tested first, since its CardModel is filled too and would open the own card's
        // detail.
        Task? OpenDetail(ResearchDeckEditCardModel card) => card.FriendCardInfo is { } lent ? FuncTaskOpenCardDetailFriendDialog?.Invoke(lent)
            : card.CardModel is { } own ? FuncTaskOpenCardDetailDialog(own) : null;
    }

    /// <summary>
    /// Several decks may share a leading card, so equal paths are loaded once.
    /// </summary>
    public Task TaskLoadAllDeckLive2D() =>
        Task.WhenAll(GetAllDeckMainCard().Select(static card => card.Live2DPath).Distinct().Select(path => Live2dController.LoadModel(path, _token)));

    /// <summary>While it is on, one card leads every deck.</summary>
    public void SetIsMainCardOverride(bool isOverride) => _deckEditDatas.ForEach(deck => deck.IsMainCardOverride = isOverride);
    /// <summary>
    /// Given to every deck, so the hero stays when the tab changes; it shows only while the
    /// override is on.
    /// </summary>
    public void SetPrioritizeMainCard(CardModel? card) => _deckEditDatas.ForEach(deck => deck.SetPrioritizeMainCard(card));

    /// <summary>Loads what the deck lacks, and shows it with its hero.</summary>
    public async Task TaskSetMainCardSpriteLive2D()
    {
        var main = CurrentDeckEditData.MainCard;
        // Pictures and model load side by side, and the view is told once both are done. A blank
        // main card has no model to load.
        await Task.WhenAll(LoadPictures(), main.IsBlank ? Task.CompletedTask : Live2dController.LoadModel(main.Live2DPath, _token));
        UpdateSetCurrentDeckEditData(isNewHero: true);
    }

    /// <summary>Shows all of the deck anew: its cards may have grown meanwhile.</summary>
    public void UpdateSetCurrentDeckEditData(bool isNewHero = false)
    {
        // Levels are copies inside the deck, so they are read again before anything is drawn.
        CurrentDeckEditData.DeckDataUpdate();
        SetMainCardData(CurrentDeckEditData.MainCard, isNewHero);
        SetCurrentDeckEditData();
    }

    /// <summary>After that card has grown.</summary>
    public void SetCurrentDeckEditDataUpdate(CardModel card)
    {
        // The card may stand in several decks, so all are refreshed, not just the one in view.
        _deckEditDatas.ForEach(static deck => deck.DeckDataUpdate());
        if (card == CurrentDeckEditData.MainCard.SelfCardModel) SetMainCardData(CurrentDeckEditData.MainCard, false);
        SetCurrentDeckEditData();
    }

    public void SetMainCardData(ResearchDeckEditCardModel card, bool isNewHero) => ActionSetMainCardInfo?.Invoke(card, GetCard01(card), isNewHero);

    public void SetCurrentDeckEditData()
    {
        var deck = CurrentDeckEditData;
        ActionSetChaostone?.Invoke(deck.ChaostoneModel, GetChaostone(deck.ChaostoneModel));
        // One entry per place, blanks included, so the list lines up with the places.
        ActionSetDeckEditData?.Invoke(deck, [.. deck.GetSupportCards().Select(_resourceHandler.GetCard02)]);
    }

    public Task TaskSpriteLoadCard01(ResearchDeckEditCardModel card) => _resourceHandler.Load<Sprite>(card.Card01Path, _token);

    /// <summary>The card that leads already is taken out.</summary>
    public async Task TaskSetMainCard(CardModel card)
    {
        using var hold = ScreenTapManager.HoldTap();
        // Null empties the place. With card 7 leading, choosing 7 clears it and choosing 9
        // replaces it.
        var chosen = CurrentDeckEditData.MainCard.CardId == card.CardId ? null : card;
        if (IsMainCardOverride) SetPrioritizeMainCard(chosen);
        else CurrentDeckEditData.SetMainCard(chosen);
        // Change is not used here because a new hero also needs its Live2D model and steps up
        // anew.
        await TaskSetMainCardSpriteLive2D();
    }

    public Task TaskSetCurrentDeckSupportCard(ResearchDeckEditCardModel card, int col) => Change(deck => deck.PutSupportCard(col, card));
    public Task TaskSetCurrentDeckChaostone(ChaostoneModel stone) => Change(deck => deck.ChaostoneModel = stone);

    public async Task TaskSetRecommendDeck(IReadOnlyList<CAttributeType> colours)
    {
        // Covers the request for loans too, which runs before Change takes its own hold.
        using var hold = ScreenTapManager.HoldTap();
        var lent = isTorixEdit ? [] : (await APIFriendCard.Request(_token)).FriendCardInfoList;
        // Own cards come first so that they win a tie: the sort in Fill is stable.
        ResearchDeckEditCardModel[] cards =
        [
            .. DomainModelManager.GetHasCardModelCollection().Select(static card => new ResearchDeckEditCardModel(card)),
            .. lent.Select(static card => new ResearchDeckEditCardModel(card)),
        ];
        // In the heroes' menu the last place is not among the picks and keeps its card.
        var picks = isTorixEdit ? RENTAL_SUPPORT_COL - 1 : RENTAL_SUPPORT_COL;
        await Change(deck => new DeckRecommendation(colours).Fill(deck, cards, DomainModelManager.GetAllChaostoneModelCollection(), picks));
    }

    Task LoadPictures() => _resourceHandler.TaskLoadSprite(CurrentDeckEditData, _token);

    /// <summary>
    /// The order counts: the pictures are looked up from the changed deck, and must be loaded
    /// before the view is given them. The hero does not step up anew, as these changes leave the
    /// main card alone.
    /// </summary>
    async Task Change(Action<ResearchDeckEditData> change)
    {
        using var hold = ScreenTapManager.HoldTap();
        change(CurrentDeckEditData);
        await LoadPictures();
        UpdateSetCurrentDeckEditData();
    }

    void SelectDeck(int deckNo)
    {
        // The current deck or an unknown number does nothing, not even a sound.
        if (deckNo == SelectDeckNo || _deckEditDatas.Find(deck => deck.DeckNo == deckNo) is not { } chosen) return;
        SoundManager.PlaySeTabClick();
        // Initialize reads this back to open on the same deck.
        LocalSaveManager.SetInt(PelsoLocalSaveKey.ResearckDeckEditSelectedIndex, deckNo);
        LocalSaveManager.SaveBeside();
        CurrentDeckEditData = chosen;
        // Nothing is loaded here: the pictures of all decks were named in Initialize, and
        // TaskLoadAllDeckLive2D is there for the models.
        UpdateSetCurrentDeckEditData(isNewHero: true);
    }
}

using Pelso.Live2D;
using Pelso.SystemManager.HttpRequest.User;
using static Pelso.CommonComponent.ResearchDeckEdit.ResearchDeckEditDefines;

namespace Pelso.CommonComponent.ResearchDeckEdit;

/// <summary>Edits the player's decks for runs. Saving them is left to the screen that holds it.</summary>
/// <param name="isTorixEdit">in the heroes' menu, where nothing can be borrowed</param>
public sealed partial class ResearchDeckEditControl(bool isTorixEdit)
{
    List<ResearchDeckEditData> _deckEditDatas = [];
    ResourceSet _resourceHandler = null!;
    CancellationToken _token;

    /// <summary>With the tall pictures of its supports.</summary>
    public Action<ResearchDeckEditData, List<Sprite?>>? ActionSetDeckEditData { get; set; }

    /// <summary>With its picture, and whether the hero is to step up anew.</summary>
    public Action<ResearchDeckEditCardModel, Sprite?, bool>? ActionSetMainCardInfo { get; set; }

    public Action<ChaostoneModel?, Sprite?>? ActionSetChaostone { get; set; }
    public ResearchDeckEditData CurrentDeckEditData { get; private set; } = null!;
    public int SelectDeckNo => CurrentDeckEditData.DeckNo;
    public bool IsMainCardOverride => CurrentDeckEditData.IsMainCardOverride;

    public IReadOnlyList<ResearchDeckEditData> GetAllDeckEditData() => _deckEditDatas;
    public Sprite? GetCard01(ResearchDeckEditCardModel card) => _resourceHandler.Get<Sprite>(card.Card01Path);
    public Sprite? GetChaostone(ChaostoneModel? stone) => _resourceHandler.Get<Sprite>(stone?.GetChaostone01Path() ?? "");

    /// <summary>Names the pictures of all decks; the screen loads them with its own.</summary>
    public void Initialize(ResourceSet resourceHandler, CancellationToken token)
    {
        (_resourceHandler, _token) = (resourceHandler, token);
        _deckEditDatas = [.. DomainModelManager.GetAllResearchDeckModelCollection().OrderBy(static deck => deck.DeckNo)
            .Select(static deck => new ResearchDeckEditData(deck))];
        resourceHandler.Add<Sprite>(_deckEditDatas.SelectMany(PathsOf));
        var last = LocalSaveManager.GetInt(PelsoLocalSaveKey.ResearckDeckEditSelectedIndex, 1);
        CurrentDeckEditData = _deckEditDatas.Find(deck => deck.DeckNo == last) ?? _deckEditDatas[0];
    }

    /// <summary>Joins the editor to its view, both ways.</summary>
    public void Connect(ResearchDeckEditView view)
    {
        (ActionSetDeckEditData, ActionSetMainCardInfo, ActionSetChaostone) = (view.SetDeckData, view.SetCardInfo, view.SetChaostone);
        view.SetButtonAction(ButtonAction);
        view.SetTabText(_deckEditDatas.Count);
    }

    public async Task TaskLoadAllDeckLive2D()
    {
        foreach (var path in _deckEditDatas.Select(static deck => deck.MainCard.Live2DPath).Where(static path => path != "").Distinct())
            await Live2dController.LoadModel(path, _token);
    }

    /// <summary>This card leads every deck; none gives each deck its own again.</summary>
    public void SetPrioritizeMainCard(CardModel? card) => _deckEditDatas.ForEach(deck =>
    {
        deck.IsMainCardOverride = card != null;
        deck.SetPrioritizeMainCard(card);
    });

    /// <summary>Loads what the deck lacks, and shows it with its hero.</summary>
    public async Task TaskSetMainCardSpriteLive2D()
    {
        var main = CurrentDeckEditData.MainCard;
        await Task.WhenAll(LoadPictures(), main.IsBlank ? Task.CompletedTask : Live2dController.LoadModel(main.Live2DPath, _token));
        SetCurrentDeckEditData(isNewHero: true);
    }

    public void SetCurrentDeckEditData(bool isNewHero = false)
    {
        var deck = CurrentDeckEditData;
        deck.DeckDataUpdate();
        ActionSetMainCardInfo?.Invoke(deck.MainCard, GetCard01(deck.MainCard), isNewHero);
        ActionSetChaostone?.Invoke(deck.ChaostoneModel, GetChaostone(deck.ChaostoneModel));
        ActionSetDeckEditData?.Invoke(deck, [.. deck.GetSupportCards().Select(card => _resourceHandler.Get<Sprite>(card.Card02Path))]);
    }

    public Task TaskSpriteLoadCard01(ResearchDeckEditCardModel card) => _resourceHandler.Load<Sprite>(card.Card01Path, _token);

    /// <summary>The card that leads already is taken out.</summary>
    public async Task TaskSetMainCard(CardModel card)
    {
        using var hold = ScreenTapManager.HoldTap();
        var chosen = CurrentDeckEditData.MainCard.CardId == card.CardId ? null : card;
        if (IsMainCardOverride) SetPrioritizeMainCard(chosen);
        else CurrentDeckEditData.SetMainCard(chosen);
        await TaskSetMainCardSpriteLive2D();
    }

    public Task TaskSetCurrentDeckSupportCard(ResearchDeckEditCardModel card, int col) => Change(deck => deck.PutSupportCard(col, card));
    public Task TaskSetCurrentDeckChaostone(ChaostoneModel stone) => Change(deck => deck.ChaostoneModel = stone);

    public async Task TaskSetRecommendDeck(IReadOnlyList<CAttributeType> colours)
    {
        using var hold = ScreenTapManager.HoldTap();
        var lent = isTorixEdit ? [] : (await APIFriendCard.Request(_token)).FriendCardInfoList;
        ResearchDeckEditCardModel[] cards =
        [
            .. DomainModelManager.GetHasCardModelCollection().Select(static card => new ResearchDeckEditCardModel(card)),
            .. lent.Select(static card => new ResearchDeckEditCardModel(card)),
        ];
        var picks = isTorixEdit ? RENTAL_SUPPORT_COL - 1 : RENTAL_SUPPORT_COL;
        await Change(deck => new DeckRecommendation(colours).Fill(deck, cards, DomainModelManager.GetAllChaostoneModelCollection(), picks));
    }

    static IEnumerable<string> PathsOf(ResearchDeckEditData deck) =>
        deck.GetSupportCards().Select(static card => card.Card02Path).Append(deck.MainCard.Card01Path).Append(deck.ChaostoneModel?.GetChaostone01Path() ?? "")
            .Where(static path => path != "");

    Task LoadPictures() => Task.WhenAll(PathsOf(CurrentDeckEditData).Select(path => _resourceHandler.Load<Sprite>(path, _token)));

    async Task Change(Action<ResearchDeckEditData> change)
    {
        using var hold = ScreenTapManager.HoldTap();
        change(CurrentDeckEditData);
        await LoadPictures();
        SetCurrentDeckEditData();
    }

    void SelectDeck(int deckNo)
    {
        if (deckNo == SelectDeckNo || _deckEditDatas.Find(deck => deck.DeckNo == deckNo) is not { } chosen) return;
        SoundManager.PlaySeTabClick();
        LocalSaveManager.SetInt(PelsoLocalSaveKey.ResearckDeckEditSelectedIndex, deckNo);
        LocalSaveManager.Save();
        CurrentDeckEditData = chosen;
        SetCurrentDeckEditData(isNewHero: true);
    }
}

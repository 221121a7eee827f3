/*
 * Keeps six decks in memory and decides which of them each panel of the view's ring shows.
 * Initialize must run first: it loads the card pictures and builds the ring, then hooks the scroll
 * callbacks and draws. Taps come in through ButtonAction and either turn the ring or open a
 * dialog, whose choice returns through TaskDeckUpdate. Scrolling reports back through
 * MoveActiveElement and MoveElementDirection, and _activeIndex ties it all together.
 */
using static Pelso.CommonComponent.ResearchSupportDeck.ResearchSupportDeckDefines;

namespace Pelso.CommonComponent.ResearchSupportDeck;

/// <summary>Pages through the supports of the six decks. It stores and sends nothing.</summary>
public sealed class ResearchSupportDeckControl(ResearchSupportDeckView view) : IDisposable
{
    readonly ResourceSet _resourceHandler = new();

    readonly List<ResearchSupportDeckData> _deckDatas =
        [.. Enumerable.Range(1, Decks).Select(static deckNo => new ResearchSupportDeckData(deckNo, DomainModelManager.GetResearchDeckModel(deckNo)))];

    int _activeIndex;
    /// <summary>
    /// True only while JumpTo starts its scroll, so that MoveActiveElement does not step the index
    /// a second time.
    /// </summary>
    bool _isTabClickMove;

    /// <summary>Another deck is the current one.</summary>
    public Action? ActionElementMoveCallback { get; set; }

    /// <summary>With what a place holds, and the place from 0; the choice comes back through <see cref="TaskDeckUpdate"/>.</summary>
    public Func<CardModel?, int, Task>? FuncTaskCardListDialog { get; set; }

    public Func<List<CardModel?>, Task>? FuncTaskSkillListDialog { get; set; }

    ResearchSupportDeckData Current => _deckDatas[_activeIndex];

    public ResearchSupportDeckData GetDeckData(int index) => _deckDatas[index];
    /// <summary>
    /// Wraps at both ends. The second addition is needed because % keeps the sign in C#: from index
    /// 0 with offset -1, -1 % 6 is -1, plus 6 is 5, the last deck.
    /// </summary>
    public int GetActiveIndexAddValue(int offset) => ((_activeIndex + offset) % Decks + Decks) % Decks;
    public int GetToggleIndex(bool isNext) => GetActiveIndexAddValue(isNext ? 1 : -1);
    public void SupportDeckConfirmAction(Action<int, List<CardModel?>>? action) => action?.Invoke(Current.DeckNo, Current.GetDeckCardModels());
    /// <summary>
    /// All four places must be filled, and none with the hero who is trained. A deck fresh from the
    /// saved data has its fourth place empty, so it is not valid until a card is chosen there.
    /// </summary>
    public bool IsCurrentDeckValid(CChara main) => Current.GetDeckCardModels().TrueForAll(card => card != null && card.CharaModel.Chara != main);
    public void Dispose() => _resourceHandler.Dispose();

    public async Task Initialize(int activeDeckNo, CancellationToken token)
    {
        // Deck numbers run from 1 to 6, indexes from 0 to 5.
        _activeIndex = activeDeckNo - 1;
        _resourceHandler.Add<Sprite>(_deckDatas.SelectMany(static deck => deck.GetDeckCardModels()).OfType<CardModel>()
            .Select(static card => card.GetCard02Path()));
        // Both must be done before FillPanels, which takes pictures straight from the resource set
        // and needs the panels that TaskLoopStart creates.
        await Task.WhenAll(_resourceHandler.TaskAllLoad(token), view.TaskLoopStart(ButtonAction, token));
        view.Pages.ActionMoveActiveElement = MoveActiveElement;
        view.Pages.ActionMoveElementDirection = MoveElementDirection;
        FillPanels();
        ActiveTab();
    }

    /// <param name="arg">a deck's number, 0 for the right arrow, or a place from 1</param>
    public void ButtonAction(ButtonActionType action, int arg)
    {
        if (action is ButtonActionType.None or ButtonActionType.CardDetail) return;
        if (action == ButtonActionType.Tab) SoundManager.PlaySeTabClick();
        else SoundManager.PlaySeTap();
        switch (action)
        {
            // A tap on the current deck's tab only makes its sound.
            case ButtonActionType.Tab when arg != Current.DeckNo: JumpTo(arg - 1); break;
            case ButtonActionType.Arrow: view.ArrowMove(arg == 0); break;
            case ButtonActionType.CardSelect: FuncTaskCardListDialog?.Invoke(Current.GetDeckCardModels()[arg - 1], arg - 1).Forget(); break;
            case ButtonActionType.EffectDialog: FuncTaskSkillListDialog?.Invoke(Current.GetDeckCardModels()).Forget(); break;
        }
    }

    /// <summary>
    /// Null means that nothing was chosen and leaves the deck alone. The index counts from 0, as it
    /// was given to FuncTaskCardListDialog.
    /// </summary>
    public async Task TaskDeckUpdate(CardModel? card, int index, CancellationToken token)
    {
        if (card == null) return;
        // Held before the await, because the player may turn the page while the picture loads; the
        // card still goes into the deck it was chosen for.
        var deck = Current;
        await _resourceHandler.Load<Sprite>(card.GetCard02Path(), token);
        deck.SetDeckData(card, index);
        FillPanels();
        view.SetActiveDataDeckStatus(Current);
    }

    /// <summary>
    /// Follows a swipe or an arrow: the index moves by one deck, and the panel that comes to the
    /// middle is filled with the new current deck.
    /// </summary>
    void MoveActiveElement(bool isNext)
    {
        if (_isTabClickMove) return;
        _activeIndex = GetToggleIndex(isNext);
        SetPanelData(0, isNext ? view.Pages.GetNextNodeIndex() : view.Pages.GetPrevNodeIndex());
        ActiveTab();
    }

    /// <summary>The ring turns by one page; the page that leaves keeps its deck until it is half gone.</summary>
    void JumpTo(int index)
    {
        // The way is found by comparing indexes, without wrapping: from deck 2 to deck 5 the ring
        // turns forward, from deck 6 to deck 1 backward, by a single page in both cases.
        var isNext = index > _activeIndex;
        (_activeIndex, _isTabClickMove) = (index, true);
        // The index is already the new one here, so FillPanels, when the scroll calls it, draws
        // the target deck and its neighbours.
        view.Pages.MoveScroll(isNext, FillPanels);
        _isTabClickMove = false;
        SetPanelData(0, view.Pages.ActiveNodeIndex);
        ActiveTab();
    }

    /// <summary>
    /// Fills a panel that has moved to the other end of the ring with the deck just before or after
    /// the current one.
    /// </summary>
    void MoveElementDirection(bool isPrevious, int panel) => SetPanelData(isPrevious ? -1 : 1, panel);
    void FillPanels() => view.GetScrollNodeStatuses().ForEach(node => SetPanelData(node.Distance, node.NodeIndex));

    void SetPanelData(int offset, int panel) =>
        view.SetPanelData(_deckDatas[GetActiveIndexAddValue(offset)], panel, card => _resourceHandler.Get<Sprite>(card.GetCard02Path()));

    void ActiveTab()
    {
        view.SetActiveDataDeckStatus(Current);
        ActionElementMoveCallback?.Invoke();
    }
}

namespace Pelso.CommonComponent.BattleDeck;

/// <summary>Keeps the few panels of the endless strip, and the tabs, in step with the active deck.</summary>
public partial class BattleDeckControl
{
    bool _isTabClick;

    /// <summary>The panel, its deck, and the colour that is strong.</summary>
    public Action<int, BattleDeckData, int> ActionSetDeckData { get; set; } = null!;

    /// <summary>Tabs count from 1.</summary>
    public Action<int> ActionSetActiveTab { get; set; } = null!;

    public Action<int, string> ActionSetDeckNameChange { get; set; } = null!;
    public Action<BattleDeckViewActionParameter> ActionBattleDeckViewActionParameterCallback { get; set; } = null!;
    public Func<int> FuncGetActiveElementIndex { get; set; } = null!;
    public Func<List<BattleDeckScrollNodeStatus>> FuncGetScrollNodeStatuses { get; set; } = null!;

    public void CreatePanelData()
    {
        RefreshPanels();
        ActionSetActiveTab(ActiveDeckIndex + 1);
    }

    public void MoveElementDirection(bool isMoveBack, int moveElementIndex) => Show(moveElementIndex, isMoveBack ? -1 : 1);

    /// <summary>A tap on a tab has chosen the deck already.</summary>
    public void MoveActiveElement(bool isNext)
    {
        if (!_isTabClick) ActiveDeckIndex = IndexAt(isNext ? 1 : -1);
        _isTabClick = false;
        ActionSetActiveTab(ActiveDeckIndex + 1);
    }

    public void MoveTabRefresh(int index) => Show(index, 0);

    public void SetActiveDataDeckName(string name) => ActionSetDeckNameChange(FuncGetActiveElementIndex(), ActiveDeckData.DeckName = name);

    /// <summary>However far the deck is, the strip moves by one panel.</summary>
    void MoveTab(int tab)
    {
        var step = tab - 1 - ActiveDeckIndex;
        if (step == 0) return;
        (_isTabClick, ActiveDeckIndex) = (true, tab - 1);
        ActionBattleDeckViewActionParameterCallback(BattleDeckViewActionParameter.CreateMoveTab(step > 0 ? 0 : 1, RefreshPanels));
    }

    void RefreshPanels() => FuncGetScrollNodeStatuses().ForEach(node => Show(node.NodeIndex, node.Distance));
    void Show(int panel, int steps) => ActionSetDeckData(panel, _decks[IndexAt(steps)], EffectiveAttribute);

    /// <summary>The decks lie in a ring.</summary>
    int IndexAt(int steps) => ((ActiveDeckIndex + steps) % _decks.Count + _decks.Count) % _decks.Count;
}

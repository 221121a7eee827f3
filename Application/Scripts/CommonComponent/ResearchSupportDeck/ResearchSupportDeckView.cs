/*
 * Builds the ring of panels and passes the control's decks on to panels, tabs, dots and attribute
 * counts. TaskLoopStart must have finished before SetPanelData is used, since it creates the
 * panels. The view does not know which deck is current; the control tells it through
 * SetActiveDataDeckStatus.
 */
using Pelso.Engine.Templates;
using static Pelso.CommonComponent.ResearchSupportDeck.ResearchSupportDeckDefines;

namespace Pelso.CommonComponent.ResearchSupportDeck;

/// <summary>A ring of decks between tabs and dots.</summary>
public sealed class ResearchSupportDeckView : Component
{
    [Field] LoopScrolllRect _loopScrollRect = null!;
    [Field] Template _contentPanel = null!;
    [Field] ResearchSupportDeckTab[] _supportDeckTabs = null!;
    [Field] ResearchSupportDeckButton[] _deckButtons = null!;
    [Field] ResearchSupportDeckPagenation[] _pagenations = null!;
    [Field] EmotionRow _attributeValues = null!;

    /// <summary>
    /// In the order of creation, so that a node index of the scroll finds its panel here.
    /// </summary>
    readonly List<ResearchSupportDeckPanel> _supportDeckPanels = [];

    public LoopScrolllRect Pages => _loopScrollRect;

    /// <summary>
    /// Only starts the scroll; the control learns of the new page through the callbacks it has set
    /// on Pages.
    /// </summary>
    public void ArrowMove(bool isRight) => _loopScrollRect.MoveScroll(isRight, null);
    public List<LoopScrolllRect.NodeStatus> GetScrollNodeStatuses() => _loopScrollRect.GetNodesStatus();

    public void SetPanelData(ResearchSupportDeckData deck, int panel, Func<CardModel, Sprite?> pictureOf) =>
        _supportDeckPanels[panel].SetPanelData(deck, pictureOf);

    /// <summary>
    /// To be run once: a second run would add four more panels to the ring and the list.
    /// </summary>
    public async Task TaskLoopStart(Action<ButtonActionType, int> action, CancellationToken token)
    {
        foreach (var button in _deckButtons.Concat(_supportDeckTabs)) button.ActionSetButtonEvent = action;
        // The scroll takes elements only once it is ready, so the panels wait for it.
        await Frames.Until(() => _loopScrollRect.IsAbleToAddElements, token);
        for (var i = 0; i < DECK_ELEMENT_MAX; i++)
        {
            var panel = _contentPanel.Create(_loopScrollRect.Transform).GetComponent<ResearchSupportDeckPanel>()!;
            panel.SetButtonAction(action);
            _loopScrollRect.AddElementOfContent(panel.Object.Rect);
            _supportDeckPanels.Add(panel);
        }
        await _loopScrollRect.LoopStart(token);
    }

    public void SetActiveDataDeckStatus(ResearchSupportDeckData deck)
    {
        foreach (var tab in _supportDeckTabs) tab.Show(deck);
        // The first dot has index 0 and belongs to deck 1.
        foreach (var (index, dot) in _pagenations.Index()) dot.SetActive(index + 1 == deck.DeckNo);
        // CountOf is passed as a function, so the row asks for the number of cards of each colour
        // it shows.
        _attributeValues.Set(deck.CountOf);
    }
}

/*
 * Owns the three pages and remembers which one is on. TaskInit sets them all up side by side;
 * TaskDisplay, which the presenter hands to every step, swaps the current page for the one that
 * belongs to a step.
 */
using static Pelso.Scene.ResearchDeck.ResearchDeckDefins;

namespace Pelso.Scene.ResearchDeck;

/// <summary>Shows one of the three pages at a time.</summary>
public sealed class ResearchDeckMainView : ViewBase
{
    [Field] ResearchDeck01View _deck01View = null!;
    [Field] ResearchDeck02View _deck02View = null!;
    [Field] ResearchDeck03View _deck03View = null!;

    /// <summary>
    /// Null until the first TaskDisplay, so the first page enters with none leaving.
    /// </summary>
    IResearchDeckViewDisplaySelectType? _currentDisplay;

    public ResearchDeck01View CharaPage => _deck01View;
    public ResearchDeck02View DeckPage => _deck02View;
    public ResearchDeck03View AreaPage => _deck03View;

    IResearchDeckViewDisplaySelectType[] Pages => [_deck01View, _deck02View, _deck03View];

    public Task TaskInit(CancellationToken token) => Task.WhenAll(Pages.Select(page => page.TaskInit(token)));

    /// <summary>The old page leaves while the new one enters.</summary>
    public Task TaskDisplay(DisplaySelectType step, bool isInit)
    {
        // Has to start before the field is overwritten on the next line, or the new page would be
        // sent away.
        var leaving = _currentDisplay?.TaskPlayOut(Object.Token) ?? Task.CompletedTask;
        // Throws for a step without a page, such as Confirm or GoResearch.
        _currentDisplay = Pages.First(page => page.DisplaySelectType == step);
        return Task.WhenAll(leaving, isInit ? _currentDisplay.TaskPlayOn(Object.Token) : _currentDisplay.TaskPlayIn(Object.Token));
    }
}

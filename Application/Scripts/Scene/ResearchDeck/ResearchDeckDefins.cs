/*
 * Sets the hero page's panel count, the district type used as default, the steps of the run setup,
 * and what a button on each page can report.
 */
namespace Pelso.Scene.ResearchDeck;

public static class ResearchDeckDefins
{
    /// <summary>
    /// ResearchDeck01View builds this many scrolling panels, so a node index there runs from 0 to
    /// 4.
    /// </summary>
    public const int CLASS_PANEL_MAX = 5;
    public const CResearchArea AREA_TYPE_DEFAULT = CResearchArea.Education_Area;

    /// <summary>
    /// GoResearch has no page: it ends the presenter's loop.
    /// </summary>
    public enum DisplaySelectType { None, CharactorSelect, DeckSelect, AreaSelect, Confirm, GoResearch }
    public enum ButtonActtionTypeCharaSelect { None, CharaSelect, Arrow, ClassSelect, DeckSelect }
    public enum ButtonActtionTypeDeckSelect { None, Back, Next }
    public enum ButtonActtionTypeAreaSelect { None, Back, StartConfirm, AreaSelect, RequestList, CardDetail, RequestBack }
}

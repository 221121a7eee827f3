/*
 * Deals one team's heroes out to the fixed places of a panel, in list order, and gives all places
 * the same tap action.
 */
using static Pelso.Scene.ResearchDeck.ResearchDeckDefins;

namespace Pelso.Scene.ResearchDeck;

/// <summary>One team's page.</summary>
public sealed class ResearchDeckMainCharaSelectPanel : Component
{
    [Field] ResearchDeckMainCharaSelectPanelChr[] _heroes = null!;

    public void SetButtonAction(Action<ButtonActtionTypeCharaSelect, int> action)
    {
        foreach (var hero in _heroes) hero.ActionSetButtonEvent = action;
    }

    public void SetPanelData(List<ResearchDeckCharaPanelData> heroes)
    {
        // With 3 heroes and 5 places, the last two places get null and hide. Heroes beyond the
        // last place aren't shown.
        foreach (var (index, place) in _heroes.Index()) place.Set(heroes.ElementAtOrDefault(index));
    }
}

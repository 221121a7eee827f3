namespace Pelso.CommonComponent;

/// <summary>The events in which a card or stone may have a special effect now.</summary>
public static class OpenEvents
{
    public const long None = -1;

    /// <returns>the last open event that gives one, or <see cref="None"/></returns>
    public static long Giving(Func<long, bool> hasEffect) =>
        DomainModelManager.GetOpenEventModels(HttpRequestManager.LastRequestDate).Select(static open => open.EventId).LastOrDefault(hasEffect, None);

    public static bool Favor(CardModel card) => Giving(card.HasEventSpecialEffect) != None;
}

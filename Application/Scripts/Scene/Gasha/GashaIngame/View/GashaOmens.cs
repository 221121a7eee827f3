/*
 * Ranks a draw by its best card and turns rank and roll into the door's omen, the first fitting
 * arm deciding. A pick-up SSR gives gold for 1 to 10, night for 11 to 50, plain rainbow for 51 to
 * 90 and a message above.
 */
using static Pelso.Scene.GashaTimelineController;

namespace Pelso.Scene.Gasha.GashaIngame;

public static class GashaOmens
{
    /// <summary>
    /// Asked from the best downwards; an empty list ends as Rare2Only.
    /// </summary>
    public static GashaEffectType BestOf(List<GashaRollData> cards) =>
        cards.Exists(static card => card.IsPickUpSSR) ? GashaEffectType.Rare4PicUp
        : cards.Exists(static card => card.IsSSR) ? GashaEffectType.Rare4
        : cards.Exists(static card => card.CardModel.Rarity == CCardRarity.SR) ? GashaEffectType.Rare3Below
        : GashaEffectType.Rare2Only;

    /// <param name="roll">from 1 to 99</param>
    public static GashaOmen Of(GashaEffectType best, int roll) => (best, roll) switch
    {
        (GashaEffectType.Rare2Only, _) or (GashaEffectType.Rare3Below, <= 50) => GashaOmen.White,
        (GashaEffectType.Rare3Below, _) or (GashaEffectType.Rare4PicUp, <= 10) or (GashaEffectType.Rare4, <= 20) => GashaOmen.Gold,
        (GashaEffectType.Rare4PicUp, <= 50) or (GashaEffectType.Rare4, <= 60) => GashaOmen.NightRainbow,
        (GashaEffectType.Rare4PicUp, > 90) => GashaOmen.MessageRainbow,
        _ => GashaOmen.Rainbow,
    };
}

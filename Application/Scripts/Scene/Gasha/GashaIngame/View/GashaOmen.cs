namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>How the door hints at the best card. It may promise less than comes, never more.</summary>
public enum GashaOmen { White, Gold, Rainbow, NightRainbow, MessageRainbow }

public static class GashaOmens
{
    /// <param name="roll">from 1 to 99</param>
    public static GashaOmen Of(List<GashaRollData> cards, int roll)
    {
        if (cards.Exists(static card => card.IsPickUpSSR))
            return roll switch { <= 10 => GashaOmen.Gold, <= 50 => GashaOmen.NightRainbow, <= 90 => GashaOmen.Rainbow, _ => GashaOmen.MessageRainbow };
        if (cards.Exists(static card => card.IsSSR))
            return roll switch { <= 20 => GashaOmen.Gold, <= 60 => GashaOmen.NightRainbow, _ => GashaOmen.Rainbow };
        return roll > 50 && cards.Exists(static card => card.CardModel.Rarity == CCardRarity.SR) ? GashaOmen.Gold : GashaOmen.White;
    }
}

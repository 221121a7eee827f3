namespace Pelso.CommonComponent.BattleStaging;

/// <summary>What a piece of a blow is made of.</summary>
public enum StrokeTone
{
    /// <summary>White along its middle.</summary>
    Cut,

    /// <summary>The same, broader.</summary>
    Burst,
    Colour, Light, White, Ink, Flame
}

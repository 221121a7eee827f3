namespace Pelso.CommonComponent.BattleStaging;

/// <summary>What a piece of a blow is made of.</summary>
public enum StrokeTone
{
    /// <summary>Hard and white at its outer edge, and torn at the inner one.</summary>
    Cut,

    /// <summary>White along its middle.</summary>
    Burst,
    Colour, Light, White, Ink, Flame,

    /// <summary>With hard edges.</summary>
    Ray,

    /// <summary>From nearly white in its middle to nothing.</summary>
    Shine
}

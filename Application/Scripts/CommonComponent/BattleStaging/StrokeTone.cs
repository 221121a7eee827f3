namespace Pelso.CommonComponent.BattleStaging;

/// <summary>What a piece of a blow is made of.</summary>
public enum StrokeTone
{
    /// <summary>Hot along one edge, and cooling towards the other.</summary>
    Cut,

    /// <summary>White inside, with a coloured and a dark edge.</summary>
    Burst,
    Colour, Light, White, Ink, Flame
}

namespace Pelso.ContentBuild.Heroes;

/// <summary>Strands of wool that twist round each other, between two grooves.</summary>
static class CableKnit
{
    const float Half = 2.2f, Twist = 3.2f;

    /// <summary>What a place of it shows, unless that lies beside it.</summary>
    /// <param name="across">from its middle, in centimetres</param>
    /// <param name="along">in centimetres</param>
    public static Stuff? At(float across, float along, Stuff wool)
    {
        if (MathF.Abs(across) > Half) return null;
        if (MathF.Abs(across) > Half - .28f) return wool.Fold;
        var turn = ((along + 300) / Twist - .95f * Vectors.Step(-Half, Half, across)) % 1;
        return turn < .13f ? wool.Fold : turn < .34f ? wool.Ridge : wool;
    }
}

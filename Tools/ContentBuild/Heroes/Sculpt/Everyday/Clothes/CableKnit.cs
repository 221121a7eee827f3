namespace Pelso.ContentBuild.Heroes;

/// <summary>Wool that is knitted in ropes with ribs between them.</summary>
sealed class CableKnit(Stuff wool)
{
    /// <summary>From one rib to the next, and of half a rope.</summary>
    const float Rib = 2.3f;

    /// <summary>From one rope to the next.</summary>
    const float Apart = Rib * 4;

    const float Twist = 4;

    /// <summary>On white wool lines would be scratches.</summary>
    readonly bool _isPlain = MathF.Min(wool.Base.X, MathF.Min(wool.Base.Y, wool.Base.Z)) > .9f;

    /// <summary>What a place of it shows.</summary>
    /// <param name="across">from the middle, in centimetres</param>
    /// <param name="along">in centimetres</param>
    /// <param name="aside">how far from the middle there are ropes</param>
    public Stuff At(float across, float along, float aside)
    {
        if (_isPlain) return wool;
        var rope = MathF.Abs(across) > aside ? 0 : MathF.Round(across / Apart);
        var off = across - rope * Apart;
        if (MathF.Abs(across) > aside || MathF.Abs(off) > Rib - .2f) return MathF.Abs(MathF.IEEERemainder(across, Rib)) < .2f ? wool.Fold : wool;
        // ropes on both sides of the middle one turn towards it
        var turn = (along + 400) / Twist - .5f * MathF.Sin(off / Rib * MathF.PI / 2) * (rope < 0 ? -1 : 1);
        return (turn - MathF.Floor(turn)) switch { < .12f => wool.Fold, > .3f and < .62f => wool.Ridge, _ => wool };
    }
}

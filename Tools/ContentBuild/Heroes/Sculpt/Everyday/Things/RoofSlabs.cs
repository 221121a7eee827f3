namespace Pelso.ContentBuild.Heroes;

/// <summary>Concrete slabs on a flat roof, each cast on another day and weathered since.</summary>
static class RoofSlabs
{
    const float Wide = 46, Deep = 42;

    static readonly Stuff[] _concrete = [.. Stuff.Run("2A2890", "A29CFF", Finish.Cloth).Select(static stuff => stuff with { Glow = .2f })];

    /// <param name="x">to the right, in centimetres</param>
    /// <param name="z">towards us</param>
    public static Stuff At(float x, float z)
    {
        var row = MathF.Floor(z / Deep);
        var along = x + 1000 + row % 2 * Wide * .5f;
        var column = MathF.Floor(along / Wide);
        var (right, near) = (along - column * Wide, z - row * Deep);
        var edge = MathF.Min(MathF.Min(right, Wide - right), MathF.Min(near, Deep - near));
        // a corner has broken off here and there
        var chip = Grit.At(column, row, 5) > .6f && right + near < 5 + 1.2f * MathF.Sin(right * 3) ? .3f : 0;
        if (edge < .7f) return _concrete[1];
        // the moon lies on the edges that were rounded
        if (edge < 1.5f && (right < 2 || near < 2)) return _concrete[18];
        var stain = MathF.Sin(along * .13f + 2 * MathF.Sin(z * .09f)) * MathF.Sin(z * .17f + 1.6f * MathF.Sin(along * .07f));
        var tone = .44f + .2f * Grit.At(column, row, 4) - (stain > .55f ? .08f : 0) - (edge < 3.4f ? .07f : 0) - chip;
        return Stuff.Of(_concrete, tone + Grit.Speck(along, z, 1.9f) + Grit.Speck(along + 50, z, 1));
    }
}

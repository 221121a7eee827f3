/*
 * Poses a figure bent over a striped bar, with both hands placed along the bar's own line. The bar
 * is coloured point by point: stripes choose the film, and IsSeam chooses between its cell and
 * seam colours.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Hangs over a barrier, and has it in both fists.</summary>
sealed class WaitingStatue(HeroLook look, Costume wear)
    : EverydayStatue(look, wear with { Jacket = wear.Jacket! with { Kind = JacketKind.Stand, Details = JacketDetail.None, Hem = 350 } })
{
    static readonly Stuff[] _yellow = Film("FFB41E", "FFDC5A"), _black = Film("2A2650", "4A4680");

    protected override Place Hips { get; } = Place.World.Turned(-8, 16, 12);
    protected override Place Chest => Place.World.Turned(24, 36, -10) with { Origin = Hips.At(0, 38, 6) };
    protected override float Hands => 1.1f;
    public override float Away => 104;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var way = new Vector3(1, .2f, -.55f).Unit();
        var bar = Eyes + new Vector3(0, -20, 27);
        clay.IsBefore = true;
        // The bar is 220 long and about 19 round, so these factors turn shares into lengths and
        // keep the cells regular.
        clay.Tube(at => ((at.X * 15 + at.Y * .5f) % 1 < .5f ? _yellow : _black)[IsSeam(at.X * 220, at.Y * 19) ? 1 : 0], Vector3.UnitZ,
            [new(bar - way * 110, 3), new(bar + way * 110, 3)], null, 0, 240, 40);
        // The axis is reversed for one side, so the hands mirror each other.
        foreach (var side in new[] { -1, 1 }) body.Hold(side, bar + way * (side * 17 + 2), way * -side, 3, new(side * .5f, -1, -.3f));
        clay.IsBefore = false;
        body.Stand();
    }

    static Stuff[] Film(string cell, string seam) =>
        [.. new[] { cell, seam }.Select(colour => Stuff.Of(colour, Finish.Leather) with { Kind = cell })];

    /// <summary>Film that throws the light of cars back is made of small cells with six sides.</summary>
    static bool IsSeam(float x, float y)
    {
        const float wide = 1.5f, high = wide * 1.732f;
        // Centres of the cells form two grids, shifted by half a step; the nearer centre owns the
        // point. A cell reaches .75 to its side, and beyond .66 is seam: x = .7, y = 0 is seam, x
        // = .5 is not.
        var (a, b) = (From(0, 0), From(wide / 2, high / 2));
        var at = a.LengthSquared() < b.LengthSquared() ? a : b;
        return MathF.Max(MathF.Abs(at.X), MathF.Abs(at.X) * .5f + MathF.Abs(at.Y) * .866f) > wide * .44f;

        Vector2 From(float right, float up) => new(x - right - wide * MathF.Round((x - right) / wide), y - up - high * MathF.Round((y - up) / high));
    }
}

using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Sits cross-legged on a roof, and hugs a pillow as large as she is. Thin shins would be sticks so near to us, and dark sleeves lost in the night.
/// </summary>
sealed class GuardingStatue(HeroLook look, Costume wear) : EverydayStatue(look.WithLegs(1.25f),
        wear with { Bottom = BottomKind.Joggers, BottomColor = Tone.Hex("8C96DC"), Top = wear.Top with { Color = Tone.Hex("4CB8C4") }, HasCalmSleeves = true })
{
    static readonly Place _view = Place.World.Turned(16, 16);
    static readonly Stuff _linen = Stuff.Of("FF9CCB"), _seam = Stuff.Of("FFD66B"), _star = Stuff.Of("FFE08A", glow: .3f);

    /// <summary>From -1 to 1 to the right and up on the pillow.</summary>
    static readonly (Vector2 From, Vector2 To)[] _folds =
        [(new(-.12f, .12f), new(-.5f, .8f)), (new(-.3f, -.02f), new(-.92f, .34f)), (new(.3f, .2f), new(.42f, .86f)), (new(.5f, .08f), new(.95f, .4f))];

    protected override Place Hips { get; } = _view.Turned(4, -8);
    protected override Place Chest => _view.Turned(-6, 16, 8) with { Origin = Hips.At(0, 29, 3) };
    protected override Vector2 Shrug => new(4, 4);
    protected override bool IsSeated => true;
    public override float Away => 128;
    public override SKColor Contact => Tone.Hex("241C5C");
    public override float Tall => base.Tall * .9f;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // her chin sinks into the pillow
        clay.IsBefore = true;
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + _view.Way(side > 0 ? -7.5f : 4, -5, 25 + side * 6), _view.Way(side, .7f, .2f), _view.Way(side * -1, .12f, .6f));
        var floor = _view with { Origin = Hips.Origin + _view.Way(0, -12, 0) };
        clay.IsBefore = false;
        clay.As(FigurePart.Ground, () => clay.Sheet(static at => RoofSlabs.At(at.Y * 420, at.X * 190), (u, v) =>
            floor.At((v - .5f) * 420, 0, u * 190 - 50),
            0, null, 120, 200));
        // only her legs shade the roof, on which elbows would look like prongs
        (clay.IsLight, clay.IsBefore) = (true, true);
        var pillow = _view.Turned(-4, 14, 10) with { Origin = Hips.Origin + _view.Way(-1.2f, 30.3f, 25.5f) };
        clay.Cushion(pillow, static mark => mark is { X: < .2f, Z: < .9f } ? _seam : IsStar(mark) ? _star
            : IsPressed(mark) ? _linen.Folded(.35f) : _linen, new(24, 23.8f), 11,
            static (x, y) => 3.6f * StatueBody.Bump(y, -.15f, .24f) + (1 - x * x) * (1 - y * y) * Wrinkle(x, y + .15f), .4f, 6);
        body.Arm(-1, pillow.At(-4.5f, -5.5f, 12.4f), _view.Way(-1, -.6f, .1f), pillow.Way(1, -.1f, -.05f), pillow.Way(0, .2f, 1)).Relax(13, 6);
        body.Arm(1, pillow.At(8, 2.9f, 13.2f), _view.Way(1, -.6f, .1f), pillow.Way(-1, .1f, -.05f), pillow.Way(0, .2f, 1)).Relax(14, 6);
    }

    /// <summary>Between her arms and the corners.</summary>
    static float Wrinkle(float x, float y) =>
        .9f * MathF.Sin(MathF.Atan2(y, x) * 11) * StatueBody.Bump(MathF.Sqrt(x * x + y * y), .62f, .24f);

    /// <summary>A few folds run from her fingertips and elbows, wide there and without an end.</summary>
    static bool IsPressed(Vector3 mark)
    {
        var at = new Vector2(mark.Y * 2 - 1, 1 - mark.X * 2);
        return _folds.Any(fold =>
        {
            var (way, off) = (fold.To - fold.From, at - fold.From);
            var along = Vector2.Dot(off, way) / way.LengthSquared();
            var aside = (off.X * way.Y - off.Y * way.X) / way.Length() + .07f * MathF.Sin(along * MathF.PI);
            return along is > 0 and < 1 && MathF.Abs(aside) < .065f * MathF.Sin(MathF.PI * MathF.Sqrt(along));
        });
    }

    static bool IsStar(Vector3 mark) => ClothPrint.Shows(PrintKind.Star, ((mark.Y * 3 + 9) % 1 - .5f) * 30, ((mark.X * 3 + 9) % 1 - .5f) * 30);
}

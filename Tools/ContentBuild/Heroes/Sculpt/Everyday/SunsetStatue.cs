using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans on a railing with his chin on his hand, looks at the evening, and has his logbook with him.</summary>
sealed class SunsetStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-6, 10);
    static readonly Stuff _edge = Stuff.Of("1E4A98", Finish.Leather), _brass = Stuff.Of("FFC84A", Finish.Enamel), _pages = Stuff.Of("FFF0D4"),
        _thread = Stuff.Of("FFE0A0") with { Kind = "cover" };
    static readonly Stuff[] _print = Inscription.Print(Stuff.Of("FFFCF4"), "3A3470");
    static readonly Stuff[] _linen = [.. Stuff.Run("1E5AB0", "5AA0F0", Finish.Cloth, 8).Select(static stuff => stuff with { Kind = "cover" })];
    static readonly Inscription _entry = Inscription.Across(14, 8, 2.7f, "対象：夕日", "目的：なし");

    protected override Place Hips { get; } = _view.Turned(24, 22, -6);
    protected override Place Chest => _view.Turned(18, 28, 9) with { Origin = Hips.At(0, 28, 7) };
    public override float Away => 108;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var chin = Eyes + new Vector3(3, -11.5f, 8);
        // the shadow of his fist would lie on the logbook as a stain
        (clay.IsBefore, clay.IsLight) = (true, true);
        body.Arm(1, chin + new Vector3(4.4f, -8.4f, 3), _view.Way(.5f, -1, .5f), new(-.3f, 1, 0), new(.5f, .1f, .55f)).Fist();
        (clay.IsBefore, clay.IsLight) = (false, false);
        var rail = _view with { Origin = clay.Arms[1].Elbow + _view.Way(-20, -2.6f, 0) };
        clay.Railing(rail);
        var book = _view.Turned(14, -16, -11) with { Origin = rail.At(-3.5f, 13.2f, 10) };
        Logbook(clay, book);
        // he holds it from the side, with his fingers before it
        var hand = body.Arm(-1, book.At(-12, -8.5f, -4.5f), _view.Way(-1, -1, -.4f), book.Way(.1f, .2f, 1), book.Way(-1, 0, .1f));
        hand.IsBehindEdge = true;
        hand.Pose(1, (0, 90, 10), (0, 90, 12), (0, 90, 16), (8, 90, 24));
        // his feet are further from the railing than his chest, and his coat hangs free before them
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + new Vector3(side * 10, -82, -24), new(side * .2f, 0, 1), new(side * .3f, 0, 1));
    }

    /// <summary>Bound in linen, with corners of brass, and thick with all the evenings in it.</summary>
    static void Logbook(Sculpture clay, Place book)
    {
        const float half = 10, high = 13;
        clay.Plate(at => MathF.Abs(at.X) < 7.5f && at.Y is > -3 and < 7.5f ? Stuff.Of(_print, _entry.Covers(at.X, at.Y - 2.2f)) : Cover(at.X, at.Y), _edge,
            book, [(-half, -high), (half, -high), (half, high), (-half, high)], 1.2f, .3f);
        clay.Plate(_ => _pages, _pages, book.To(.3f, .2f, -1.6f), [(-half, -high), (half, -high), (half, high), (-half, high)], 1.2f, .2f);
        foreach (var (x, y) in new[] { (1, 1), (1, -1), (-1, 1), (-1, -1) })
            clay.Plate(_ => _brass, _brass, book.To(x * half, y * high, 1.2f),
                x * y > 0 ? [(0, 0), (-x * 3.2f, 0), (0, -y * 3.2f)] : [(0, 0), (0, -y * 3.2f), (-x * 3.2f, 0)], .4f, .3f, .1f, false);

        static Stuff Cover(float x, float y)
        {
            if (x < -half + 2.4f) return x > -half + 2.1f ? _linen[0] : _linen[3];
            var (aside, up) = (half - .9f - MathF.Abs(x), high - .9f - MathF.Abs(y));
            if (MathF.Min(aside, up) is > 0 and < .17f && (x + y + 50) % 1.1f < .7f) return _thread;
            // threads go over and under one another
            var weave = MathF.Floor(x * 3.4f) + MathF.Floor(y * 3.4f);
            return Stuff.Of(_linen, .5f + (weave % 2 == 0 ? .13f : -.05f) + .16f * Grit.At(x * 3.4f, y * .5f) - .12f * Grit.At(x * .5f, y * 3.4f));
        }
    }
}

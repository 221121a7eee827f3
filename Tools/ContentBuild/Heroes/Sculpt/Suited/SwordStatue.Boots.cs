using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

sealed partial class SwordStatue
{
    readonly Stuff _sole = pose == SwordPose.Leap ? Stuff.Of("B0485A") with { IsGlove = true } : Stuff.Of("A0304E"),
        _welt = Stuff.Of("FFE6C4") with { IsGlove = true }, _rubbed = Stuff.Of("FFD8A0") with { IsGlove = true },
        _groove = Stuff.Of("6A2048") with { IsGlove = true }, _tread = Stuff.Of("F49850") with { IsGlove = true };

    /// <summary>Those of a boot, over the instep and round the ankle.</summary>
    static readonly Creases _worn = new(.75f, new(new(.4f, .6f), new(.6f, .16f), .1f, .9f), new(new(.46f, -.08f), new(.7f, .34f), .1f, -.9f),
        new(new(.4f, -.02f), new(.52f, .4f), .07f, .7f));

    /// <param name="high">how far it reaches up the shin, beside others</param>
    void Boot(Sculpture clay, Vector3 knee, Place ankle, float size = 1.1f, float high = 1)
    {
        // what comes at us is lit like a hand
        var leather = _leather with { IsGlove = Leaps };
        var (shin, boot) = ((knee - ankle.Origin).Unit(), clay.NewGroup());
        // the calf swells behind it, and its top is turned over
        clay.Tube(_worn.Drawn(_ => leather), ankle.Front, [Calf(-1.5f, 3.5f, 3.6f, 3.6f), Calf(4, 3.1f, 3.3f, 3.5f), Calf(10 * high, 4.5f, 4.1f, 6),
            Calf(15 * high, 5.4f, 4.7f, 7), Calf(19 * high, 5, 4.6f, 6)], _worn.High, boot);
        clay.Sleeve(Place.Along(ankle.Origin + shin * 15 * high * size - ankle.Front * .9f, shin, Vector3.UnitZ), StatueWear.Trimmed(leather, _gold, .7f),
            4.6f * size, u => (6 + .6f * u) * size, 2, .1f);
        clay.Shoe(ankle, at => at.X > .84f ? _white : at.X is > .52f and < .62f ? _belt
            : at.X is > .5f and < .64f or > .82f ? _gold : leather, _sole, 1.5f, size, boot, shin);
        var grown = size / 1.1f;
        // of one that we see from its side nobody could make it out
        if (!Leaps) Compass(clay, Place.Along(ankle.At(0, -11.3f * size, -2 * size), ankle.Front, -ankle.Up), 1.8f * size);
        if (Leaps)
            clay.Plate(Tread, _welt, Place.Along(ankle.At(0, -9 * size, 0), ankle.Front, -ankle.Up), [.. _outline.Select(p => (p.X * size, p.Y * size))],
                .8f, .7f, 0, false);
        // the tread, as far as the heel
        for (var i = 2; i < 6 && !Leaps; i++)
            clay.Plate(_ => _tread, _tread, Place.Along(ankle.At(0, -9.3f * size, (-3 + i * 4.1f) * grown), ankle.Front, -ankle.Up),
                [.. new[] { (-2.9f, -1.6f), (0, 0), (2.9f, -1.6f), (2.9f, 0), (0, 1.6f), (-2.9f, 0) }
                    .Select(p => (p.Item1 * grown, p.Item2 * grown))], .5f, .2f, 0, false);

        Ring Calf(float up, float wide, float front, float back) => new(ankle.Origin + shin * up * size, wide * size, front * size, back * size);
    }

    /// <summary>The right half of a sole, from the heel to the toes.</summary>
    static readonly (float X, float Y)[] _half = [(1.2f, -7.4f), (3, -6.4f), (4, -4), (3.7f, 0), (3.8f, 4), (4.6f, 8), (5.3f, 12), (5.2f, 15), (4.4f, 18),
        (2.9f, 20), (1.1f, 20.9f)];

    static readonly (float X, float Y)[] _outline = Rounded([.. _half, .. _half.Reverse().Select(static p => (-p.X, p.Y))]);

    /// <summary>A curve through all corners.</summary>
    static (float X, float Y)[] Rounded((float X, float Y)[] corners)
    {
        const int steps = 6;
        return [.. Enumerable.Range(0, corners.Length * steps).Select(i =>
        {
            var at = Vector2.Zero;
            var t = i % steps / (float)steps;
            float[] shares = [t * (-1 + t * (2 - t)) / 2, (2 + t * t * (3 * t - 5)) / 2, t * (1 + t * (4 - 3 * t)) / 2, t * t * (t - 1) / 2];
            for (var k = 0; k < 4; k++)
            {
                var corner = corners[(i / steps + k - 1 + corners.Length) % corners.Length];
                at += new Vector2(corner.X, corner.Y) * shares[k];
            }
            return (at.X, at.Y);
        })];
    }

    /// <summary>His star stands in a ring below the ball of the foot. Grooves run round it, each with light on its far wall.</summary>
    Stuff Tread(Vector3 at)
    {
        const float ball = 12.6f, apart = 3.4f;
        var (aside, up) = (MathF.Abs(at.X), at.Y - ball);
        var off = MathF.Sqrt(aside * aside + up * up);
        if (MathF.Sqrt(aside) + MathF.Sqrt(MathF.Abs(up)) < 1.7f) return _rubbed;
        if (off < 3.1f) return _groove;
        var toes = MathF.Max(0, at.Y - 14.4f) / 5.9f;
        if (off < 3.9f || aside > (3.1f + .1f * at.Y) * MathF.Sqrt(MathF.Max(0, 1 - toes * toes)) || at.Y < 1) return _sole;
        var cut = (at.Y + aside * .7f) / apart % 1;
        return cut < .36f ? _groove : cut < .5f ? _rubbed : _tread;
    }
}

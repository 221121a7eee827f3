using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

sealed partial class Flourish
{
    /// <summary>The bolster comes down in a wide arc, and where it lands light bursts out of the ground.</summary>
    void Impact(SKCanvas c)
    {
        CloudTrack.Draw(c, new Ribbon(Curve.Points("60,200 200,252 417,177 549,-70 507,-366 265,-543 20,-560"), Ribbon.Widths(34, 36, 32, 27, 22, 17, 10)));
        foreach (var (x, y, turn, size) in new[] { (530f, -20f, 104f, 1.6f), (540, -290, 70, 1.4f), (330, -520, 36, 1.15f) })
            c.Move(x, y, () => LeapingSheep.Draw(c), size, turn);
        Sparks(c, Gold, (380, 250, 18), (440, 60, 13), (610, 90, 15), (470, -170, 13), (640, -170, 17), (440, -490, 15), (200, -590, 13));
        OnGround(c, () =>
        {
            c.Spot(0, 0, 176, 30, Gold.Light.Mix(Tone.White, .4f), .2f);
            c.Spot(0, 0, 150, 20, Tone.White.Fade(.9f), .4f);
            Blaze(c, Gold, [.. new[] { (-78f, 120f), (-60, 170), (-43, 190), (-25, 226), (28, 190), (44, 190), (61, 244), (79, 160) }.Select(static ray =>
            {
                var (from, to) = (Around(0, 0, 20, 180 - ray.Item1), Around(0, 0, ray.Item2, 180 - ray.Item1));
                return (FormattableString.Invariant($"{from.X},{from.Y} {to.X * .6f},{to.Y * .6f} {to.X},{to.Y}"), 20f);
            })]);
        });
    }

    /// <summary>Dust flies up on both sides of the bolster, whose lower edge sinks into it.</summary>
    void Dust(SKCanvas c) => OnGround(c, () =>
    {
        var violet = Shades.Of(Tone.Hex("B8A4F0"));
        // to the left it would hide the toes of who strikes
        using var dust = new (float X, float Y, float Radius)[]
        {
            (-102, -4, 8), (-86, -8, 13), (-62, -13, 19), (-40, -5, 15), (-18, 0, 14), (6, 3, 13), (28, -2, 16), (50, -7, 17), (76, -17, 26), (114, -14, 21),
            (142, -8, 14), (164, -4, 8),
        }.Select(static puff => Geo.Disc(puff.X, puff.Y, puff.Radius)).United();
        c.Line(dust, violet.Base, 3);
        c.Fill(dust, Tone.White);
        c.Crescent(dust, new(-3, -9), violet.Base.Mix(Tone.White, .5f));
    });

    /// <summary>Paints round the place where the bolster strikes, with the floor to the right and down towards us.</summary>
    static void OnGround(SKCanvas c, Action paint)
    {
        c.Save();
        c.Concat(new SKMatrix(.574f, -.819f, -168, .819f, .574f, 284, 0, 0, 1));
        paint();
        c.Restore();
    }
}

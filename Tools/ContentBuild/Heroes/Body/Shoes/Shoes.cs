using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// A pair of shoes, seen from a little above, so that toes lie lower than heels. The ankle is at 0,0 and the toes are on the right: one foot points
/// aside, and the other one more towards the viewer.
/// </summary>
/// <param name="sock">its colour at the ankle, if there is one</param>
/// <param name="covered">trousers hang over the laces</param>
sealed class Shoes(Costume wear, SKColor? sock, bool covered = false)
{
    /// <summary>How far below the ankle the ground is.</summary>
    public const float Height = 54;

    /// <summary>How narrow shoes are that were made to measure.</summary>
    const float Elegant = .86f;

    /// <summary>An opening below the ankle.</summary>
    const string Low = "-17,-11! 0,-5 16,-11!";

    /// <param name="aside">the foot without weight, which points outwards</param>
    public void Draw(SKCanvas c, bool aside)
    {
        var last = aside ? ShoeLast.Aside : ShoeLast.Ahead;
        var parts = new ShoeParts(c, last, wear);
        c.Save();
        // as low as we look at it, its toes lie only a little below its heel
        if (aside) c.Skew(0, -.12f);
        if (wear.Shoes == ShoeKind.Buttoned) c.Scale(Elegant, 1);
        if (wear.HasHeels) parts.Heel();
        else parts.Flat();
        switch (wear.Shoes)
        {
            case ShoeKind.Boot: Boot(c, parts); break;
            case ShoeKind.Buckled: Buckled(parts); break;
            case ShoeKind.Buttoned: Buttoned(c, parts); break;
            case ShoeKind.Boxing: Boxing(c, parts); break;
            case ShoeKind.Slipper: Slipper(c, last, parts); break;
            case ShoeKind.Loafer when sock == null: Derby(parts); break;
            case ShoeKind.Loafer: Loafer(c, last, parts); break;
            default: Sneaker(c, last, parts); break;
        }
        c.Restore();
    }

    void Sneaker(SKCanvas c, ShoeLast last, ShoeParts parts)
    {
        parts.Upper(Low, () =>
        {
            parts.Counter();
            parts.Cap();
        });
        Laces(parts, 10, .2f, .7f, 4);
        if (covered) return;
        var (x, y) = (last.Throat.X, last.Throat.Y);
        c.Part($"{x - 11},{y - 13}! {x},{y - 17} {x + 11},{y - 13}! {x + 10},{y + 3} {x},{y + 6} {x - 10},{y + 3}", Shades.Of(wear.ShoeColor), .5f);
        parts.Bow(x + 1, y + 7);
    }

    void Boot(SKCanvas c, ShoeParts parts)
    {
        parts.Upper("-23,-68! 23,-68! 21,-34 16,-8", parts.Seams, left: "-16,-8 -21,-34");
        parts.LaceUp(.14f, 6);
        c.Part($"-26,-77! 0,-70 26,-77! 25,-57! 0,-49 -25,-57!", Shades.Of(wear.ShoeColor.Mix(Tone.White, .22f)), .6f);
    }

    /// <summary>Slim, and held by straps in place of laces.</summary>
    static void Buckled(ShoeParts parts)
    {
        parts.Upper("-22,-82! -4,-76 3,-70! 9,-77 22,-82! 20,-44 16,-8", parts.Seams, left: "-16,-8 -20,-44");
        foreach (var (y, half) in new[] { (-58, 21), (-28, 18.5f), (2, 19) }) parts.Strap(0, y, half);
    }

    /// <summary>Made to measure, with a row of buttons at the side, and open in front above a bow.</summary>
    void Buttoned(SKCanvas c, ShoeParts parts)
    {
        parts.Upper("-23,-70! -8,-66 1,-50! 10,-66 23,-70! 19,-36 16,-8", () =>
        {
            parts.Seams();
            using var front = Curve.Open($"1,-50! 0,-20 -14,8 -24,30");
            parts.Seam(front);
        }, left: "-16,-8 -19,-36");
        foreach (var (x, y) in new[] { (-10, -44), (-9, -31), (-10, -18), (-14, -5) })
        {
            using var button = Geo.Disc(x, y, 3);
            c.Part(button, Shades.Brass, 1.2f, 0);
        }
        parts.Bow(1, -49);
    }

    /// <summary>Soft and high, so that it creases at the ankle, with a padded collar round the shin, and laced to the top.</summary>
    void Boxing(SKCanvas c, ShoeParts parts)
    {
        var leather = Shades.Of(wear.ShoeColor);
        parts.Upper("-22,-62! 0,-56 22,-62! 19,-34 16,-8", () =>
        {
            parts.Cap();
            foreach (var y in new[] { -42, -33 }) c.Trace($"-40,{y}! 0,{y + 6} 40,{y}!", Tone.Paper, 4);
            c.Stroke($"-15,-50 -14,-26 -13,-6", 4.4f, Tone.White.Thin(.6f), .4f);
            foreach (var (y, reach) in new[] { (-14, -2), (-5, 3), (5, -6) })
                c.Stroke($"-22,{y - 2} {reach - 10},{y + 4} {reach},{y + 2}", 3.4f, leather.Line.Thin(.75f), .2f);
        }, left: "-16,-8 -19,-34");
        using (var collar = Curve.Closed($"-22,-67! 0,-60 22,-67! 25,-61 23,-54! 0,-47 -23,-54! -25,-61"))
        {
            c.Part(collar, Shades.Of(Tone.Gold), 2.6f, .6f);
            c.Inside(collar, () =>
            {
                foreach (var x in new[] { -18, -10, 16 }) c.Stroke($"{x},-68 {x + 1},-58 {x},-48", 2.4f, Shades.Of(Tone.Gold).Shade, .5f, .3f);
            });
        }
        parts.LaceUp(.04f, 7);
    }

    /// <summary>For whoever got up only just now: a hare of felt, with wool round the ankle.</summary>
    void Slipper(SKCanvas c, ShoeLast last, ShoeParts parts)
    {
        parts.Upper("-19,-4 0,2 18,-4", () => { });
        var wool = Shades.Of(Tone.Paper);
        var curls = new[] { (-19, 1, 9), (19, 0, 9), (-10, 6, 10), (10, 6, 10), (0, 8, 10) };
        foreach (var grown in new[] { 2.6f, 0 })
            foreach (var (x, y, r) in curls)
            {
                using var curl = Geo.Disc(x, y, r + grown);
                c.Fill(curl, grown > 0 ? wool.Line : wool.Base);
            }
        var (toes, across, felt) = (Curve.Points(last.Instep)[^1] + new SKPoint(2, 11), last.Across, Shades.Of(wear.ShoeColor));
        var back = (last.Throat - toes).Unit();
        foreach (var way in new[] { -1, 1 })
        {
            var (eye, root) = (toes + across.Times(way * 7), toes + across.Times(way * 8) + back.Times(9));
            c.Stroke($"{eye.X - 4},{eye.Y} {eye.X},{eye.Y + 3} {eye.X + 4},{eye.Y}", 2.8f, felt.Line, end: .6f);
            using var ear = new Ribbon([root, root + back.Times(10) + across.Times(way * 5), root + back.Times(14) + across.Times(way * 15)],
                t => 5.6f * MathF.Sqrt(MathF.Max(0, MathF.Sin((.12f + .88f * t) * MathF.PI)))).Outline;
            c.Part(ear, felt with { Base = felt.Light }, 2, .3f);
        }
    }

    /// <summary>For under trousers.</summary>
    void Derby(ShoeParts parts)
    {
        parts.Upper(Low, parts.Seams);
        Laces(parts, 8, .16f, .58f, 3);
    }

    /// <summary>Cut low, with a strap over the instep.</summary>
    void Loafer(SKCanvas c, ShoeLast last, ShoeParts parts)
    {
        var aside = last == ShoeLast.Aside;
        using var lining = Curve.Closed("-16,-3! -2,2 16,-5! 22,14 16,30 -2,30 -16,14");
        c.Part(lining, Shades.Of(wear.ShoeColor.Mix(Tone.Night, .8f)), 2.6f, 0);
        var stocking = Shades.Of(sock ?? default);
        using var foot = Curve.Closed(aside ? "-10,-14! 10,-14! 17,4 34,22 10,34 -11,16" : "-10,-14! 10,-14! 15,4 20,28 2,34 -14,24");
        // it comes out of the shin without a border
        c.Fill(foot, new SKPoint(0, -14), new SKPoint(0, 4), stocking.Base.WithAlpha(0), stocking.Base);
        parts.Upper(aside ? "-17,-2 -11,2 -5,18 14,30 30,28 26,12 15,-1" : "-17,-2 -12,2 -11,20 1,31 14,20 13,2 16,-2", () => { });
        parts.Strap(aside ? 3 : 0, 9, aside ? 22 : 19);
    }

    /// <summary>Over the instep, or as much of it as the trousers leave free.</summary>
    void Laces(ShoeParts parts, float reach, float from, float to, int count)
    {
        if (covered) parts.Laces(reach * .8f, .44f, .9f, 4, inwards: 5);
        else parts.Laces(reach, from, to, count);
    }
}

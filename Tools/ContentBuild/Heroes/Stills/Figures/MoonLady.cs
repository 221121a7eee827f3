/*
 * Paints the seated lady in pieces for the caller to stack: both sleeves, the trunk and the lap.
 * Leaning, Lifted and Trunk pass their outlines to Silk, which gives the cloth one look, and add
 * lining, neck bands or sash around that call. Lap builds two legs and two feet through Leg and
 * Foot, from far to near. Many outlines are repeated in part as hems or as knee and hem points, so
 * a change to an outline has to be carried over to the arguments beside it.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Yue sits on the crescent and leans on one hand.</summary>
static class MoonLady
{
    static readonly Shades _silk = Shades.Of(Tone.Hex("B49CF0")), _lining = Shades.Of(Tone.Hex("F07A9E")), _gold = Shades.Of(Tone.Hex("F0B850"));

    /// <summary>The arm on which she leans: a sleeve from the shoulder that opens round the hand and lies on the moon.</summary>
    public static void Leaning(SKCanvas c)
    {
        // The lining is larger than the opening of the sleeve and goes on first. The silk then
        // covers its border, and it shows through the notch around 240,862.
        using var inside = Curve.Closed($"180,850! 300,850! 330,930 324,1010! 240,1030 140,1020! 150,930");
        c.Shaped(inside, _lining, () => c.Fill(inside, new SKPoint(0, 860), new SKPoint(0, 1030), Tone.Hex("8A3A7A"), Tone.Hex("F08AA8")));
        Silk(c, $@"356,530! 300,556 262,640 214,770 140,900 92,1030! 140,1052 182,1040! 178,960 196,880 240,862 284,884 306,960 300,1044! 340,1050 384,1024!
            366,900 350,780 362,620",
            [$"330,570 280,690 206,880", $"344,640 330,780 330,1000", $"318,560 240,730 140,1000", $"350,760 356,880 362,1000"],
            $"92,1030! 140,1052 182,1040! 178,960 196,880 240,862 284,884 306,960 300,1044! 340,1050 384,1024!", (262, 790, 15), (316, 700, 10),
                (170, 920, 12));
    }

    /// <summary>The arm with the staff; the night wind carries the end of its sleeve.</summary>
    public static void Lifted(SKCanvas c)
    {
        Silk(c, $@"470,526! 540,556 596,622 650,628 708,576! 736,600 758,640! 800,700 850,760 906,800! 850,842 800,826 730,858 660,826 610,842!
            572,770 520,700 490,640", [$"600,650 650,720 670,820", $"650,650 710,730 740,850", $"700,630 770,720 830,830", $"540,600 580,680 612,720"],
            $"906,800! 850,842 800,826 730,858 660,826 610,842!", (812, 790, 16), (690, 790, 20), (748, 740, 10), (640, 770, 9));
        // The cuff lies over the silk at the wrist end, so it has to follow the sleeve.
        using var cuff = Curve.Closed($"704,572! 740,596 764,644! 792,690! 768,690 724,640");
        c.Shaped(cuff, _lining, () => c.Fill(cuff, Tone.Hex("FF9AB8"), Tone.Hex("C8487A")));
    }

    /// <summary>A piece of her robe: white where the moon shines on it, violet towards its hem.</summary>
    static void Silk(SKCanvas c, FormattableString outline, FormattableString[] folds, FormattableString hem, params (float X, float Y, float Radius)[] stars)
    {
        // Builds a piece in a fixed order: colour, folds, gold hem, stars. The stars may be left
        // out, as Trunk does, and the last loop then paints nothing.
        using var cloth = Curve.Closed(outline);
        c.Shaped(cloth, _silk, () =>
        {
            c.Fill(cloth, Tone.Hex("F8F0FF"), Tone.Hex("D4C0FA"), Tone.Hex("9C7CE0"));
            foreach (var fold in folds) c.Crease(_silk, 20, fold);
            c.Trace(hem, _gold.Base, 17);
            foreach (var (x, y, r) in stars)
            {
                using var star = Geo.Star(x, y, r, 4, .34f);
                c.Fill(star, Tone.Hex("FFF6C8"));
            }
        });
    }

    /// <summary>The robe is crossed on the chest and held by a broad sash.</summary>
    public static void Trunk(SKCanvas c)
    {
        using var under = Curve.Closed($"376,512! 412,536 450,512! 470,560 412,660 366,560");
        c.Shaped(under, _silk, () => c.Fill(under, Tone.Hex("FFFFFF"), Tone.Hex("D8C8F8")));
        // The robe ends at y 740 with its hem at 746; the sash, which starts at about 722, is
        // painted later and covers both.
        Silk(c, $"374,516! 330,544 306,600 346,690 380,740! 508,740! 520,680 526,600 500,548 448,512! 412,590", [$"330,600 372,680 400,740",
            $"510,600 496,680 470,740"],
            $"380,746! 508,746!");
        // Two bands cross on the chest, each a dark stroke with a lighter one on top. The lighter
        // is 16 narrower (42 and 26, 46 and 30), so about 8 of the dark shows on each side. The
        // second pair lies over the first, so the order of the rows decides which side of the robe
        // is in front.
        foreach (var (line, color, width) in new (FormattableString, string, float)[]
        {
            ($"444,494 464,590 396,742", "3A2A78", 42), ($"444,494 460,590 392,742", "FF9AB8", 26), ($"384,494 380,590 470,742", "3A2A78", 46),
            ($"384,494 376,590 462,742", "FFFFFF", 30),
        })
            c.Stroke(line, width, Tone.Hex(color), .6f, .4f);
        var sash = Shades.Of(Tone.Hex("D8487E"));
        using var obi = Curve.Closed($"372,722! 440,738 514,720! 522,770 534,826! 450,850 366,826! 366,770");
        c.Shaped(obi, sash, () =>
        {
            c.Fill(obi, Tone.Hex("FF86A8"), Tone.Hex("C83A78"), Tone.Hex("7A2468"));
            foreach (var y in new[] { 740, 822 }) c.Trace($"360,{y} 446,{y + 18} 540,{y - 4}", Tone.Hex("FFE08A"), 7);
            c.Crease(sash, 14, $"366,770 420,790 470,782");
        });
        // The cord goes over the finished sash, and the gold disc over the cord, which passes just
        // below the disc's centre.
        c.Cord($"366,776 446,796 528,772", _gold, 17, 10);
        using var moon = Geo.Disc(446, 792, 21);
        c.Shaped(moon, _gold, () => c.Fill(moon, Tone.Hex("FFF8D0"), Tone.Hex("FFC84A")));
    }

    /// <summary>She sits: the cloth lies on both thighs, breaks at the knees and falls to the feet.</summary>
    public static void Lap(SKCanvas c)
    {
        var (cloth, shoe) = (Shades.Of(Tone.Hex("4E40A0")), Shades.Of(Tone.Hex("F4ECFF")));
        // Far foot, far leg, near foot, near leg: each leg hides the top of its foot under the
        // hem, and the near pair overlaps the far one.
        Foot(c, shoe, 830, 1180);
        Leg(c, cloth.Far, $"500,820! 660,840 800,862 866,906 886,990 900,1190! 850,1204 800,1190 750,1200! 740,1040 680,950 500,930!",
            new(510, 830), new(862, 912), new(700, 900), new(896, 1196), new(756, 1198));
        Foot(c, shoe, 700, 1220);
        Leg(c, cloth, $@"376,812! 440,834 526,812! 640,850 740,892 792,948 800,1050 812,1238! 756,1254 700,1240 640,1256 590,1240!
            624,1110 600,1030 500,1000 400,984 352,930 356,860",
            new(480, 826), new(790, 946), new(624, 1010), new(808, 1242), new(596, 1246));
    }

    /// <summary>Pleats run along the thigh from the waist, over the knee, and down.</summary>
    static void Leg(SKCanvas c, Shades cloth, FormattableString outline, SKPoint waist, SKPoint kneeTop, SKPoint kneeLow, SKPoint hemFar, SKPoint hemNear)
    {
        using var leg = Curve.Closed(outline);
        c.Shaped(leg, cloth, () =>
        {
            // The middle of the knee fold, nearer to its upper end. For the near leg it is about
            // 724,972, so the colours run from y 882 down to the hem at 1242.
            var knee = Curve.Mix(kneeTop, kneeLow, .4f);
            c.Fill(leg, new SKPoint(0, knee.Y - 90), new SKPoint(0, hemFar.Y), cloth.Base.Mix(cloth.Light, .26f), cloth.Base, Tone.Hex("8464D4"));
            // the plane below the knee lies in the shade of the lap
            using (var below = Curve.Closed($@"{kneeTop.X + 30},{kneeTop.Y}! {knee.X},{knee.Y + 26} {kneeLow.X},{kneeLow.Y + 20}!
                {kneeLow.X - 20},{knee.Y + 130} {knee.X},{knee.Y + 100} {kneeTop.X + 30},{knee.Y + 150}!"))
                c.Fill(below, new SKPoint(0, knee.Y), new SKPoint(0, knee.Y + 140), cloth.Line.Fade(.75f), cloth.Line.Fade(0));
            for (var i = 0; i < 6; i++)
            {
                // The half step keeps the six pleats off the edges of the cloth: share runs from
                // .083 to .917.
                var share = (i + .5f) / 6;
                var (top, bend, hem) = (waist + new SKPoint(-70 * share, 34 * share), Curve.Mix(kneeTop, kneeLow, share), Curve.Mix(hemFar, hemNear, share));
                // Two helper points close to the knee, 82% of the way to it and 16% beyond it,
                // keep the bend tight, so the pleat runs almost straight on both sides.
                var (before, after) = (Curve.Mix(top, bend, .82f), Curve.Mix(bend, hem, .16f));
                c.Crease(cloth, 15, $"{top.X},{top.Y} {before.X},{before.Y - 6} {bend.X},{bend.Y} {after.X},{after.Y}");
                // The second crease starts again at the bend and repeats the first one's last
                // stretch, so the pleat does not break at the knee. It ends 10 below the hem line
                // to reach the edge of the cloth.
                c.Crease(cloth, 24, $"{bend.X},{bend.Y} {after.X},{after.Y} {hem.X},{hem.Y + 10}");
                c.Trace($"{top.X + 8},{top.Y} {before.X + 8},{before.Y - 14} {bend.X + 8},{bend.Y - 2} {after.X + 9},{after.Y} {hem.X + 12},{hem.Y + 10}",
                    Tone.Hex("B49CF0").Fade(.55f), 2.6f);
            }
            foreach (var (x, y, r) in new[] { (.2f, .72f, 13f), (.5f, .86f, 9), (.76f, .64f, 10), (.36f, .5f, 7) })
            {
                // Here y is the share of the way from knee to hem, and x the share across the leg,
                // so the stars stay on the cloth when the points move. For the near leg, .2 and
                // .72 give about 763,1163.
                var at = Curve.Mix(Curve.Mix(kneeTop, hemFar, y), Curve.Mix(kneeLow, hemNear, y), x);
                using var star = Geo.Star(at.X, at.Y, r, 4, .34f);
                c.Fill(star, Tone.Hex("FFE9A8"));
            }
        });
    }

    /// <summary>A foot that hangs, its toes down.</summary>
    static void Foot(SKCanvas c, Shades shoe, float x, float y) => c.Move(x, y, () =>
    {
        // The origin is near the ankle. The outline starts 30 above it, and in Lap that part ends
        // up under the hem.
        using var foot = Curve.Closed($"-30,-30! 36,-30! 40,16 62,46 92,74 94,92 70,98 26,82 -14,56 -32,20");
        c.Shaped(foot, shoe, () =>
        {
            c.Stroke($"-24,30 20,70 84,92", 26, shoe.Shade, .5f, .4f);
            c.Stroke($"22,0 44,38 78,70", 7, shoe.Light, .5f, .2f);
            c.Trace($"-40,2! 4,16 48,4!", Tone.Hex("FFE08A"), 7);
        });
    });
}

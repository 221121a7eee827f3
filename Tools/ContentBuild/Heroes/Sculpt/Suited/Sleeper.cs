using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Nemu asleep on her side, her knees drawn up and her pillow in her arms. Soft cloth in soft cloth is drawn flat.</summary>
sealed class Sleeper : Statue
{
    public override Vector3 Eyes => default;
    public override Action<SKCanvas>[] Drawn => [Legs, Gown, Blanket.Draw, Pillow, Arm];
    public override void Build(Sculpture clay) { }

    static readonly Shades _silk = Shades.Of(Tone.Hex("B898F0")), _sleeve = Shades.Of(Tone.Hex("D0BAFA")),
        _hose = Shades.Of(Tone.Hex("FFF6F4")) with { Shade = Tone.Hex("E8C8EE") },
        _stripe = Shades.Of(Tone.Hex("F88ABC")), _felt = Shades.Of(Tone.Hex("F0A0D0")),
        _sole = Shades.Of(Tone.Hex("FFF0FA")) with { Shade = Tone.Hex("DCB4E4") },
        _skin = Shades.Skin(Tone.Hex("FFECF2")) with { Shade = Tone.Hex("FFD2DC"), Light = Tone.Hex("FFE6EA") },
        _hand = _skin with { Shade = Tone.Hex("F4A4BC"), Light = Tone.Hex("FFF8FA") };

    static readonly Shades _quilt = Shades.Of(Tone.Hex("FFE9B8")) with { Shade = Tone.Hex("DCBCE0"), Line = Tone.Hex("8A5A9A") };

    static readonly SKColor _night = Tone.Hex("4A2EA8");

    static void Legs(SKCanvas c)
    {
        Shin(c);
        c.Thigh(_hose, "730,976 540,1044 316,1076", sock => Stripes(c, sock), 96, 92, 80);
        Knee(c);
    }

    /// <summary>The stocking runs on round it without a break, and its stripes meet in the bend.</summary>
    static void Knee(SKCanvas c)
    {
        using var knee = Geo.Disc(308, 1094, 74);
        using var outer = Curve.Poly(200, 980, 350, 980, 356, 1154, 330, 1220, 200, 1220);
        c.Inside(outer, () => c.Inside(knee, () =>
        {
            c.Fill(knee, _hose.Shade);
            c.Trace($"372,996 322,1090 350,1196", _stripe.Base, 28);
            c.Trace($"312,990 262,1090 296,1196", _stripe.Base, 28);
            c.Layer(SKBlendMode.SrcOver, () => c.Spot(276, 1070, 44, 46, Tone.White.Fade(.55f), .1f), 6);
        }));
        // the bend of the knee runs on into its cap
        c.Layer(SKBlendMode.Multiply, () => c.Stroke($"480,1156 400,1162 350,1166 304,1154", 30, Tone.Hex("9A6CCC"), .2f, 0), 5);
        c.Stroke($"380,1149 346,1153 318,1150 296,1138", 4.6f, _hose.Line, .7f, 0);
    }

    /// <summary>From the knee back to the slipper.</summary>
    static void Shin(SKCanvas c)
    {
        c.Thigh(_hose, "304,1102 480,1176 668,1182", sock =>
        {
            Stripes(c, sock);
            // the thigh lies on it
            c.Layer(SKBlendMode.Multiply, () => c.Trace($"300,1120 420,1120 560,1106 700,1090", Tone.Hex("8A64C4"), 84), 6);
        }, 78, 74, 36);
        c.Move(4, 52, () => Slipper(c, _felt));
    }

    /// <summary>She lies on her insteps, so that the soles look up.</summary>
    static void Slipper(SKCanvas c, Shades felt)
    {
        using var slipper = Curve.Closed($"664,1080! 680,1046 716,1030 752,1040 796,1062 846,1064 888,1088 896,1128 866,1160 800,1174 730,1184 668,1180!");
        c.Shaped(slipper, felt, () =>
        {
            c.Crescent(slipper, new(-6, -22), felt.Shade);
            Pull(c, felt, $"716,1176 728,1152 722,1128");
            Pull(c, felt, $"748,1176 756,1156 752,1136");
            using var sole = Curve.Closed($"676,1052 700,1024 740,1024 796,1050 850,1052 896,1080 904,1112 872,1116 826,1102 782,1104 736,1092 696,1096");
            c.Part(sole, _sole, 4);
            // patches of felt below heel and ball
            foreach (var at in new FormattableString[] { $"712,1058 726,1042 750,1046 760,1064 744,1080 720,1078",
                $"806,1074 834,1064 862,1072 876,1090 848,1096 820,1088" })
            {
                using var patch = Curve.Closed(at);
                c.Part(patch, felt, 3);
            }
        });
        Wool(c, (692, 1040, 19), (676, 1064, 21), (666, 1092, 22), (662, 1122, 22), (664, 1152, 21), (674, 1180, 19));
    }

    static void Stripes(SKCanvas c, Ribbon sock)
    {
        for (var from = .02f; from < .82f; from += .15f)
        {
            Ring(from, -1.1f, _stripe.Base);
            Ring(from, .3f, _stripe.Shade);
        }

        // round the limb, each bends towards the knee
        void Ring(float from, float edge, SKColor tone)
        {
            const int steps = 16;
            SKPoint At(float along, int i)
            {
                var across = (edge + (1.1f - edge) * i / steps) * sock.DarkEdge;
                return sock.Point(along + .09f * (1 - across * across), across);
            }
            using var ring = Geo.Poly(0, [.. Enumerable.Range(0, steps + 1).Select(i => At(from, i)),
                .. Enumerable.Range(0, steps + 1).Select(i => At(from + .07f, steps - i))]);
            c.Fill(ring, tone);
        }
    }

    /// <summary>It falls in at the waist, lies close on the hip, and ends at the knee.</summary>
    static void Gown(SKCanvas c)
    {
        using var gown = Curve.Closed($@"490,590! 540,540 600,556 650,604 680,660 694,716 716,758 786,800 832,872 836,956 812,1034 764,1086!
            680,1104 590,1112 540,1112! 500,1090 470,1040 450,970! 450,900 536,800 510,700");
        c.Shaped(gown, _silk, () =>
        {
            c.Fill(gown, new SKPoint(760, 560), new SKPoint(640, 1090), Tone.Hex("A892F4"), Tone.Hex("9478E8"), Tone.Hex("8664DC"));
            // the back ends at the waist, the hip is round, and below it lies the thigh
            c.Stroke($"686,742 676,790 640,820", 50, _night.Fade(.6f), .3f, .05f);
            c.Spot(786, 840, 76, 84, Tone.White.Fade(.3f), .1f);
            c.Crease(_silk, 22, $"696,760 742,850 690,920 560,968");
            foreach (var (x, y, r) in new[] { (664f, 640f, 13f), (730, 760, 15), (820, 800, 17), (760, 870, 15), (826, 900, 17), (690, 860, 13), (640, 960, 15),
                (780, 980, 18), (700, 1040, 15), (620, 880, 11), (836, 990, 13), (600, 1082, 17), (520, 1046, 13), (440, 1110, 16),
                (372, 1060, 13), (536, 1128, 11) })
            {
                using var star = Geo.Star(x, y, r, 5, .54f, 2);
                c.Fill(star, Tone.Hex("FFE25A"));
            }
            foreach (var fold in new FormattableString[] { $"700,758 764,800 800,856", $"690,764 736,824 740,892", $"470,960 560,990 660,1040" })
                Pull(c, _silk, fold);
            // the thigh is round, too, and dark where it lies on the shin
            c.Spot(540, 1040, 190, 36, Tone.White.Fade(.34f), .1f);
            c.Layer(SKBlendMode.Multiply, () => c.Trace($"790,1080 680,1108 540,1116", Tone.Hex("9A7AD8"), 50), 7);
            // in the bend of the hip its cloth gathers
            foreach (var fold in new FormattableString[] { $"812,1010 730,1010 640,982", $"790,1058 716,1050 640,1026" }) Pull(c, _silk, fold);
            using var sash = new Ribbon(Curve.Points($"560,836 650,796 704,738"), Ribbon.Widths(22, 20, 17)).Outline;
            c.Part(sash, _felt, 5);
        });
        // its bow lies on her hip
        c.Move(744, 768, () => c.Move(-742, -710, () => Bow(c)), .74f, 38);
    }

    static void Bow(SKCanvas c)
    {
        foreach (var loop in new FormattableString[] { $"738,712! 770,736 800,774 790,806! 776,792 768,802! 752,766",
            $"738,712! 772,726 822,738 846,768! 826,768 820,784! 776,756",
            $"738,706! 744,656 776,636 800,658 792,694", $"740,710! 784,676 828,678 836,708 806,728" })
        {
            using var ribbon = Curve.Closed(loop);
            c.Shaped(ribbon, _felt, () => c.Crescent(ribbon, new(-5, -7), _felt.Shade));
        }
        using var knot = Geo.Disc(742, 710, 17);
        c.Shaped(knot, _felt, static () => { });
    }

    /// <summary>What she fights with by day is what she sleeps on; it gives way to her head and her arm.</summary>
    static void Pillow(SKCanvas c)
    {
        // its corners stand off, as it is stuffed full
        using var pillow = Curve.Closed($@"34,544! 74,562 150,556 256,560 330,590 430,600 520,572 604,540! 616,640 640,750 636,850 624,900 586,950! 530,988
            430,1026 310,1048 170,1048 92,1030 34,1046! 36,1004 14,900 8,790 14,660 36,590");
        // where she lies on it, none of that is seen
        using (var free = Curve.Poly(-80, 400, 420, 400, 420, 760, 700, 760, 700, 1200, -80, 1200)) c.Inside(free, () => Ruffle.Draw(c, pillow));
        c.Shaped(pillow, _quilt, () =>
        {
            c.Fill(pillow, new SKPoint(400, 560), new SKPoint(160, 1050), Tone.Hex("FFFDF4"), Tone.Hex("FFF8E4"), Tone.Hex("FFF0DC"), Tone.Hex("F0DCF4"));
            c.Move(316, 780, () => Patchwork.Draw(c), turn: -5);
            // it is sunk in under the cheek, and drawn from there and from her hand
            c.Spot(330, 620, 300, 80, Tone.Hex("A05A98").Fade(.5f), .3f);
            c.Spot(330, 604, 180, 36, Tone.Hex("A05A98").Fade(.4f), .2f);
            // where the cheek lies on it, it is dark
            c.Layer(SKBlendMode.Multiply, () => c.Trace($"224,520 276,592 344,630 420,634", Tone.Hex("C47AC0"), 44), 5);
            foreach (var fold in new FormattableString[] { $"30,1036 100,970 190,926", $"580,940 530,944 460,956", $"40,534 84,640 76,720",
                $"300,610 262,672 214,706", $"346,630 350,700 372,760", $"392,634 424,690 470,724",
                $"480,716 430,722 388,748", $"484,786 432,784 376,802",
                $"166,900 110,890 60,858", $"180,944 160,966 128,982", $"58,772 44,812 40,860", $"130,798 146,824 150,856" })
                Pull(c, _quilt, fold);
            // round the dent it bulges, and catches the light
            c.Layer(SKBlendMode.SoftLight, () => c.Spot(236, 770, 170, 130, Tone.White.Fade(.9f), .1f), 20);
            c.Layer(SKBlendMode.SrcOver, () => c.Stroke($"140,640 250,704 360,742 500,716", 34, Tone.White.Fade(.8f), .5f, 0), 8);
            // her arm lies on it, and throws its shadow
            c.Layer(SKBlendMode.Multiply, () => c.Trace($"596,690 620,790 620,894 556,922 440,918 300,908", Tone.Hex("C8A4D8"), 150), 5);
            // it sinks in below her forearm
            c.Layer(SKBlendMode.Multiply, () => c.Stroke($"310,926 440,950 560,960 650,944", 62, Tone.Hex("9A5CB8"), .7f, .3f), 6);
            c.Layer(SKBlendMode.Multiply, () => c.Line(pillow, Tone.Hex("B496E8").Fade(.7f), 84), 24);
            c.Line(pillow, Tone.Hex("8A62D8"), 15);
            c.Line(pillow, Tone.Hex("C8A8FF"), 5);
        });
        c.Move(118, 940, () =>
        {
            using var star = Geo.Star(0, 0, 50, 5, .54f, 10);
            c.Shaped(star, _felt, () => c.Fill(star, Tone.Hex("FFF6D0"), Tone.Hex("FFD46A"), Tone.Hex("F09A5A")));
            using var seam = Geo.Star(0, 0, 37, 5, .54f, 8);
            c.Line(seam, Tone.White.Fade(.8f), 3);
        }, turn: -16);
    }

    /// <summary>A fold that is deepest where something pulls at the cloth, and runs out from there.</summary>
    /// <param name="deep">1 in thin cloth</param>
    static void Pull(SKCanvas c, Shades cloth, FormattableString way, float deep = 1)
    {
        c.Layer(SKBlendMode.SrcOver, () => c.Stroke(way, 20 * deep, cloth.Shade.Fade(.8f), .14f, 0), 2.4f);
        c.Stroke(way, 4 * deep, cloth.Line.Fade(.55f), .1f, 0);
    }

    /// <summary>She holds the pillow, and lies on the other arm.</summary>
    static void Arm(SKCanvas c)
    {
        Hand(c, -1);
        // her cheek rests on the other arm, which lies along the pillow
        using var crook = Geo.Disc(420, 560, 50);
        c.Tube(_sleeve with { Base = Tone.Hex("DCCAFF") }, "420,560 330,606 240,650 184,678", crook,
            sleeve =>
            {
                c.Folds(sleeve, _sleeve, 13, (.8f, .98f, .2f));
                // it gives way to her cheek, which draws its cloth together
                c.Layer(SKBlendMode.Multiply, () => c.Trace($"216,520 250,578 300,612 360,626 430,620", Tone.Hex("A884DC"), 40), 1.6f);
                foreach (var fold in new FormattableString[] { $"262,600 228,626 204,632", $"296,620 266,650 244,660", $"334,630 316,656 290,676" })
                    Pull(c, _sleeve, fold, 1.3f);
            },
            72, 70, 62, 50);
        c.Move(190, 676, () => c.Move(-344, -886, () =>
        {
            Hand(c, 1);
            Wool(c, (344, 836, 22), (334, 858, 25), (330, 886, 26), (334, 912, 25), (346, 934, 20));
        }), .98f, -26);
        // its elbow presses into the pillow
        using var sleeve = Curve.Closed($@"530,610 590,590 646,626 676,700 700,790 728,880 700,926 650,946 560,952 440,944 336,934! 336,842! 430,838 480,842
            528,836! 486,796 464,738 476,676 500,636");
        c.Shaped(sleeve, _silk, () =>
        {
            c.Fill(sleeve, new SKPoint(560, 600), new SKPoint(620, 950), Tone.Hex("E4D4FF"), _silk.Base);
            c.Layer(SKBlendMode.SrcOver, () => c.Crescent(sleeve, new(-9, -12), _silk.Shade.Fade(.8f)), 7);
            // it gathers in the crook of her arm
            foreach (var fold in new FormattableString[] { $"516,832 560,812 620,816", $"514,838 572,848 632,878", $"510,842 546,872 564,908",
                $"470,716 528,690 600,696", $"468,738 530,744 600,776", $"352,868 392,874 440,866", $"352,914 396,904 452,912" })
                Pull(c, _silk, fold, 1.5f);
            // and hangs in a fold below the elbow
            Pull(c, _silk, $"716,850 690,900 628,924", 1.8f);
        });
        Wool(c, (344, 832, 22), (334, 856, 25), (330, 886, 26), (334, 914, 25), (346, 936, 20));
        Wool(c, (396, 620, 30), (424, 646, 32), (458, 660, 34), (494, 660, 34), (526, 642, 34), (548, 612, 32), (556, 576, 30), (546, 540, 28), (440, 606, 40),
            (486, 616, 42), (518, 586, 40));
    }

    /// <summary>It lies on the pillow, and draws the cloth together below its fingertips.</summary>
    /// <param name="side">1 if its thumb is on the left, else -1</param>
    static void Hand(SKCanvas c, int side)
    {
        // the other one lies too near the border
        if (side < 0)
            foreach (var fold in new FormattableString[] { $"240,862 200,838 146,836", $"222,896 176,902 120,884", $"240,926 200,946 160,980" })
                Pull(c, _quilt, fold, 1.7f);
        c.Move(347, 886, () =>
        {
            c.Scale(side, side < 0 ? 1.14f : 1);
            var hand = (side < 0 ? HandView.Of(HandShape.Cup, .9f) : HandView.Of(HandShape.Flat, 1)).Whole;
            c.Layer(SKBlendMode.Multiply, () => c.Move(5 * side, 4, () => c.Fill(hand.Shape, Tone.Hex("A878C4"))), 2);
            hand.Fill(c, _hand, true);
            c.Fill(hand.Lines, _skin.Line);
        }, 1.8f, side < 0 ? 90 : 108);
    }

    static void Wool(SKCanvas c, params (float X, float Y, float Radius)[] tufts)
    {
        foreach (var (x, y, r) in tufts)
        {
            using var tuft = Geo.Disc(x, y, r);
            c.Rim(tuft, Tone.Hex("5A4690"), 4.4f);
        }
        foreach (var (x, y, r) in tufts)
        {
            using var tuft = Geo.Disc(x, y, r);
            c.Fill(tuft, Tone.Hex("FBF6FF"));
        }
        // one fleece, in which only curls show
        foreach (var (x, y, r) in tufts)
        {
            c.Spot(x + r * .3f, y + r * .4f, r * .7f, r * .6f, Tone.Hex("D8C4F2").Fade(.7f), .1f);
            var turn = x * 7 + y * 3;
            c.Move(x, y, () => c.Stroke($"{-r * .45f},{r * .1f} {-r * .1f},{r * .4f} {r * .35f},{r * .1f}", 3.4f, Tone.Hex("B49CE0"), .5f, .1f),
                turn: turn % 70 - 35);
        }
    }
}

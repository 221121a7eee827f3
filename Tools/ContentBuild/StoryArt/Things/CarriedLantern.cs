using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>
/// A lantern in somebody's fist, laid on the finished picture with its light. So near to the flame hand and sleeve would burn out: both have their outlines
/// here, in pixels of their still.
/// </summary>
static class CarriedLantern
{
    const string Hand = "975,311 983,302 989,292 992,280 993,272 997,264 1008,261 1018,262 1027,266 1036,264 1045,256 1058,248 1072,245 1083,248 " +
        "1095,253 1103,260 1107,268 1108,278 1117,283 1124,292 1125,302 1121,312 1122,322 1124,330 1122,342 1114,351 1112,362 1107,373 1095,382 " +
        "1077,387 1047,392 1020,389 1000,375 975,350 966,325";

    const string Cuff = "960,323! 972,326 997,337 1013,347 1029,358! 1012,404! 990,398 963,385 937,366!";

    /// <summary>The lower side of the sleeve, which the flame lights.</summary>
    const string Below = "888,662! 897,662 909,656 921,645 931,633 938,621 948,603 959,578 968,552 973,522 980,483 991,450 1009,408! " +
        "985,448 972,482 964,520 957,548 946,573 932,598 920,617 902,640!";

    /// <summary>The edge of his jacket, which it reaches from below.</summary>
    const string Lit = "593,431! 599,494 602,575 605,679 609,864! 584,864 579,679 579,528";

    /// <summary>The hollows between the fingers, and what of each finger lies in their shade.</summary>
    static readonly (string Line, string Shade)[] _fingers =
    [
        ("1042,271 1060,266 1073,259", "1042,271! 1060,266 1073,259! 1075,264 1062,273 1048,277"),
        ("1069,298 1087,290 1103,280", "1069,298! 1087,290 1103,280 1117,284! 1114,290 1103,293 1088,300 1074,304"),
        ("1037,333 1062,333 1087,323 1115,316", "1037,333! 1062,333 1087,323 1121,314! 1121,322 1106,327 1088,333 1063,342 1046,341"),
        ("1038,362 1062,363 1080,357 1103,351", "1038,362! 1062,363 1080,357 1112,350! 1112,358 1098,363 1081,367 1062,372 1046,370"),
        ("1016,308 1027,312 1043,317 1058,323 1070,321 1074,310 1068,297", "1027,312! 1043,317 1058,323 1070,321 1074,310 1068,297! 1081,306 1080,320 1071,330 1056,331 1040,325"),
    ];

    static readonly SKPoint _ring = new(1064, 380);

    /// <param name="shine">brightens the picture round it</param>
    public static void Draw(SKCanvas c, Action shine)
    {
        using var hand = Curve.Closed(Hand);
        using var cuff = Curve.Closed(Cuff);
        using var fist = hand.Op(cuff, SKPathOp.Difference);
        c.Save();
        c.ClipPath(fist, SKClipOperation.Difference, true);
        shine();
        Sleeve(c);
        Lantern(c);
        c.Restore();
        Fist(c, fist);
    }

    /// <summary>The purple cloth would turn red.</summary>
    static void Sleeve(SKCanvas c)
    {
        using var sleeve = Curve.Poly(712, 466, 745, 462, 783, 467, 800, 472, 820, 484, 839, 499, 856, 478, 880, 450, 900, 425, 920, 395, 937, 367, 963, 387,
            990, 399, 1011, 404, 1003, 428, 993, 450, 982, 483, 975, 523, 970, 553, 960, 580, 947, 607, 937, 627, 930, 638, 920, 650, 910, 660, 895, 665,
            880, 660, 850, 650, 818, 636, 815, 603, 808, 577, 800, 550, 790, 530, 777, 513, 757, 495, 720, 473);
        c.Layer(SKBlendMode.Hue, () => c.Fill(sleeve, Tone.Hex("7A3CD0").Fade(.8f)), 1);
        using var lit = Curve.Closed(Lit);
        c.Layer(SKBlendMode.SrcOver, () => c.Fill(lit, Tone.Hex("FFC85C").Fade(.46f)), 1.4f);
        using var below = Curve.Closed(Below);
        c.Fill(below, Tone.Hex("FFD478"));
        c.Stroke($"874,659 895,665 911,660 921,650 931,637 938,624 948,606 960,580 969,553 975,523 982,484 993,451 1010,410", 3.4f, Tone.Hex("6A2448"), .4f, .5f);
    }

    /// <summary>Its own flame would burn out the brass that holds it.</summary>
    static void Lantern(SKCanvas c)
    {
        c.Layer(SKBlendMode.Screen, () => c.Glow(_ring.X, _ring.Y + 190, 250, Lamps.Warm.Fade(.35f)));
        c.Move(_ring.X, _ring.Y, () =>
        {
            StormLantern.Draw(c);
            c.Layer(SKBlendMode.Overlay, () => c.Spot(0, 100, 96, 110, Tone.Hex("FFA830").Fade(.7f), .3f));
            c.Layer(SKBlendMode.ColorDodge, () => c.Glow(0, 110, 60, Tone.Hex("70481C")));
            c.Layer(SKBlendMode.Screen, () => c.Glow(0, 112, 80, Tone.Hex("FFC860").Fade(.7f)));
        }, 1.92f);
    }

    /// <summary>It is lit from below.</summary>
    static void Fist(SKCanvas c, SKPath fist)
    {
        c.Inside(fist, () => c.Layer(SKBlendMode.Color, () => c.Fill(fist, Tone.Hex("F0B088").Fade(.5f))));
        c.Layer(SKBlendMode.Multiply, () =>
        {
            c.Fill(fist, Tone.Hex("FADCD0"), Tone.Hex("FFF0E6"), Tone.White);
            c.Inside(fist, () =>
            {
                foreach (var (line, shade) in _fingers)
                {
                    using var plane = Curve.Closed(shade);
                    c.Fill(plane, Tone.Hex("EAA898"));
                    c.Stroke($"{line}", 2.4f, Tone.Hex("90403C"), .5f, .5f);
                }
            });
            c.Line(fist, Tone.Hex("A05048"), 1.8f);
        });
    }
}

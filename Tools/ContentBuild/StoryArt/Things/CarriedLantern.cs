using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>
/// A lantern in somebody's fist, laid on the finished picture with its light. So near to the flame hand and sleeve would burn out: both have their outlines
/// here, in pixels of their still.
/// </summary>
static class CarriedLantern
{
    const string Hand = "1061,334 1071,334 1080,337 1089,337 1107,329 1116,327 1125,329 1136,336 1144,344 1146,358 1153,371 1152,378 1145,388 " +
        "1145,397 1142,407 1130,421 1122,429 1105,434 1079,437 1061,434 1054,428 1042,407 1038,387 1039,371 1046,359 1052,343";

    const string Cuff = "1000,400! 1027,376! 1042,388 1057,403 1069,419! 1064,436! 1030,470!";

    /// <summary>The lower side of the sleeve, which the flame lights.</summary>
    const string Below = "884,631! 897,631 911,624 926,609 951,584 971,561 986,538 998,512 1013,488 1044,452! " +
        "1007,481 991,504 978,530 962,554 938,576 912,602 896,616!";

    /// <summary>What his cape covers of the sleeve.</summary>
    const string Cape = "700,462! 748,481 776,491 801,506 825,530 846,556 860,581 869,611 873,634 873,660 870,704! 700,704!";

    /// <summary>The edge of his jacket, which it reaches from below.</summary>
    const string Lit = "593,431! 599,494 602,575 605,679 609,864! 584,864 579,679 579,528";

    /// <summary>The hollows between the fingers, and what of each finger lies in their shade.</summary>
    static readonly (string Line, string Shade)[] _fingers =
    [
        ("1092,345 1108,343 1125,338", "1093,346! 1108,343 1125,338 1141,341! 1142,348 1126,348 1110,351 1095,354!"),
        ("1111,365 1124,363 1138,359", "1112,365! 1124,363 1138,359 1149,365! 1149,371 1136,370 1124,372 1113,373!"),
        ("1077,392 1097,392 1115,388 1136,387", "1077,393! 1097,392 1115,388 1143,387! 1143,396 1128,396 1112,397 1096,401 1076,401!"),
        ("1078,414 1096,415 1111,410 1132,409", "1078,414! 1096,415 1111,410 1132,409! 1128,418 1112,418 1097,422 1077,421!"),
        ("1066,371 1080,376 1100,384 1108,381 1112,372", "1066,371! 1080,376 1100,384 1108,381 1112,372! 1117,379 1110,388 1098,390 1078,383!"),
    ];

    static readonly SKPoint _ring = new(1098.5f, 427);

    /// <param name="shine">brightens the picture round it</param>
    public static void Draw(SKCanvas c, Action shine)
    {
        using var hand = Curve.Closed(Hand);
        using var cuff = Curve.Closed(Cuff);
        using var fist = hand.Op(cuff, SKPathOp.Difference);
        c.Save();
        c.ClipPath(fist, SKClipOperation.Difference, true);
        shine();
        using var lit = Curve.Closed(Lit);
        c.Layer(SKBlendMode.SrcOver, () => c.Fill(lit, Tone.Hex("FFC85C").Fade(.46f)), 1.4f);
        using var cape = Curve.Closed(Cape);
        c.Save();
        c.ClipPath(cape, SKClipOperation.Difference, true);
        Sleeve(c);
        c.Restore();
        c.Stroke($"873,640 873.4,646 873.6,654", 2.4f, Tone.Hex("7A2050"), .3f, .3f);
        c.Stroke($"868.6,606 870,624 870.6,640 870.2,656", 2.8f, Tone.Hex("FFB63C"), .9f, .1f);
        Lantern(c);
        c.Restore();
        Fist(c, fist);
    }

    /// <summary>The purple cloth would turn red.</summary>
    static void Sleeve(SKCanvas c)
    {
        using var sleeve = Curve.Poly(712, 464, 750, 464, 787, 468, 810, 481, 840, 503, 861, 515, 880, 496, 905, 477, 929, 461, 999, 405, 1046, 449,
            1039, 459, 1012, 489, 997, 513, 985, 539, 970, 564, 950, 589, 920, 623, 907, 639, 895, 647, 880, 644, 855, 636, 817, 625,
            810, 582, 798, 542, 776, 508, 748, 485);
        c.Layer(SKBlendMode.Hue, () => c.Fill(sleeve, Tone.Hex("7A3CD0").Fade(.8f)), 1);
        using var street = Curve.Closed("811,604! 834,611 858,621 880,629 897,631 911,624 926,609 951,584 967,564! 974,568! 957,591 "
            + "927,624 908,645 890,652 855,643 811,630!");
        c.Layer(SKBlendMode.SrcOver, () => c.Fill(street, new SKPoint(815, 0), new SKPoint(965, 0),
            Tone.Hex("B5807C"), Tone.Hex("C4917C"), Tone.Hex("DEAA83"), Tone.Hex("EFB283"), Tone.Hex("FCD468")), 1.6f);
        using var below = Curve.Closed(Below);
        c.Fill(below, Tone.Hex("FFD478"));
        c.Stroke($"806,601 834,611 858,621 880,630 897,632 911,625 926,610 951,586 971,563 986,540 998,514 1013,490 1042,456",
            3.4f, Tone.Hex("6A2448"), .4f, .5f);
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
        }, 1.67f);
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

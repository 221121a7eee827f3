using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Lamps that are the light of their still. They are laid on the finished picture, which would otherwise take their brightness from them.</summary>
static class Lamps
{
    static readonly SKColor _warm = Tone.Hex("FFDC8C");

    /// <summary>What of faces and clothes the lantern reaches from below.</summary>
    static readonly string[] _lit =
    [
        "655,304! 654,332 649,355 631,383 600,408! 622,383 639,354 645,331",
        "1175,266! 1185,289 1209,310 1243,324! 1225,314 1205,300 1189,282",
        "593,431! 599,494 602,575 605,679 609,864! 584,864 579,679 579,528",
    ];

    /// <summary>How far they shine, in pixels of their still, and on whom else their light falls.</summary>
    static readonly (string Still, float X, float Y, float Reach, SKColor Light)[] _shines =
    [
        ("Week5", 1000, 560, 700, Tone.Hex("30200F")), ("Week5", 150, 250, 270, Tone.Hex("5C4434")),
        ("Beside", 250, 440, 460, Tone.Hex("1C140C")), ("Beside", 1146, 330, 250, Tone.Hex("54402C")), ("Home", 810, 340, 380, Tone.Hex("543C24")),
        ("Seats", 410, 640, 340, Tone.Hex("10404C")), ("Seats", 912, 640, 340, Tone.Hex("4C1838")), ("Standing", 760, 60, 640, Tone.Hex("20181A")),
        ("Week4", 512, 694, 230, Tone.Hex("6C4C2C")),
    ];

    /// <summary>The hollows between the fingers that hold the lantern, and what of each finger lies in their shade.</summary>
    static readonly (string Line, string Shade)[] _fingers =
    [
        ("1092,345 1108,343 1125,338", "1093,346! 1108,343 1125,338 1141,341! 1142,348 1126,348 1110,351 1095,354!"),
        ("1111,365 1124,363 1138,359", "1112,365! 1124,363 1138,359 1149,365! 1149,371 1136,370 1124,372 1113,373!"),
        ("1077,392 1097,392 1115,388 1136,387", "1077,393! 1097,392 1115,388 1143,387! 1143,396 1128,396 1112,397 1096,401 1076,401!"),
        ("1078,414 1096,415 1111,410 1132,409", "1078,414! 1096,415 1111,410 1132,409! 1128,418 1112,418 1097,422 1077,421!"),
        ("1066,371 1080,376 1100,384 1108,381 1112,372", "1066,371! 1080,376 1100,384 1108,381 1112,372! 1117,379 1110,388 1098,390 1078,383!"),
    ];

    public static void Draw(SKCanvas c, string still)
    {
        if (still == "Week5")
        {
            Carried(c);
            return;
        }
        Shine(c, still);
        if (still == "Beside") Reading(c);
    }

    static void Shine(SKCanvas c, string still)
    {
        foreach (var (_, x, y, reach, light) in _shines.Where(lamp => lamp.Still == still)) Shine(c, new(x, y), reach, light);
    }

    /// <summary>A lantern, and the fist round its ring, which so near to the flame would burn out.</summary>
    static void Carried(SKCanvas c)
    {
        using var hand = Curve.Closed("1061,334 1071,334 1080,337 1089,337 1107,329 1116,327 1125,329 1136,336 1144,344 1146,358 1153,371 1152,378 1145,388 " +
            "1145,397 1142,407 1130,421 1122,429 1105,434 1079,437 1061,434 1054,428 1042,407 1038,387 1039,371 1046,359 1052,343");
        using var cuff = Curve.Closed("1000,400! 1027,376! 1042,388 1057,403 1069,419! 1064,436! 1030,470!");
        using var fist = hand.Op(cuff, SKPathOp.Difference);
        c.Save();
        c.ClipPath(fist, SKClipOperation.Difference, true);
        Shine(c, "Week5");
        // so near to the flame the cloth would turn red
        using var sleeve = Curve.Poly(712, 464, 744, 461, 798, 470, 824, 488, 853, 513, 864, 500, 890, 482, 927, 454, 962, 421, 1000, 401, 1045, 450,
            1046, 474, 1024, 494, 1002, 518, 988, 546, 974, 570, 920, 628, 904, 646, 889, 650, 862, 643, 819, 630, 810, 582, 798, 542, 776, 508, 748, 485);
        c.Layer(SKBlendMode.Hue, () => c.Fill(sleeve, Tone.Hex("7A3CD0").Fade(.8f)), 1);
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            foreach (var plane in _lit.Select(static line => Curve.Closed(line)))
                using (plane)
                    c.Fill(plane, Tone.Hex("FFC85C").Fade(.46f));
        }, 1.4f);
        using var below = Curve.Closed("888,650! 904,646 916,634 930,620 948,603 965,586 977,568 986,546 998,520 1012,503 1038,480! " +
            "1008,495 991,514 979,540 968,561 954,578 936,594 917,611 904,628!");
        c.Fill(below, Tone.Hex("FFD478"));
        c.Stroke($"872,648 890,652 906,647 918,635 950,604 966,588 979,568 988,546 1000,520 1014,503 1040,481", 3.4f, Tone.Hex("6A2448"), .4f, .5f);
        Lantern(c, new(1098.5f, 427));
        c.Restore();
        // it is lit from below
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

    /// <summary>Brightens things in their own colours, over which a glow would only lay a haze.</summary>
    public static void Shine(SKCanvas c, SKPoint lamp, float reach, SKColor light) =>
        c.Wash(SKBlendMode.ColorDodge, lamp, reach, light, light.Mix(SKColors.Black, .35f), light.Mix(SKColors.Black, .75f), SKColors.Black);

    /// <summary>Its own flame would burn out the brass that holds it.</summary>
    static void Lantern(SKCanvas c, SKPoint ring)
    {
        c.Layer(SKBlendMode.Screen, () => c.Glow(ring.X, ring.Y + 190, 250, _warm.Fade(.35f)));
        c.Move(ring.X, ring.Y, () =>
        {
            StormLantern.Draw(c);
            c.Layer(SKBlendMode.Overlay, () => c.Spot(0, 100, 96, 110, Tone.Hex("FFA830").Fade(.7f), .3f));
            c.Layer(SKBlendMode.ColorDodge, () => c.Glow(0, 110, 60, Tone.Hex("70481C")));
            c.Layer(SKBlendMode.Screen, () => c.Glow(0, 112, 80, Tone.Hex("FFC860").Fade(.7f)));
        }, 1.67f);
    }

    /// <summary>It stands on the table beside an open book.</summary>
    static void Reading(SKCanvas c)
    {
        c.Wash(SKBlendMode.Multiply, new SKPoint(460, 520), 1000, Tone.White, Tone.White, Tone.Hex("E4C0D4"), Tone.Hex("B890C0"));
        using var cone = Curve.Poly(128, 436, 292, 360, 840, 610, 800, 700, 330, 716);
        c.Layer(SKBlendMode.Overlay, () => c.Fill(cone, _warm.Fade(.34f), _warm.Fade(.22f)), 22);
        // paper and skin are bright already, and would lose their colour
        using var bright = Curve.Poly(258, 470, 700, 470, 700, 586, 880, 586, 902, 712, 604, 750, 300, 712, 326, 586, 258, 566);
        c.Save();
        c.ClipPath(bright, SKClipOperation.Difference, true);
        c.Layer(SKBlendMode.ColorDodge, () => c.Spot(262, 664, 330, 96, Tone.Hex("70503A"), .25f));
        c.Restore();
        var (green, gold) = (Shades.Of(Tone.Hex("2E9C80")), Shades.Of(Tone.Gold));
        c.Ground(88, 692, 128, 24, Tone.Hex("8A5A78"));
        using var side = Geo.Svg("M4 668 V682 A92 21 0 0 0 188 682 V668Z");
        using var top = Curve.Oval(96, 668, 92, 20);
        c.Line(side, green.Line, 5);
        c.Fill(side, green.Base, green.Shade);
        c.Line(top, green.Line, 4);
        c.Fill(top, green.Light, green.Base);
        Enamelled(c, top, green);
        c.Cord($"96,666 62,560 64,440 104,330 168,300", gold, 17, 11);
        c.Trace($"99,664 66,560 68,442 106,334 166,304", gold.Line.Fade(.7f), 3);
        c.Trace($"93,664 59,560 61,438 101,327 160,299", Tone.White.Fade(.9f), 2.6f);
        c.Move(170, 296, () =>
        {
            c.Part($"-17,-22 0,-28 17,-22 22,-6! -22,-6!", gold, .4f);
            c.Part($"-26,-8 0,-14 26,-8 58,34 86,92! 0,106 -86,92! -58,34", green, 1.2f);
            c.Stroke($"-22,0 -46,42 -64,82", 10, green.Light.Thin(.8f), .5f, .2f);
            using var opening = Curve.Oval(0, 92, 86, 22);
            c.Line(opening, green.Line, 5);
            c.Fill(opening, Tone.White, _warm);
            c.Inside(opening, () => c.Move(0, 66, () => GlowingBulb.Draw(c), .74f, 180));
            c.Line(opening, gold.Light, 3);
            c.Layer(SKBlendMode.Screen, () => c.Glow(0, 100, 130, _warm.Fade(.7f)));
        }, turn: -26);
    }

    /// <summary>Its foot is heavy, has a collar of brass, and shows the window.</summary>
    static void Enamelled(SKCanvas c, SKPath top, Shades green)
    {
        c.Inside(top, () =>
        {
            c.Fill(Curve.Poly(130, 640, 164, 640, 150, 700, 112, 700), Tone.White.Fade(.4f));
            c.Spot(92, 674, 46, 11, green.Shade, .4f, SKBlendMode.Multiply);
        });
        c.Stroke($"8,676 60,695 170,682", 4, green.Light, .4f, .2f);
        using var collar = Geo.Svg("M74 662 V670 A22 7 0 0 0 118 670 V662 A22 7 0 0 0 74 662Z");
        c.Rim(collar, Shades.Brass.Line, 2.4f);
        c.Metal(collar, Shades.Brass);
    }
}

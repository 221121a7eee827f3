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
        "1177,266! 1187,284 1211,309 1246,325! 1225,301 1206,280 1191,271",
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
        ("1092,338 1108,336 1125,331", "1093,339! 1108,336 1125,331 1141,334! 1142,341 1126,341 1110,344 1095,347!"),
        ("1111,358 1124,356 1138,352", "1112,358! 1124,356 1138,352 1149,358! 1149,364 1136,363 1124,365 1113,366!"),
        ("1077,385 1097,385 1115,381 1136,380", "1077,386! 1097,385 1115,381 1143,380! 1143,389 1128,389 1112,390 1096,394 1076,394!"),
        ("1078,407 1096,408 1111,403 1132,402", "1078,407! 1096,408 1111,403 1132,402! 1128,411 1112,411 1097,415 1077,414!"),
        ("1066,364 1080,369 1100,377 1108,374 1112,365", "1066,364! 1080,369 1100,377 1108,374 1112,365! 1117,372 1110,381 1098,383 1078,376!"),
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
        using var fist = Curve.Closed("1061,327 1071,327 1080,330 1089,330 1107,322 1116,320 1125,322 1136,329 1144,337 1146,351 1153,364 1152,371 1145,381 " +
            "1145,390 1142,400 1130,414 1122,422 1105,427 1079,430 1061,427 1054,421 1042,400 1038,380 1039,364 1046,352 1052,336");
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

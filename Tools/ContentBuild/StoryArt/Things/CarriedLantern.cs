using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>
/// A lantern in somebody's fist, laid on the finished picture with its light. So near to the flame hand and sleeve would burn out: both have their outlines
/// here, in pixels of their still.
/// </summary>
static class CarriedLantern
{
    const string Hand = "945,236 953,222 959,210 962,195 965,185 972,179 982,178 992,181 1000,185 1008,183 1020,173 1032,165 1043,162 1055,162 " +
        "1065,167 1077,171 1085,178 1088,188 1090,196 1100,202 1107,210 1108,222 1102,233 1104,247 1108,258 1106,268 1097,278 1095,293 1088,307 " +
        "1075,317 1053,322 1020,325 999,322 980,305 945,285 938,255";

    const string Cuff = "919,252! 937,256 960,262 987,272 1006,281! 994,333! 970,330 947,326 923,319 906,309!";

    /// <summary>The lower side of the sleeve, which the flame lights.</summary>
    const string Below = "842,597! 870,602 903,604 927,605 940,598 951,581 960,556 970,526 977,497 980,467 977,430 980,403 990,363 995,332! " +
        "986,334! 978,370 968,405 966,430 969,467 965,497 957,524 946,552 935,574 920,588 895,595!";

    /// <summary>The edge of his jacket, which it reaches from below.</summary>
    const string Lit = "593,431! 599,494 602,575 605,679 609,864! 584,864 579,679 579,528";

    /// <summary>The hollows between the fingers, and what of each finger lies in their shade.</summary>
    static readonly (string Line, string Shade)[] _fingers =
    [
        ("1019,192 1035,185 1048,176", "1019,192! 1035,185 1048,176! 1051,182 1038,193 1025,198"),
        ("1045,221 1063,213 1082,202", "1045,221! 1063,213 1082,202 1099,205! 1096,212 1083,215 1066,223 1051,227"),
        ("1015,259 1040,259 1060,250 1097,239", "1015,259! 1040,259 1060,250 1102,237! 1103,246 1086,252 1062,261 1042,269 1024,267"),
        ("1017,292 1040,292 1060,283 1088,276", "1017,292! 1040,292 1060,283 1096,274! 1096,283 1080,287 1062,293 1042,302 1025,300"),
        ("988,231 1002,236 1020,242 1035,248 1047,245 1053,233 1047,218",
            "1002,236! 1020,242 1035,248 1047,245 1053,233 1047,218! 1061,228 1060,244 1049,255 1033,257 1015,251"),
    ];

    static readonly SKPoint _ring = new(1060, 314);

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
        using var sleeve = Curve.Poly(697, 457, 720, 445, 745, 438, 768, 433, 787, 438, 803, 446, 829, 455, 840, 433, 857, 403, 877, 370, 893, 340,
            906, 310, 923, 319, 947, 326, 970, 330, 994, 333, 992, 363, 982, 403, 979, 430, 982, 467, 979, 497, 972, 527, 962, 557, 953, 582,
            942, 600, 927, 608, 903, 607, 870, 605, 840, 599, 815, 599, 810, 593, 805, 567, 797, 543, 778, 518, 757, 497, 723, 477);
        c.Layer(SKBlendMode.Hue, () => c.Fill(sleeve, Tone.Hex("7A3CD0").Fade(.8f)), 1);
        using var lit = Curve.Closed(Lit);
        c.Layer(SKBlendMode.SrcOver, () => c.Fill(lit, Tone.Hex("FFC85C").Fade(.46f)), 1.4f);
        using var below = Curve.Closed(Below);
        c.Fill(below, Tone.Hex("FFD478"));
        c.Stroke($"815,599 840,599 870,605 903,607 927,608 942,600 953,582 962,557 972,527 979,497 982,467 979,430 982,403 992,363 997,330",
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
        }, 2.2f);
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

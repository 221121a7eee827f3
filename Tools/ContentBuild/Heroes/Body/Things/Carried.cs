using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A thing in a hand, painted with the grip at 0,0, as it hangs from a resting hand.</summary>
/// <param name="Side">of the picture on which the hand is</param>
/// <param name="Hangs">straight down however the hand turns</param>
/// <param name="Far">the piece of it that lies behind the whole figure</param>
/// <param name="InBoth">the other hand holds it too, and so lies over it</param>
/// <param name="Coming">how it looks in a hand that comes close to the viewer, if not the same</param>
readonly record struct CarriedThing(int Side, Action<SKCanvas> Thing, bool Hangs, Action<SKCanvas>? Far = null, bool InBoth = false,
    Action<SKCanvas>? Coming = null);

/// <summary>What a hero has along wherever he stands.</summary>
static class Carried
{
    public static IEnumerable<CarriedThing> By(HeroLook look, Costume wear)
    {
        if (wear.Along == Belonging.Umbrella)
        {
            // borne on the shoulder, open, since it may still rain
            var umbrella = new Prop(PropKind.Umbrella, Tone.Hex("F2C14E"));
            yield return new(-1, c => Short(c, umbrella.Draw), false, c => Short(c, umbrella.Far!));
        }
        if (wear.Along == Belonging.Case) yield return new(-1, c => GuitarCase.Draw(c, look.Accent), true);
        if (wear.Along == Belonging.Gloves)
            foreach (var (side, _) in Frame.Sides)
                yield return new(side, c => c.Move(0, -Hands.Grasp, () => Bags.Glove(c), 1.2f, mirror: side > 0), false,
                    Coming: c => c.Move(side * 22, 30 - Hands.Grasp, () => Bags.Punch(c), 1.32f, side * 41, mirror: side < 0));
        if (wear.Along == Belonging.Pan) yield return new(1, c => c.Move(0, -10, () => FryingPan.Draw(c)), false);
        if (wear.Along == Belonging.Roll) yield return new(-1, Map, true);
        if (wear.Along == Belonging.Duffel) yield return new(-1, Baguette.Draw, false, Coming: c => Towards(c, () => c.Move(0, -14, () => Baguette.Draw(c))));
        if (wear.Has(Trim.Clipboard)) yield return new(-1, Clipboard, false);
        if (wear.Has(Trim.Spanner)) yield return new(-1, c => Spanner.Draw(c, Shades.Of(look.Accent)), false,
            Coming: c => Towards(c, () => c.Move(0, 0, () => Spanner.Draw(c, Shades.Of(look.Accent)), 1.06f)));
        if (wear.Has(Trim.Lamp))
            yield return new(1, c => c.Move(-8, -8, () => new Prop(PropKind.Lamp, look.Accent).Draw(c), 1.28f, 180), true, c => Glow(c, look.Accent));
        if (wear.Has(Trim.Pillow)) yield return new(-1, c => StripedPillow.Draw(c, Shades.Of(look.Accent)), false);
        if (wear.Has(Trim.Lens)) yield return new(1, c => Magnifier.Draw(c, look.Accent), false);
        if (wear.Has(Trim.Fan)) yield return new(1, c => c.Move(10, -8, () => NightFan.Draw(c, Shades.Of(look.Accent)), 1.14f, -46), false);
        if (wear.Has(Trim.Tools)) yield return new(1, c => Mallet.Draw(c, Shades.Of(look.Accent)), false, InBoth: true);
        if (wear.Has(Trim.Tablet)) yield return new(1, c => c.Move(0, 0, () => CityTablet.Draw(c, look.Accent), turn: -24), false);
    }

    static void Glow(SKCanvas c, SKColor flame)
    {
        c.Spot(0, 110, 168, 168, flame.Thin(.42f));
        // paler than any ground, or it would look like smoke by day
        c.Spot(0, 172, 118, 113, Tone.Hex("FFF4C0").Fade(.9f), .3f);
    }

    /// <summary>What is held out to us is shorter, and the larger the further it is from the hand.</summary>
    static void Towards(SKCanvas c, Action thing)
    {
        const float nearer = -.0012f, shorter = .56f;
        var space = SKMatrix.CreateScale(shorter, .82f);
        space.Persp0 = nearer;
        c.Save();
        c.Concat(in space);
        thing();
        c.Restore();
    }

    /// <summary>Small enough for those who stand beside it, and held in the middle of its shaft, which lies across the palm.</summary>
    static void Short(SKCanvas c, Action<SKCanvas> umbrella) => c.Move(0, -13, () => c.Move(0, 16, () => umbrella(c), .88f), turn: 58);

    /// <summary>Whether the thing hides the fingers that hold it.</summary>
    public static bool HidesHand(Costume wear) => wear.Along == Belonging.Gloves || IsClasped(wear);

    /// <summary>What is too wide for a fist has the fingers behind it and the thumb before it; the handle of a lamp lies between fingers and palm.</summary>
    public static bool IsClasped(Costume wear) =>
        wear.Has(Trim.Clipboard) || wear.Has(Trim.Tablet) || wear.Has(Trim.Lamp) || wear.Along == Belonging.Roll;

    public static HandShape Hand(Costume wear) => wear.Along switch
    {
        Belonging.Cat => HandShape.Tray,
        Belonging.Gloves => HandShape.Relaxed,
        Belonging.Pan or Belonging.Umbrella => HandShape.Haft,
        Belonging.Duffel => HandShape.Wield,
        Belonging.Case => HandShape.Cup,
        _ when wear.Has(Trim.Tools) || wear.Has(Trim.Spanner) => HandShape.Wield,
        _ when wear.Has(Trim.Lens) => HandShape.Haft,
        _ when wear.Has(Trim.Lamp) || wear.Has(Trim.Fan) => HandShape.Ring,
        _ => IsClasped(wear) ? HandShape.Carry : HandShape.Fist,
    };

    /// <summary>All lines of the city on one sheet, which sags between its folds, and whose far end comes towards us and flutters.</summary>
    static void Map(SKCanvas c) => c.Move(-14, 0, () =>
    {
        const float nearer = .0011f;
        var space = SKMatrix.CreateIdentity();
        space.Persp0 = nearer;
        c.Concat(in space);
        const int panels = 4;
        var (paper, line) = (Shades.Of(Tone.Hex("FFF8E6")) with { Shade = Tone.Hex("DCD2E8") }, 8);
        // the thumb crumples its edge
        var (upper, lower) = (Enumerable.Range(0, panels).Select(i => Sagging(i, 0)), Enumerable.Range(0, panels - 1).Reverse().Select(i => Sagging(i, 1)));
        using var sheet = Curve.Closed($@"62,-92! {string.Join(' ', upper)} -168,24 -163,84 -172,112 -200,134! -176,154 -146,165 -109,168!
            {string.Join(' ', lower)} 58,44! 36,10! 56,-38!");
        c.Throw(sheet, 4, 6);
        c.Part(sheet, paper, 3, 0);
        c.Inside(sheet, () =>
        {
            c.Trace($"-254,2 -144,-18 -84,26 66,12", Tone.Hex("BFE3F2"), 26);
            foreach (var (way, color) in new (FormattableString, SKColor)[] { ($"-214,-78! -134,-42! -84,8! -90,182!", Tone.Hex("E8513A")),
                ($"-264,66! -144,60! -84,8! -44,-28! 66,-22!", Tone.Hex("3E7FD0")), ($"-152,-118! -134,-42! -144,60! -114,182!", Tone.Hex("3FA77C")),
                ($"66,80! -46,84! -87,88! -214,168!", Tone.Hex("F2A02E")) })
                c.Trace(way, color, line);
            foreach (var (x, y) in new[] { (-134, -42), (-84, 8), (-144, 60), (-87, 88), (-44, -28), (-44, 84) })
            {
                using var station = Geo.Disc(x, y, 8);
                c.Fill(station, paper.Line);
                using var inner = Geo.Disc(x, y, 4.6f);
                c.Fill(inner, Tone.White);
            }
            c.Text("METRO", -58, 52, new TextStyle(Weight.Black, 20), paper.Line.Fade(.85f));
            // every second panel lies away from the light
            for (var i = 0; i < panels; i += 2)
            {
                using var away = Curve.Poly([.. Fold(i, 0), .. Fold(i + 1, 0), .. Fold(i + 1, 1), .. Fold(i, 1)]);
                c.Shade(away, paper);
                c.Fill(away, new SKPoint(Fold(i, 0)[0], 0), new SKPoint(Fold(i + 1, 0)[0], 0), paper.Line.Thin(0), paper.Line.Thin(.22f));
            }
            // the wind has taken one corner
            using (var blown = Curve.Closed($"-168,58! -150,104 -126,138 -100,178! -260,198! -240,88!")) c.Shade(blown, paper);
            c.Stroke($"-168,62 -148,112 -116,156", 7, paper.Line.Thin(.4f), .1f, .02f);
            foreach (var fold in new FormattableString[] { $"44,0 18,-30 -2,-66", $"44,4 10,0 -34,-16", $"44,8 20,36 6,78" })
                c.Stroke(fold, 9, paper.Line.Thin(.5f), .1f, .02f);
            c.Edge(sheet, paper);
        });

        static float[] Fold(int i, int low) => [62 - i * 57, (i % 2 == 0 ? -92 : -72) + low * 200 + i * 4 + i * i * 3];

        // an edge between two folds, up to the further one above and to the nearer one below
        static string Sagging(int i, int low)
        {
            var (near, far) = (Fold(i, low), Fold(i + 1, low));
            var to = low == 0 ? far : near;
            return FormattableString.Invariant($"{(near[0] + far[0]) / 2},{(near[1] + far[1]) / 2 + 6} {to[0]},{to[1]}!");
        }
    });

    static void Clipboard(SKCanvas c) => c.Move(0, -18, () =>
    {
        var (board, paper, metal) = (Shades.Of(Tone.Hex("B07A48")), Shades.Of(Tone.Paper), Shades.Of(Tone.Silver));
        using var wood = Curve.Closed("-62,-14! 62,-14! 62,176! -62,176!");
        c.Part(wood, board, 2.2f, .7f);
        c.Wood(wood, Tone.Hex("A8643E"), 3);
        c.Part($"-52,4! 52,4! 52,166! -40,166! -52,154!", paper, .5f);
        c.Move(0, 85, () => Findings(c), turn: 180);
        // a spring presses the clip on the paper
        using var clip = Curve.Closed("-36,155! 36,155! 31,178 22,185! 19,197 0,201 -19,197! -22,185! -31,178");
        c.Throw(clip, 2, -5);
        c.Rim(clip, metal.Line, 2.6f);
        c.Metal(clip, metal);
        c.Trace($"-33,163! 33,163!", metal.Line.Thin(.7f), 2);
        using var hole = Geo.Disc(0, 187, 5.4f);
        c.Part(hole, board with { Base = board.Shade }, 2, 0);
    });

    /// <summary>He has measured it himself, and marked in red what nobody believes.</summary>
    static void Findings(SKCanvas c)
    {
        c.Text("RESULT", -40, -51, new TextStyle(Weight.Black, 18), Tone.Dusk);
        c.Trace($"-40,-36! -40,14! 42,14!", Tone.Dusk, 2.4f);
        foreach (var y in new[] { -24, -11, 2 }) c.Trace($"-38,{y}! 40,{y}!", Tone.Gray.Fade(.5f), 1.2f);
        c.Trace($"-36,6 -18,-6 2,0 30,-28", Tone.Blue, 4.4f);
        using (var ring = Geo.Disc(29, -27, 9.5f)) c.Line(ring, Tone.Red, 2.8f);
        foreach (var (y, end) in new[] { (30, 40), (44, 24), (58, 34) }) c.Trace($"-40,{y}! {end},{y}!", Tone.Gray, 3.4f);
    }
}

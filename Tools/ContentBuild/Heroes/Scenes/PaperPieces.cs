using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What stories have written down: a book, cards and a report.</summary>
static class PaperPieces
{
    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["openBook"] = OpenBook, ["turnedPage"] = TurnedPage, ["flying"] = Flying, ["letGo"] = LetGo, ["report"] = Report,
    };

    /// <summary>Its readers sit across from us.</summary>
    static void OpenBook(SKCanvas c, SceneLayer layer)
    {
        c.Spot(0, 40, 230, 40, Tone.Night.Fade(.4f), .4f);
        c.Part($"-212,-46! 0,-20! 212,-46! 232,44! 0,74! -232,44!", Shades.Of(Tone.Hex("3E5AA8")), .6f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Part($"0,-26! {side * 60},-58 {side * 140},-62 {side * 200},-48! {side * 218},34! {side * 150},22 {side * 70},28 0,58!",
                Shades.Of(Tone.Hex("FFF8E8")), .9f);
        }
        for (var i = 0; i < 3; i++) c.Stroke($"-180,{-20 + i * 18} -110,{-26 + i * 18} -40,{-16 + i * 18}", 4, Tone.Dusk.Fade(.35f), .5f, .8f);
        Bear(c);
    }

    /// <summary>The one that the book is about, printed in few colours: it sleeps in the snow.</summary>
    static void Bear(SKCanvas c)
    {
        using var page = Curve.Closed("22,-30! 70,-48 140,-52 190,-42! 203,20! 148,12 76,17 18,40!");
        var (night, snow, fur, dark) = (Tone.Hex("6FA8DC"), Tone.Hex("EEF4FF"), Tone.Hex("C07A4A"), Tone.Hex("6A3E3A"));
        c.Fill(page, night, Tone.Hex("A8D4F0"));
        c.Inside(page, () => c.Move(112, -6, () =>
        {
            c.Skew(.14f, 0);
            c.Spot(62, -34, 9, 7, Tone.Hex("FFE9A0"), .95f);
            foreach (var (x, y, high) in new[] { (-78f, 6f, 42f), (-54f, 2f, 30f), (80f, 6f, 34f) })
                c.Fill(Curve.Poly(x, y - high, x + high * .36f, y, x - high * .36f, y), Tone.Hex("3E8A7A"));
            c.Fill(Curve.Closed("-130,8 -60,-4 0,2 70,-4 130,6 130,70! -130,70!"), snow);
            c.Fill(Curve.Closed("-34,22! -30,-6 -4,-22 28,-20 52,-2 54,22!"), fur);
            c.Fill(Curve.Oval(-30, 8, 23, 17), fur);
            foreach (var x in new[] { -45, -18 }) c.Fill(Geo.Disc(x, -6, 6.5f), fur);
            c.Fill(Curve.Oval(-33, 14, 10, 7), Tone.Hex("F4D0A4"));
            c.Fill(Curve.Oval(-34, 11, 3.6f, 2.6f), dark);
            foreach (var x in new[] { -43, -22 }) c.Stroke($"{x - 4},5 {x},8 {x + 4},5", 2, dark, .7f, .7f);
            c.Fill(Curve.Closed("-70,24 -30,20 20,23 70,19 70,40! -70,40!"), snow);
        }));
    }

    /// <summary>The last page but one of that book, on its way over: a lamp behind it shines through the paper. Fingers hold it at -112,-150.</summary>
    static void TurnedPage(SKCanvas c, SceneLayer layer)
    {
        const string shape = "0,-22! -4,-90 -34,-158 -92,-206! -108,-168 -122,-128! -62,-82 -14,-16 0,58!";
        using var page = Curve.Closed(shape);
        c.Layer(SKBlendMode.Multiply, () => c.Fill(Curve.Closed("0,-20! -90,-56 -186,-46! -196,22! -90,14 0,56!"), Tone.Hex("C8A8C8").Fade(.7f)), 7);
        c.Layer(SKBlendMode.Screen, () => c.Glow(-60, -96, 170, Tone.Hex("FFDC8C").Fade(.5f)));
        c.Part(page, Shades.Of(Tone.Hex("FFF4D4")), 2.4f, .2f);
        c.Inside(page, () =>
        {
            c.Wash(SKBlendMode.SrcOver, new SKPoint(-104, -170), new SKPoint(6, 10), Tone.Hex("FFFBEA"), Tone.Hex("FFE9A8"), Tone.Hex("F4B878"));
            c.Fill(Curve.Closed("-14,-60! -30,-112 -56,-152 -88,-182! -98,-158 -106,-136! -62,-98 -30,-50 -14,-14!"), Tone.Hex("7AA8E8").Fade(.8f),
                Tone.Hex("A8C4F0").Fade(.8f));
            c.Spot(-78, -152, 10, 11, Tone.Hex("FFF3B0"), .95f);
        });
    }

    /// <summary>White cards that the wind takes over the town.</summary>
    static void Flying(SKCanvas c, SceneLayer layer)
    {
        var dice = new Random(41);
        for (var i = 0; i < 20; i++)
        {
            var (t, far) = (dice.NextSingle(), dice.NextSingle());
            var (x, y) = (-330 + t * 700, 120 - t * 210 - MathF.Sin(t * 5) * 50 + dice.Next(-70, 70));
            // each is seen from another side, and bends in the wind
            var (wide, bend) = (9 + dice.Next(11), dice.Next(-7, 8));
            c.Move(x, y, () => Card(c, wide, bend), .3f + far * .85f, dice.Next(180));
        }
    }

    static void Card(SKCanvas c, float wide, float bend)
    {
        using var sheet = Curve.Closed($"{-wide},-29! {bend},-27 {wide},-30! {wide + bend},0 {wide},29! {bend},32 {-wide},30! {-wide + bend},0");
        c.Line(sheet, Tone.Hex("8A80C0"), 1.6f);
        c.Fill(sheet, new SKPoint(-wide, -20), new SKPoint(wide, 20), Tone.White, Tone.White, Tone.Lilac);
        foreach (var (line, share) in new[] { (-12, .5f), (0, .7f), (8, .4f) })
            c.Trace($"{-wide * .6f + bend * .6f},{line}! {-wide * .6f + wide * 1.2f * share + bend * .6f},{line}!", Tone.Dusk.Fade(.45f), 2);
    }

    /// <summary>The same cards as they leave an open hand at 0, the last of them nearest to us.</summary>
    static void LetGo(SKCanvas c, SceneLayer layer)
    {
        foreach (var (x, y, size, turn) in new[]
            { (53, -190, .4f, 62), (5, -182, .46f, -38), (32, -150, .54f, 20), (-12, -136, .62f, 74), (18, -102, .72f, -24),
              (-26, -80, .84f, 34), (4, -38, .94f, -14) })
            c.Move(x, y, () => Card(c, 17, 6), size, turn);
    }

    /// <summary>One page about a stone, on a table before us. It asks to whom the stone belongs, and nobody has written that down yet.</summary>
    static void Report(SKCanvas c, SceneLayer layer)
    {
        c.Scale(1, .66f);
        c.Skew(-.2f, 0);
        using var page = Geo.Round(new(-176, -62, 176, 62), 3);
        using var field = Geo.Round(new(-42, -26, 156, 40), 3);
        c.Spot(8, 12, 196, 70, Tone.Night.Fade(.45f), .7f);
        c.Line(page, Tone.Ink, 4);
        c.Fill(page, Tone.White, Tone.Paper);
        c.Text("持ち主", -104, 8, TextStyle.Title.At(38), Tone.Ink, Align.Center);
        c.Fill(field, Tone.White);
        c.Line(field, Tone.Red, 5);
        c.Cord($"176,-20 236,56", Shades.Of(Tone.Gold), 15, 10);
        c.Part($"236,50! 246,58! 248,74! 232,64!", Shades.Of(Tone.Hex("F4D8B0")), .3f);
    }
}

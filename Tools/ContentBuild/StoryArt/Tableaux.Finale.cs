using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.ContentBuild.Scenery;
using static Pelso.ContentBuild.StoryArt.KnownNumbers;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The closing pictures of the season's last chapters.</summary>
sealed partial class Tableaux
{
    IEnumerable<Product> Finale() =>
    [
        Still("Alone", Roof, Alone, [], Pelka),
        Still("Hello", Tower, Hello, [], Pelka),
    ];

    /// <summary>The guide takes back what she has answered, and is in every line that she cuts.</summary>
    void Alone(SKCanvas c) => Scene(c, Roof, Tone.HoloCyan, scene =>
    {
        scene.Wash(SKBlendMode.SrcOver, new SKPoint(Width / 2f, 230), 900, Tone.Dusk.Fade(.72f), Tone.Night.Fade(.9f), Tone.Ink);
        var dice = new Random(23);
        for (var ring = 7; ring > 0; ring--)
            for (var i = 0; i < ring * 7; i++)
            {
                var (sin, cos) = MathF.SinCos((i + ring % 2 * .5f) * MathF.Tau / (ring * 7));
                var (x, y) = (Width / 2f + cos * (150 + ring * 92), 250 + sin * (70 + ring * 62));
                var isOut = dice.Next(8) >= ring;
                scene.Move(x, y, () => Answer(scene, isOut), .34f + ring * .075f, -3 + dice.Next(7));
            }
        Hero(scene, Pelka, "clasp", "gentle", new(Width / 2, 236), 1.04f, Tone.HoloCyan);
    }, Hour.Night);

    static void Answer(SKCanvas c, bool isOut)
    {
        using var bubble = Geo.Round(new(-92, -26, 92, 26), 18);
        c.Fill(bubble, isOut ? Tone.Dusk.Fade(.55f) : Tone.HoloCyan.Light().Fade(.92f));
        if (!isOut) c.Text("だいじょうぶです", 0, 0, TextStyle.Label.At(20), Tone.Ink, Align.Center);
    }

    /// <summary>Somebody has rung the guide. Both fields are filled in.</summary>
    void Hello(SKCanvas c) => Scene(c, Tower, Tone.Gold.Light(), scene =>
    {
        scene.Layer(SKBlendMode.SrcOver, () => scene.Move(0, 0, () => LastPlaces.Morning(scene), Width / 1440f), 3);
        scene.Glow(667, 300, 620, Tone.White.Fade(.85f));
        scene.Move(667, 250, () => scene.Facets([new(0, -176), new(96, -92), new(112, 66), new(0, 172), new(-110, 60), new(-98, -96)],
            Tone.HoloCyan.Mix(Tone.White, .78f), .5f, 1.2f, 4), 2.3f);
        Field(scene, 268, 262, -5, "うれしい", Tone.Gold);
        Field(scene, 1072, 262, 5, "さみしい", Tone.Blue);
        using var pelka = _studio.Pose(Pelka, 1, "phone", "gentle");
        foreach (var (part, value) in new[] { ("Tears", 1), ("MouthOpen", .3f) }) pelka[pelka.Rig.FindParameter(part)] = value;
        pelka.Solve(0);
        Put(scene, Studio.Shoot(pelka, Width, Height, new(667, 248), 1.2f), new(667, 248), 1.2f, Tone.Gold);
    }, Hour.Dawn);

    static void Field(SKCanvas c, float x, float y, float turn, string name, SKColor ink) => c.Move(x, y, () =>
    {
        c.Sheet(new(-170, -112, 170, 112), 8, Tone.Paper);
        using var field = Geo.Round(new(-150, -54, 150, 94), 6);
        using var writing = Geo.Svg($"M-118 10{Letters(0, 11)} M-112 62{Letters(3, 7)}");
        c.Text(name, -148, -82, TextStyle.Button.At(32), Tone.Ink);
        c.Fill(field, Tone.White);
        c.Line(field, ink, 5);
        c.Line(writing, ink.Shade(2), 4);

        static string Letters(int first, int count) => string.Concat(Enumerable.Range(first, count)
            .Select(n => $" c14 -{18 + n * 7 % 23} -6 -{20 + n * 11 % 18} 6 -4 s10 14 {14 + n * 5 % 8} 4"));
    }, turn: turn);
}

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
        var answers = from ring in Enumerable.Range(1, 7)
            from i in Enumerable.Range(0, ring * 7)
            select (Ring: ring, Angle: (i + ring % 2 * .5f) * MathF.Tau / (ring * 7), IsOut: dice.Next(9) >= ring, Turn: dice.Next(7) - 3);
        foreach (var (ring, angle, isOut, turn) in answers.OrderByDescending(answer => answer.IsOut).ThenByDescending(answer => answer.Ring))
        {
            var (sin, cos) = MathF.SinCos(angle);
            scene.Move(Width / 2f + cos * (150 + ring * 92), 250 + sin * (70 + ring * 62), () => Answer(scene, isOut), .34f + ring * .075f, turn);
        }
        Somebody(scene, Lamp(Hour.Night, 667, -60, Tone.HoloCyan), new(Width / 2, 236), .55f, $"{Pelka}/1 wrings sad Tears=0 GazeY=.9 Nod=.5");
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
        scene.Layer(SKBlendMode.SrcOver, () => scene.Move(-16, -9, () => LastPlaces.Morning(scene), (Width + 32) / 1440f), 3);
        scene.Glow(667, 300, 620, Tone.White.Fade(.85f));
        Field(scene, 252, 262, -5, "うれしい", Tone.Gold, -9, 17);
        Field(scene, 1104, 262, 5, "さみしい", Tone.Blue, 7, 7);
        Somebody(scene, Lamp(Hour.Dawn, 900, 60, Tone.Pink), new(667, 248), .63f, $"{Pelka}/1 phone gentle MouthOpen=.3");
        foreach (var (x, y) in new[] { (622, 298), (717, 298) }) scene.Move(x, y, () => ComicPieces.Tear(scene), .95f);
    }, Hour.Dawn);

    /// <param name="steps">by how much one letter ends lower than it began, and the next</param>
    static void Field(SKCanvas c, float x, float y, float turn, string name, SKColor ink, params int[] steps) => c.Move(x, y, () =>
    {
        c.Sheet(new(-170, -112, 170, 112), 8, Tone.Paper);
        using var field = Geo.Round(new(-150, -54, 150, 94), 6);
        using var writing = Geo.Svg($"M-122 2{Letters(0, 11)} M-116 56{Letters(3, 7)}");
        c.Text(name, -148, -82, TextStyle.Button.At(32), Tone.Ink);
        c.Fill(field, Tone.White);
        c.Line(field, ink, 5);
        c.Line(writing, ink.Shade(2), 4);

        string Letters(int first, int count) => string.Concat(Enumerable.Range(first, count)
            .Select(n => $" c14 -{18 + n * 7 % 23} -6 -{20 + n * 11 % 18} 6 -4 s10 14 {14 + n * 5 % 8} {steps[n % 2]}"));
    }, turn: turn);
}

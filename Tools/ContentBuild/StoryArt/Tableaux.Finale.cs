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
        var answers = (from ring in Enumerable.Range(1, 6)
            // the nearest hang far from each other, or one could not see through them
            let count = ring < 6 ? ring * 7 : 15
            from i in Enumerable.Range(0, count)
            select (Ring: ring, Angle: (i + ring % 2 * .5f) * MathF.Tau / count, IsOut: dice.Next(9) >= ring, Turn: dice.Next(7) - 3))
            .OrderByDescending(answer => answer.IsOut).ThenByDescending(answer => answer.Ring).ToList();
        scene.Layer(SKBlendMode.SrcOver, () => Around(1, 3), 2.4f);
        Around(4, 5);
        Somebody(scene, Lamp(Hour.Night, 667, -60, Tone.HoloCyan), new(Width / 2, 260), .42f,
            $"{Pelka}/1 await sad hugsKnees Above=26 Tears=0 Turn=-.3 Nod=-.1 MouthOpen=.25", -4);
        scene.Layer(SKBlendMode.SrcOver, () => Around(6, 6), 2.6f);

        void Around(int first, int last)
        {
            foreach (var (ring, angle, isOut, turn) in answers.Where(answer => answer.Ring >= first && answer.Ring <= last))
            {
                var (sin, cos) = MathF.SinCos(angle);
                // those that are nearest hang before her, and would hide her; and where she sits there is none
                if (MathF.Abs(cos) < .5f && (ring > 5 || ring > 3 && sin > 0)) continue;
                scene.Move(Width / 2f + cos * (150 + ring * 92), 250 + sin * (70 + ring * 62), () => Answer(scene, isOut, last),
                    ring > 5 ? 1.15f : .34f + ring * .09f, turn);
            }
        }
    }, Hour.Night);

    /// <param name="ring">how near it is</param>
    static void Answer(SKCanvas c, bool isOut, int ring)
    {
        using var bubble = Geo.Round(new(-92, -26, 92, 26), 18);
        var light = Tone.HoloCyan.Light();
        var near = Tone.Blue.Mix(Tone.Night, .3f).Fade(.5f);
        c.Fill(bubble, isOut ? Tone.Dusk.Fade(.55f) : ring switch { < 4 => light.Mix(Tone.Dusk, .55f), < 6 => light, _ => near });
        if (!isOut) c.Text("だいじょうぶです", 0, 0, TextStyle.Label.At(20), Tone.Ink, Align.Center);
    }

    /// <summary>Somebody has rung the guide. Both fields are filled in.</summary>
    void Hello(SKCanvas c) => Scene(c, Tower, Tone.Gold.Light(), scene =>
    {
        scene.Layer(SKBlendMode.SrcOver, () => scene.Move(-16, -9, () => LastPlaces.Morning(scene), (Width + 32) / 1440f), 3);
        scene.Wash(SKBlendMode.Multiply, default, new SKPoint(0, Height), Tone.Hex("E4E0FF"), Tone.Hex("FFCDBE"), Tone.Hex("DCC4F4"));
        scene.Glow(850, 210, 560, Tone.Gold.Light().Fade(.9f));
        scene.Glow(850, 210, 150, Tone.White);
        Wall(scene, 566, 694);
        using var cord = Geo.Svg($"M-10 278 L138 286 L358 298 Q667 312 1030 298 L1250 286 L1344 278");
        scene.Line(cord, Tone.Ink, 7);
        scene.Line(cord, Tone.Hex("E8B48C"), 3);
        Field(scene, 242, 408, 3, "うれしい", Tone.Gold, "鳴りました");
        Field(scene, 1146, 408, -3, "さみしい", Tone.Blue, "切れる音");
        var eyes = new SKPoint(716, 206);
        Somebody(scene, Lamp(Hour.Dawn, 900, 120, Tone.Gold.Light()), eyes, .5f,
            $"{Pelka}/1 await gentle answers bareheaded Yaw=-50 Above=8 Turn=-.6 GazeX=-.4 GazeY=.3 MouthOpen=.3", -4);
        foreach (var (x, size) in new[] { (-45, .65f), (17, .77f) }) scene.Move(eyes.X + x, eyes.Y + 37, () => ComicPieces.Weeping(scene), size, -4);
    }, Hour.Dawn);

    /// <summary>On top of the tower, broad enough to sit on.</summary>
    static void Wall(SKCanvas c, float far, float near)
    {
        using var top = Geo.Svg($"M0 {far} H{Width} V{near} H0Z");
        using var front = Geo.Svg($"M0 {near} H{Width} V{Height} H0Z");
        c.Fill(top, Tone.Hex("FFE4D4"), Tone.Hex("FFF6EA"));
        c.Fill(front, Tone.Hex("C8A4D8"), Tone.Hex("7A5CB4"));
        for (var x = -40; x < Width + 200; x += 196)
        {
            using var joint = Geo.Svg($"M{667 + (x - 667) * .92f} {far} L{x} {near} V{Height}");
            c.Line(joint, Tone.Hex("8A6AB4").Fade(.6f), 4);
        }
        using var rim = Geo.Svg($"M0 {near} H{Width}");
        c.Line(rim, Tone.White, 5);
        c.Wash(SKBlendMode.SoftLight, new SKPoint(850, far), 520, Tone.Gold.Light().Fade(.8f), Tone.Gold.Fade(0));
    }

    /// <summary>It hangs from a cord, in the light of the morning.</summary>
    /// <param name="answer">written by somebody who has never filled in anything</param>
    static void Field(SKCanvas c, float x, float y, float turn, string name, SKColor ink, string answer) => c.Move(x, y, () =>
    {
        using var sheet = Geo.Round(new(-170, -112, 170, 112), 8);
        c.Shadow(sheet, 18, 9);
        c.Sheet(new(-170, -112, 170, 112), 8, Tone.Hex("FFEBD2"));
        using var field = Geo.Round(new(-150, -54, 150, 94), 6);
        foreach (var clip in new[] { -110, 110 })
        {
            using var peg = Geo.Round(Geo.Box(clip - 9, -130, 18, 28), 4);
            c.Line(peg, Tone.Ink, 4);
            c.Fill(peg, ink.Light(), ink);
        }
        c.Text(name, -148, -82, TextStyle.Button.At(32), Tone.Ink);
        c.Fill(field, Tone.Hex("FFF8EA"));
        c.Line(field, ink, 5);
        var sun = new SKPoint(x < Width / 2 ? 170 : -170, -112);
        c.Inside(sheet, () => c.Wash(SKBlendMode.Multiply, sun, 420, Tone.White, Tone.Hex("FFE4CC"), Tone.Hex("D0B4DC")));
        for (var i = 0; i < answer.Length; i++)
            c.Move((i - (answer.Length - 1) / 2f) * 52, 20 + i * 37 % 17 - 8,
                () => c.Text(answer[i..(i + 1)], 0, 0, TextStyle.Note.At(46 + i * 5 % 9), ink.Shade(2), Align.Center), turn: i * 29 % 19 - 9);
    }, turn: turn);
}

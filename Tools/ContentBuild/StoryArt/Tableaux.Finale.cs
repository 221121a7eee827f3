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
            let angle = (i + ring % 2 * .5f) * MathF.Tau / count
            select (Ring: ring, IsOut: dice.Next(13) >= ring, Turn: dice.Next(7) - 3, Size: ring > 5 ? 1.15f : .34f + ring * .09f,
                At: new SKPoint(Width / 2f + MathF.Cos(angle) * (150 + ring * 92), 250 + MathF.Sin(angle) * (70 + ring * 62))))
            .OrderByDescending(answer => answer.IsOut).ThenByDescending(answer => answer.Ring).ToList();
        // whatever is still lit can be read
        answers.RemoveAll(far => !far.IsOut && answers.Any(near => !near.IsOut && near.Ring > far.Ring && near.Ring < 6
            && MathF.Abs(near.At.X - far.At.X) < 96 * (near.Size + far.Size) && MathF.Abs(near.At.Y - far.At.Y) < 32 * (near.Size + far.Size)));
        scene.Layer(SKBlendMode.SrcOver, () => Around(1, 3), 2.4f);
        Around(4, 5);
        var (light, eyes) = (Lamp(Hour.Night, 664, 600, Tone.HoloCyan, .6f) with { IsNear = true }, new SKPoint(Width / 2, 262));
        Somebody(scene, light, eyes, .92f, $"{Pelka}/1 keeps sad Tears=0 GazeY=1 Nod=.6 MouthOpen=.25 FrownL=-1.4 FrownR=-1.4", -4);
        var kept = new SKPoint(658, 562);
        scene.Layer(SKBlendMode.ColorDodge, () => scene.Spot(kept.X, kept.Y + 30, 400, 190, Tone.Hex("0A4860"), .2f));
        Kept(scene, kept.X, kept.Y);
        // the thumbs lie before it, and the fingers behind
        using var thumbs = Geo.Round(new(429, 540, 864, 720), 0);
        using var bubble = KeptShape();
        bubble.Transform(SKMatrix.CreateRotationDegrees(KeptTurn).PostConcat(SKMatrix.CreateTranslation(kept.X, kept.Y)));
        using var hidden = bubble.Op(thumbs, SKPathOp.Difference);
        scene.Save();
        scene.ClipPath(hidden, SKClipOperation.Difference, true);
        Somebody(scene, light, eyes, .92f, $"{Pelka}/1 keeps sad hands free", -4);
        scene.Restore();
        scene.Layer(SKBlendMode.SrcOver, () => Around(6, 6), 2.6f);

        void Around(int first, int last)
        {
            foreach (var (ring, isOut, turn, size, at) in answers.Where(answer => answer.Ring >= first && answer.Ring <= last))
            {
                // those that are nearest hang before her, and would hide her
                if (ring > 5 && MathF.Abs(at.X - Width / 2f) < 420) continue;
                scene.Move(at.X, at.Y, () => Answer(scene, isOut, last), size, turn);
            }
        }
    }, Hour.Night);

    const float KeptTurn = -3;

    /// <summary>The last answer that is still lit.</summary>
    static void Kept(SKCanvas c, float x, float y) => c.Move(x, y, () =>
    {
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 0, 230, Tone.HoloCyan.Fade(.2f)));
        using var bubble = KeptShape();
        c.Layer(SKBlendMode.Screen, () => c.Line(bubble, Tone.HoloCyan, 18), 8);
        // it is as thick as glass, and shines at its edge
        c.Move(4, 15, () =>
        {
            c.Line(bubble, Tone.Hex("1C4C9C"), 3);
            c.Fill(bubble, Tone.Hex("2A8CD8"), Tone.Hex("3CB4E8"), Tone.Hex("2468C0"));
        });
        c.Fill(bubble, Tone.White, Tone.HoloCyan.Light());
        c.Line(bubble, Tone.White, 3);
        c.Text("だいじょうぶです", -5, -11, TextStyle.Label.At(46), Tone.Ink, Align.Center);
    }, turn: KeptTurn);

    static SKPath KeptShape() => Geo.Round(new(-306, -88, 306, 62), 30);

    /// <param name="ring">how near it is</param>
    static void Answer(SKCanvas c, bool isOut, int ring)
    {
        using var bubble = Geo.Round(new(-92, -26, 92, 26), 18);
        var light = Tone.HoloCyan.Light();
        var near = Tone.Blue.Mix(Tone.Night, .3f).Fade(.5f);
        c.Fill(bubble, isOut ? Tone.Dusk.Fade(.55f) : ring switch { < 4 => light.Mix(Tone.Dusk, .55f), < 6 => light, _ => near });
        c.Text("だいじょうぶです", 0, 0, TextStyle.Label.At(20), isOut ? light.Fade(.2f) : Tone.Ink, Align.Center);
    }

    /// <summary>Somebody has rung the guide. Both fields are filled in.</summary>
    void Hello(SKCanvas c) => Scene(c, Tower, Tone.Gold.Light(), scene =>
    {
        const float size = .89f;
        var sun = new SKPoint(610, 196);
        scene.Layer(SKBlendMode.SrcOver, () => scene.Move(-16, -9, () => LastPlaces.Morning(scene), (Width + 32) / 1440f), 1.5f);
        scene.Wash(SKBlendMode.Multiply, default, new SKPoint(0, Height), Tone.Hex("E4E0FF"), Tone.Hex("FFCDBE"), Tone.Hex("DCC4F4"));
        scene.Glow(sun.X, sun.Y, 560, Tone.Gold.Light().Fade(.9f));
        scene.Glow(sun.X, sun.Y, 150, Tone.White);
        scene.Layer(SKBlendMode.Screen, () => Sunrise(scene, sun.X, sun.Y), 5);
        using var cord = Geo.Svg($"M-10 298 L700 411 Q1000 458 1344 500");
        scene.Line(cord, Tone.Ink, 7);
        scene.Line(cord, Tone.Hex("E8B48C"), 3);
        Field(scene, 180, 434, "うれしい", Tone.Gold, "鳴りました");
        Field(scene, 518, 488, "さみしい", Tone.Blue, "切れる音");
        var eyes = new SKPoint(932, 244);
        Somebody(scene, Lamp(Hour.Dawn, sun.X, sun.Y - 60, Tone.Gold.Light()), eyes, size,
            $"{Pelka}/1 phone weeping ArmR=12 Turn=-.6 GazeX=-1 GazeY=.8 MouthOpen=.5", -6);
        Tears.Weep(scene, 866, 324, 1, -6, .8f, -3);
        Tears.Weep(scene, 976, 318, 1.2f, -6, .7f, 7);
    }, Hour.Dawn);

    static void Sunrise(SKCanvas c, float x, float y)
    {
        for (var ray = 0; ray < 18; ray++)
            c.Move(x, y, () =>
            {
                using var light = Curve.Poly(-8, 0, 8, 0, 74, 1100, -74, 1100);
                c.Fill(light, Tone.Hex("FFD890").Fade(.62f), Tone.Hex("FFB08C").Fade(0));
            }, turn: ray * 20 + ray % 3 * 4);
    }

    /// <summary>It hangs from a cord, in the light of the morning.</summary>
    /// <param name="answer">written by somebody who has never filled in anything</param>
    static void Field(SKCanvas c, float x, float y, string name, SKColor ink, string answer) => c.Move(x, y, () =>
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
        c.Inside(sheet, () => c.Wash(SKBlendMode.Multiply, new SKPoint(170, -112), 420, Tone.White, Tone.Hex("FFE4CC"), Tone.Hex("D0B4DC")));
        for (var i = 0; i < answer.Length; i++)
            c.Move((i - (answer.Length - 1) / 2f) * 52, 20 + i * 37 % 17 - 8,
                () => c.Text(answer[i..(i + 1)], 0, 0, TextStyle.Note.At(46 + i * 5 % 9), ink.Shade(2), Align.Center), turn: i * 29 % 19 - 9);
    }, .9f, 9);
}

using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.ContentBuild.Scenery;
using static Pelso.ContentBuild.StoryArt.KnownNumbers;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The closing pictures of the season's last chapters.</summary>
sealed partial class Tableaux
{
    /// <summary>Who says nothing while somebody comes up the stairs.</summary>
    static readonly (int Hero, int X, string Face)[] _waiting = [(3, 905, "gentle"), (4, 1046, "closed")];

    IEnumerable<Product> Finale() =>
    [
        Still("Alone", Roof, Alone, [], Pelka),
        Still("Doors", Roof, Doors, [], [Yue, .. Numbers(_waiting), Sorato]),
        Still("Home", Homeward, Home, [], Itsuki),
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

    /// <summary>In the door to the roof, with empty sleeves; her cards are on their way over the town.</summary>
    void Doors(SKCanvas c) => Scene(c, Roof, Tone.Gold.Light(), scene =>
    {
        var dice = new Random(41);
        for (var i = 0; i < 41; i++)
        {
            var (x, far) = (650 + dice.Next(700), dice.NextSingle());
            var y = 24 + (Width - x) * .2f + dice.Next(170);
            scene.Move(x, y, () =>
            {
                using var card = Geo.Round(new(-20, -36, 20, 36), 3);
                scene.Line(card, Tone.Dusk.Fade(.5f), 3);
                scene.Fill(card, Tone.White, Tone.Paper);
            }, .4f + far * .6f, dice.Next(180));
        }
        Row(scene, _waiting, 318, .48f, Tone.Gold);
        Hero(scene, Sorato, "hush", "gentle", new(1196, 318), .48f, Tone.Gold);
        using var hut = Geo.Svg($"M0 0 H640 V{Height} H0Z");
        using var stairs = Geo.Svg($"M196 40 H560 V{Height} H196Z");
        using var leaf = Geo.Svg($"M196 40 L70 8 V{Height} H196Z");
        scene.Line(hut, Tone.Ink, 9);
        scene.Fill(hut, Tone.Mist, Tone.Lilac.Mix(Tone.White, .3f));
        scene.Line(stairs, Tone.Ink, 14);
        scene.Fill(stairs, Tone.Dusk, Tone.Night);
        for (var i = 0; i < 4; i++)
        {
            using var step = Geo.Svg($"M196 {700 - i * 74} H560 V{716 - i * 74} H196Z");
            scene.Fill(step, Tone.Lilac.Fade(.5f - i * .1f));
        }
        scene.Line(leaf, Tone.Ink, 9);
        scene.Fill(leaf, Tone.Blue, Tone.Blue.Shade());
        using var plate = Geo.Round(new(586, 196, 634, 300), 6);
        scene.Line(plate, Tone.Ink, 5);
        scene.Fill(plate, Tone.White, Tone.Paper);
        scene.Text("屋", 610, 224, TextStyle.Button.At(34), Tone.Ink, Align.Center);
        scene.Text("上", 610, 268, TextStyle.Button.At(34), Tone.Ink, Align.Center);
        Hero(scene, Yue, "relax", "shy", new(384, 236), 1.04f, Tone.Gold);
    });

    /// <summary>Under the last lamp, with a phone at the ear; at the end of the street a door has its light on.</summary>
    void Home(SKCanvas c) => Scene(c, Homeward, Tone.Gold, scene =>
    {
        scene.Wash(SKBlendMode.SrcOver, new SKPoint(500, 330), 900, Tone.Dusk.Fade(.15f), Tone.Night.Fade(.5f), Tone.Night.Fade(.8f));
        scene.Glow(430, 330, 250, Tone.Gold.Light().Fade(.9f));
        using var house = Geo.Svg("M322 430 V270 H538 V430Z");
        using var roof = Geo.Svg("M296 276 L358 190 H502 L564 276Z");
        using var window = Geo.Round(new(470, 302, 520, 352), 5);
        using var bars = Geo.Svg("M495 302 V352 M470 327 H520");
        using var door = Geo.Round(new(368, 306, 436, 430), 8);
        using var path = Geo.Svg($"M368 430 H436 L700 {Height} H130Z");
        foreach (var part in new[] { house, roof }) scene.Line(part, Tone.Ink, 8);
        scene.Fill(house, Tone.Lilac.Mix(Tone.Dusk, .35f), Tone.Dusk);
        scene.Fill(roof, Tone.Blue.Shade(), Tone.Dusk);
        foreach (var part in new[] { window, door })
        {
            scene.Line(part, Tone.Bronze, 9);
            scene.Fill(part, Tone.White, Tone.Gold.Light());
        }
        scene.Line(bars, Tone.Bronze, 4);
        scene.Glow(402, 370, 130, Tone.Gold.Light().Fade(.7f));
        scene.Fill(path, Tone.Gold.Light().Fade(.75f), Tone.Gold.Light().Fade(.1f));
        using var pole = Geo.Svg($"M1210 {Height} V96 Q1210 40 1150 40 H1110");
        using var cone = Geo.Svg($"M1066 70 H1134 L1290 {Height} H660Z");
        using var lamp = Geo.Svg("M1060 36 H1140 L1128 78 H1072Z");
        scene.Line(pole, Tone.Ink, 20);
        scene.Fill(cone, Tone.Gold.Light().Fade(.55f), Tone.Gold.Light().Fade(.05f));
        scene.Line(lamp, Tone.Ink, 8);
        scene.Fill(lamp, Tone.White, Tone.Gold);
        Hero(scene, Itsuki, "phone", "gentle", new(940, 236), 1.06f, Tone.Gold);
    }, Hour.Night);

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
        Put(scene, Studio.Shoot(pelka, Width, Height, new(667, 248), 1.2f), Tone.Gold);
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

using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.ContentBuild.Scenery;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Stills: the moments at which a story stands and fills the screen with one picture.</summary>
sealed class Tableaux(LookBook book, Extras extras, Backdrops backdrops)
{
    const int Width = 1334, Height = 750, Counter = 1, Platform = 5, Library = 16, Pier = 112, Sorato = 1, Pelka = 1001;

    static readonly SKSizeI Whole = new(Width, Height);

    /// <summary>Of the still that blinks and speaks; its template lays them over the same places.</summary>
    static readonly SKRectI EyesPart = SKRectI.Create(517, 210, 300, 160), MouthPart = SKRectI.Create(597, 370, 140, 80);

    /// <summary>The last picture of each week of duty: the team before its district, the one in the middle last.</summary>
    static readonly (int Place, int[] Heroes)[] Weeks = [(203, [6, 8, 1]), (204, [10, 11, 2]), (205, [12, 9, 3]), (202, [14, 15, 4]), (206, [16, 5])];

    /// <summary>Who looks on from behind the folding chairs.</summary>
    static readonly (int Hero, int X, string Face)[] _hidden = [(6, 552, "gentle"), (11, 668, "surprised"), (8, 790, "gentle")];

    readonly Studio _studio = new(book);

    public IEnumerable<Product> Products()
    {
        var people = extras.SourceOf(Townsperson.Stationmaster) + extras.SourceOf(Townsperson.Daughter) + extras.SourceOf(Townsperson.Driver) +
            book.SourceOf(Sorato, 1) + book.SourceOf(Pelka, 1);
        return
        [
            Still("Departure", Platform, Departure),
            Still("Beside", Library, Beside),
            new($"{StoryArtMaker.Folder}Still/Lunch.png",
                extras.SourceOf(Townsperson.Signalman) + extras.SourceOf(Townsperson.Craneman) + string.Concat(_hidden.Select(one => book.SourceOf(one.Hero, 1)))
                + backdrops.SourceOf(Pier), () => Picture.Photo(Width, Height, Lunch)),
            Still("Guide", Counter, c => Guide(c, 1, .7f)),
            Part("Guide_Eyes", EyesPart, 0),
            Part("Guide_Mouth", MouthPart, 1),
            .. Weeks.Select((week, i) => new Product($"{StoryArtMaker.Folder}Still/Week{i + 1}.png",
                string.Concat(week.Heroes.Select(hero => book.SourceOf(hero, 1))) + backdrops.SourceOf(week.Place),
                () => Picture.Photo(Width, Height, c => Team(c, week.Place, week.Heroes)))),
        ];

        Product Still(string name, int place, Action<SKCanvas> paint) =>
            new($"{StoryArtMaker.Folder}Still/{name}.png", people + backdrops.SourceOf(place), () => Picture.Photo(Width, Height, paint));

        Product Part(string name, SKRectI part, float eyes) => new($"{StoryArtMaker.Folder}Still/{name}.png", people + backdrops.SourceOf(Counter),
            () => Picture.Cutout(part.Width, part.Height, c => c.Move(-part.Left, -part.Top, () => Guide(c, eyes, 0))));
    }

    void Departure(SKCanvas c) => Scene(c, Platform, Tone.Gold, scene =>
    {
        Put(scene, extras.Shoot(Townsperson.Daughter, "clasp", "shy", Whole, new(990, 270), .92f), Tone.Gold);
        Put(scene, extras.Shoot(Townsperson.Stationmaster, "hail", "gentle", Whole, new(370, 280), 1.3f, .5f), Tone.Gold);
    });

    void Beside(SKCanvas c) => Scene(c, Library, Tone.Gold.Light(), scene =>
    {
        using var sorato = _studio.Pose(Sorato, 1, "stand", "serious", halo: false);
        Put(scene, Studio.Shoot(sorato, Width, Height, new(930, 210), .98f), Tone.Gold);
        Put(scene, extras.Shoot(Townsperson.Driver with { Cap = null }, "stand", "gentle", Whole, new(480, 270), 1.08f), Tone.Gold);
        using var pages = Geo.Svg("M280 452 Q390 420 480 474 Q570 420 680 452 L660 660 H300Z");
        using var cover = Geo.Svg("M262 470 L480 496 L698 470 L676 720 L480 750 L284 720Z");
        scene.Line(pages, Tone.Dusk, 5);
        scene.Fill(pages, Tone.Paper);
        scene.Line(cover, Tone.Ink, 6);
        scene.Fill(cover, Tone.Dusk.Mix(Tone.Blue, .5f), Tone.Dusk);
        using var spine = Geo.Svg("M480 500 V750");
        scene.Line(spine, Tone.Gold.Light().Fade(.8f), 22);
    });

    void Lunch(SKCanvas c) => Scene(c, Pier, Tone.Gold.Light(), scene =>
    {
        foreach (var (hero, x, face) in _hidden)
        {
            using var figure = _studio.Pose(hero, 1, "stand", face, halo: false);
            Put(scene, Studio.Shoot(figure, Width, Height, new(x, 236), .44f), Tone.Gold);
        }
        for (var i = 0; i < 14; i++) scene.Move(i % 7 * 70 + (i < 7 ? 424 : 388), i < 7 ? 320 : 420, () => Chair(scene), i < 7 ? .95f : 1.18f);
        Put(scene, extras.Shoot(Townsperson.Signalman, "stand", "gentle", Whole, new(262, 208), .86f), Tone.Gold);
        Put(scene, extras.Shoot(Townsperson.Craneman, "stand", "closed", Whole, new(1072, 196), .88f), Tone.Gold);
        using var wall = Geo.Svg($"M0 500 H{Width} V{Height} H0Z");
        using var edge = Geo.Svg($"M0 500 H{Width} V532 H0Z");
        scene.Fill(wall, Tone.Mist, Tone.Dusk.Mix(Tone.Lilac, .4f));
        scene.Fill(edge, Tone.White, Tone.Mist);
        // The window of the words lies over the lower third.
        scene.Move(290, 440, () => HarbourThings.OpenLunch(scene, false), .94f, -2);
        scene.Move(1046, 440, () => HarbourThings.OpenLunch(scene, true), .94f, 2);
    });

    static void Chair(SKCanvas c)
    {
        using var frame = Geo.Svg("M0 0 V180 M76 0 V180 M-6 112 H82");
        using var back = Geo.Round(new(-4, 2, 80, 62), 8);
        using var seat = Geo.Svg("M-4 92 H80 L88 124 H-12Z");
        c.Line(frame, Tone.Dusk, 8);
        foreach (var cloth in new[] { back, seat })
        {
            c.Line(cloth, Tone.Dusk, 6);
            c.Fill(cloth, Tone.Blue.Light(), Tone.Blue);
        }
    }

    void Team(SKCanvas c, int place, int[] heroes) => Scene(c, place, Tone.Gold.Light(), scene =>
    {
        (int X, string Pose, string Face)[] spots = heroes.Length == 2
            ? [(450, "hip", "smile"), (880, "stand", "gentle")]
            : [(270, "stand", "gentle"), (1064, "hip", "smile"), (667, "wave", "laugh")];
        foreach (var (hero, (x, pose, face)) in heroes.Zip(spots))
        {
            using var figure = _studio.Pose(hero, 1, pose, face, halo: false);
            Put(scene, Studio.Shoot(figure, Width, Height, new(x, x == Width / 2 ? 260 : 230), x == Width / 2 ? 1.02f : .9f), Tone.Gold);
        }
    });

    void Guide(SKCanvas c, float eyes, float mouth) => Scene(c, Counter, Tone.HoloCyan, scene =>
    {
        using var pelka = _studio.Pose(Pelka, 1, "present", "normal", halo: false);
        foreach (var (part, value) in new[] { ("EyeL", eyes), ("EyeR", eyes), ("MouthOpen", mouth) }) pelka[pelka.Rig.FindParameter(part)] = value;
        pelka.Solve(0);
        Put(scene, Studio.Shoot(pelka, Width, Height, new(Width / 2, 280), 1.45f), Tone.HoloCyan);
    });

    void Scene(SKCanvas c, int place, SKColor light, Action<SKCanvas> people)
    {
        using var scene = Picture.Draw(Width, Height, canvas =>
        {
            canvas.DrawImage(backdrops.Get(place, Hour.Day, Width, Height), 0, 0, SKSamplingOptions.Default);
            canvas.Wash(SKBlendMode.Multiply, new SKPoint(Width * .6f, 160), 1000, Tone.White, Tone.Lilac);
            canvas.Wash(SKBlendMode.Screen, new SKPoint(Width * .75f, 0), 760, light.Fade(.8f), light.Fade(0));
            people(canvas);
            var dice = new Random(place);
            for (var i = 0; i < 26; i++)
            {
                var radius = 8 + dice.Next(26);
                canvas.Spot(dice.Next(Width), dice.Next(Height), radius, radius, light.Light().Fade(.12f + dice.NextSingle() * .2f), .8f);
            }
        });
        c.DrawImage(scene, 0, 0, SKSamplingOptions.Default);
        c.Bloom(scene, .12f);
    }

    static void Put(SKCanvas c, SKImage figure, SKColor light)
    {
        using (figure)
        {
            c.Aura(figure, light.Light().Fade(.8f), 22);
            c.Silhouette(figure, Tone.White, 3);
            c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
        }
    }
}

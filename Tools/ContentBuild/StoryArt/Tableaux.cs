using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.ContentBuild.Scenery;
using static Pelso.ContentBuild.StoryArt.KnownNumbers;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Stills: the moments at which a story stands and fills the screen with one picture.</summary>
sealed partial class Tableaux(LookBook book, Extras extras, Backdrops backdrops)
{
    const int Width = 1334, Height = 750;

    static readonly SKSizeI Whole = new(Width, Height);

    /// <summary>Of the still that blinks and speaks; its template lays them over the same places.</summary>
    static readonly SKRectI EyesPart = SKRectI.Create(517, 210, 300, 160), MouthPart = SKRectI.Create(597, 370, 140, 80);

    /// <summary>The last picture of each week of duty: the team before its district, the one in the middle last.</summary>
    static readonly (int Place, int[] Heroes)[] Weeks = [(203, [6, 8, 1]), (204, [10, 11, 2]), (205, [12, 9, 3]), (202, [14, 15, 4]), (206, [16, 5])];

    /// <summary>Who looks on from behind the folding chairs.</summary>
    static readonly (int Hero, int X, string Face)[] _hidden = [(6, 552, "gentle"), (11, 668, "surprised"), (8, 790, "gentle")];

    /// <summary>Who looks on from behind the machines, and who yawns in the row.</summary>
    static readonly (int Hero, int X, string Face)[]
        _watching = [(7, 120, "gentle"), (10, 1130, "smile"), (9, 1262, "closed")], _tired = [(17, 1010, "surprised"), (16, 330, "surprised")];

    /// <summary>Who keeps out of the way on the stairs.</summary>
    static readonly (int Hero, int X, string Face)[] _below = [(14, 1150, "shy"), (15, 1258, "gentle")];

    /// <summary>Who makes way, with a smile.</summary>
    static readonly (Townsperson Who, int X, int Y, float Scale)[] _polite =
    [
        (Townsperson.Mother, 420, 236, .5f), (Townsperson.Librarian, 905, 240, .5f), (Townsperson.Driver, 262, 214, .68f), (Townsperson.Ritsu, 1046, 210, .68f),
        (Townsperson.Tetsu, 96, 190, .92f), (Townsperson.Nana, 1216, 388, .72f),
    ];

    /// <summary>Who stands before the shelves, seen from behind them.</summary>
    static readonly (int Hero, int X, string Face)[] _listening =
        [(5, 392, "sad"), (3, 940, "closed"), (4, 494, "serious"), (2, 838, "sad"), (1, 580, "serious")];

    readonly Studio _studio = new(book);

    public IEnumerable<Product> Products() =>
    [
        Still("Departure", Platform, Departure, [Townsperson.Daughter, Townsperson.Stationmaster]),
        Still("Beside", Library, Beside, [Townsperson.Mother, Townsperson.Child, Townsperson.Driver], Sorato),
        Still("Lunch", Pier, Lunch, [Townsperson.Signalman, Townsperson.Craneman], Numbers(_hidden)),
        Still("Seats", Arcade, Seats, [Townsperson.Ken, Townsperson.Taku], Numbers(_watching)),
        Still("Standing", Hall, Standing, [Townsperson.Singer, Townsperson.Librarian, Townsperson.Driver, Townsperson.Ritsu]),
        Still("Yawn", Platform, Yawn, [Townsperson.Clerk, Townsperson.Stationmaster, Townsperson.Librarian, Townsperson.Craneman], Numbers(_tired)),
        Still("Twice", Flats, Twice, [Townsperson.Toki, Townsperson.Kayo], Numbers(_below)),
        Still("Polite", Bulbs, Polite, [.. _polite.Select(one => one.Who)], Rekka),
        Still("Board", Counter, Board, [], [.. Numbers(_listening), Roku]),
        .. Finale(),
        Still("Guide", Counter, c => Guide(c, 1, .7f), [], Pelka),
        Part("Guide_Eyes", EyesPart, 0),
        Part("Guide_Mouth", MouthPart, 1),
        .. Weeks.Select((week, i) => Still($"Week{i + 1}", week.Place, c => Team(c, week.Place, week.Heroes), [], week.Heroes)),
    ];

    Product Still(string name, int place, Action<SKCanvas> paint, Townsperson[] town, params int[] heroes) =>
        new($"{StoryArtMaker.Folder}Still/{name}.png", SourceOf(place, town, heroes), () => Picture.Photo(Width, Height, paint));

    Product Part(string name, SKRectI part, float eyes) => new($"{StoryArtMaker.Folder}Still/{name}.png", SourceOf(Counter, [], Pelka),
        () => Picture.Cutout(part.Width, part.Height, c => c.Move(-part.Left, -part.Top, () => Guide(c, eyes, 0))));

    /// <summary>What the sheets say about all that a still shows.</summary>
    string SourceOf(int place, Townsperson[] town, params int[] heroes) =>
        string.Concat([.. town.Select(extras.SourceOf), .. heroes.Select(hero => book.SourceOf(hero, 1)), backdrops.SourceOf(place)]);

    static int[] Numbers((int Hero, int X, string Face)[] row) => Array.ConvertAll(row, one => one.Hero);

    void Departure(SKCanvas c) => Scene(c, Platform, Tone.Gold, scene =>
    {
        Put(scene, extras.Shoot(Townsperson.Daughter, "clasp", "shy", Whole, new(990, 270), .92f), Tone.Gold);
        Put(scene, extras.Shoot(Townsperson.Stationmaster, "hail", "gentle", Whole, new(370, 280), 1.3f, .5f), Tone.Gold);
    });

    void Beside(SKCanvas c) => Scene(c, Library, Tone.Gold.Light(), scene =>
    {
        Put(scene, extras.Shoot(Townsperson.Mother, "stand", "gentle", Whole, new(176, 236), .56f), Tone.Gold);
        Put(scene, extras.Shoot(Townsperson.Child, "clasp", "smile", Whole, new(262, 388), .4f), Tone.Gold);
        Hero(scene, Sorato, "stand", "gentle", new(930, 210), .98f, Tone.Gold);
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
        Row(scene, _hidden, 296, .44f, Tone.Gold);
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

    /// <summary>Two before one old machine, of which only the desk is seen.</summary>
    void Seats(SKCanvas c) => Scene(c, Arcade, Tone.HoloCyan, scene =>
    {
        Row(scene, _watching, 250, .52f, Tone.HoloCyan);
        Put(scene, extras.Shoot(Townsperson.Taku, "stand", "laugh", Whole, new(810, 200), .94f), Tone.Gold);
        Put(scene, extras.Shoot(Townsperson.Ken, "stand", "confident", Whole, new(520, 212), 1), Tone.Gold);
        using var desk = Geo.Svg($"M150 470 H1180 L1290 {Height} H40Z");
        using var lip = Geo.Svg("M150 470 H1180 L1190 500 H140Z");
        scene.Line(desk, Tone.Ink, 9);
        scene.Fill(desk, Tone.Red, Tone.Red.Shade(2));
        scene.Fill(lip, Tone.Gold.Light(), Tone.Gold);
        using var stick = Geo.Svg("M456 600 L470 476");
        using var ball = Geo.Disc(470, 462, 26);
        scene.Line(stick, Tone.Ink, 16);
        scene.Line(ball, Tone.Ink, 8);
        scene.Fill(ball, Tone.Blue.Light(), Tone.Blue);
        foreach (var (x, colour) in new[] { (640, Tone.Yellow), (740, Tone.Mint), (840, Tone.Pink) })
        {
            using var button = Geo.Disc(x, 556, 34);
            scene.Line(button, Tone.Ink, 8);
            scene.Fill(button, colour.Light(), colour);
        }
    });

    /// <summary>One stands among the seats, lit from the floor; the others turn round.</summary>
    void Standing(SKCanvas c) => Scene(c, Hall, Tone.Pink, scene =>
    {
        using var beam = Geo.Svg($"M560 {Height} L380 0 H960 L780 {Height}Z");
        scene.Fill(beam, Tone.White.Fade(.5f), Tone.Gold.Light().Fade(.7f));
        Put(scene, extras.Shoot(Townsperson.Ritsu, "clasp", "surprised", Whole, new(1130, 190), .5f), Tone.Pink);
        Put(scene, extras.Shoot(Townsperson.Singer, "stand", "serious", Whole, new(667, 190), 1.08f), Tone.Gold);
        Put(scene, extras.Shoot(Townsperson.Librarian, "stand", "surprised", Whole, new(250, 400), .74f), Tone.Pink);
        Put(scene, extras.Shoot(Townsperson.Driver with { Cap = null }, "stand", "surprised", Whole, new(1010, 410), .74f), Tone.Pink);
        for (var i = 0; i < 6; i++)
        {
            using var seat = Geo.Round(new(i * 232 - 36, 520, i * 232 + 178, Height + 40), 46);
            scene.Line(seat, Tone.Ink, 9);
            scene.Fill(seat, Tone.Red.Shade(), Tone.Red.Shade(2).Mix(Tone.Ink, .4f));
        }
    });

    /// <summary>A whole row yawns, but for the one in its middle.</summary>
    void Yawn(SKCanvas c) => Scene(c, Platform, Tone.Gold, scene =>
    {
        Put(scene, extras.Shoot(Townsperson.Librarian, "stand", "surprised", Whole, new(130, 250), .84f, 1, true), Tone.Gold);
        Put(scene, extras.Shoot(Townsperson.Craneman, "stand", "surprised", Whole, new(1220, 220), .84f, 1, true), Tone.Gold);
        foreach (var (hero, x, face) in _tired)
        {
            using var figure = _studio.Pose(hero, 1, "stand", face);
            figure[figure.Rig.FindParameter("MouthOpen")] = 1;
            Studio.CloseEyes(figure);
            figure.Solve(0);
            Put(scene, Studio.Shoot(figure, Width, Height, new(x, 236), .9f), Tone.Gold);
        }
        Put(scene, extras.Shoot(Townsperson.Clerk, "stand", "hollow", Whole, new(667, 220), 1), Tone.HoloCyan);
    });

    /// <summary>A door at night that opens at the second ring.</summary>
    void Twice(SKCanvas c) => Scene(c, Flats, Tone.Gold, scene =>
    {
        Row(scene, _below, 330, .5f, Tone.HoloCyan);
        using var wall = Geo.Svg($"M0 0 H730 V{Height} H0Z");
        using var room = Geo.Svg($"M250 34 H610 V{Height} H250Z");
        using var leaf = Geo.Svg($"M250 34 L96 -10 V{Height} H250Z");
        using var light = Geo.Svg($"M610 34 L1180 {Height} H250 V34Z");
        scene.Fill(wall, Tone.Lilac.Mix(Tone.Dusk, .45f), Tone.Dusk.Mix(Tone.Night, .4f));
        scene.Line(room, Tone.Ink, 18);
        scene.Fill(room, Tone.Hex("FFF0C8"), Tone.Hex("FFC878"));
        scene.Line(leaf, Tone.Ink, 9);
        scene.Fill(leaf, Tone.Blue.Shade(2), Tone.Dusk);
        using var plate = Geo.Round(new(648, 236, 698, 330), 10);
        using var button = Geo.Disc(673, 288, 15);
        scene.Line(plate, Tone.Ink, 7);
        scene.Fill(plate, Tone.White, Tone.Mist);
        scene.Line(button, Tone.Ink, 5);
        scene.Fill(button, Tone.Gold.Light(), Tone.Gold);
        Put(scene, extras.Shoot(Townsperson.Toki, "clasp", "surprised", Whole, new(430, 262), .94f), Tone.Gold);
        scene.Fill(light, Tone.Gold.Light().Fade(.32f), Tone.Gold.Light().Fade(0));
        Put(scene, extras.Shoot(Townsperson.Kayo, "stand", "sad", Whole, new(880, 236), 1.06f), Tone.Gold);
    }, Hour.Night);

    /// <summary>Everybody smiles but for the one for whom they make way.</summary>
    void Polite(SKCanvas c) => Scene(c, Bulbs, Tone.HoloCyan, scene =>
    {
        foreach (var (who, x, y, scale) in _polite)
            Put(scene, extras.Shoot(who, "clasp", "laugh", Whole, new(x, y), scale, 0), Tone.HoloCyan);
        Hero(scene, Rekka, "stand", "sad", new(667, 226), .96f, Tone.Red);
    });

    /// <summary>From the chair that nobody has ever seen: the board, two cups, and who has come to listen.</summary>
    void Board(SKCanvas c) => Scene(c, Counter, Tone.Gold, scene =>
    {
        Row(scene, _listening, 250, .42f, Tone.Gold);
        Hero(scene, Roku, "stand", "gentle", new(700, 236), .6f, Tone.Gold);
        using var shelves = Geo.Svg($"M0 0 H{Width} V{Height} H0Z M300 70 V470 H1030 V70Z");
        shelves.FillType = SKPathFillType.EvenOdd;
        scene.Fill(shelves, Tone.Hex("4A3860"), Tone.Hex("2A2048"));
        using var edge = Geo.Svg("M300 70 V470 H1030 V70Z");
        scene.Line(edge, Tone.Ink, 12);
        OfficeThings.Lamps(scene, new(1062, 30, 1320, 500), 9, 16, static _ => true);
        for (var i = 0; i < 26; i++)
        {
            using var sheet = Geo.Round(Geo.Box(26 + i * 7 % 11 + (i > 12 ? 6 : 0), 470 - i * 17, 236, 13), 2);
            scene.Fill(sheet, i % 3 == 0 ? Tone.White : Tone.Paper, Tone.Lilac);
        }
        using var desk = Geo.Svg($"M0 486 H{Width} V{Height} H0Z");
        scene.Fill(desk, Tone.Hex("B0683A"), Tone.Hex("5A3040"));
        OfficeThings.Headset(scene, 640, 452, .8f);
        OfficeThings.Cup(scene, 420, 470, 1, Tone.Blue);
        OfficeThings.Cup(scene, 880, 470, 1, Tone.Red, "198");
    }, Hour.Night);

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

    /// <summary>On their way home, with the sun behind them and their shadows before.</summary>
    void Team(SKCanvas c, int place, int[] heroes) => Scene(c, place, Tone.Gold.Light(), scene =>
    {
        (int X, float Scale, string Pose, string Face)[] spots = heroes.Length == 2
            ? [(470, .47f, "", "smile"), (850, .47f, "", "gentle")]
            : [(350, .43f, "", "gentle"), (990, .43f, "", "smile"), (667, .45f, "wave", "laugh")];
        foreach (var (hero, (x, scale, pose, face)) in heroes.Zip(spots))
        {
            using var figure = _studio.Pose(hero, 1, pose.Length > 0 ? pose : $"stand.{hero}", face);
            var soles = Height * (.62f + scale * .66f);
            var build = book.Hero(hero).Build;
            var size = scale * build.Size;
            var shot = Studio.Shoot(figure, Width, Height, new(x, soles - new Frame(build).Sole * size), size);
            scene.Layer(SKBlendMode.Multiply, () =>
            {
                scene.Translate((x - Width / 2f) * .32f, soles);
                scene.Concat(new SKMatrix(1, (Width / 2f - x) / Width * -.5f, 0, 0, -.62f, 0, 0, 0, 1));
                scene.Translate((x - Width / 2f) * -.32f, -soles);
                scene.Silhouette(shot, Tone.Hex("6A58A8"), 0);
            }, 5);
            Put(scene, shot, Tone.Gold);
        }
    }, Hour.Evening);

    void Guide(SKCanvas c, float eyes, float mouth) => Scene(c, Counter, Tone.HoloCyan, scene =>
    {
        using var pelka = _studio.Pose(Pelka, 1, "present", "normal");
        foreach (var (part, value) in new[] { ("EyeL", eyes), ("EyeR", eyes), ("MouthOpen", mouth) }) pelka[pelka.Rig.FindParameter(part)] = value;
        pelka.Solve(0);
        Put(scene, Studio.Shoot(pelka, Width, Height, new(Width / 2, 280), 1.45f), Tone.HoloCyan);
    });

    void Scene(SKCanvas c, int place, SKColor light, Action<SKCanvas> people, Hour hour = Hour.Day)
    {
        var (near, far) = hour switch
        {
            Hour.Day => (Tone.Hex("EFE2F4"), Tone.Hex("B8A8DC")),
            Hour.Night => (Tone.Hex("9C90D0"), Tone.Hex("4A4290")),
            _ => (Tone.Hex("D8BFE4"), Tone.Hex("8F7CC4")),
        };
        using var scene = Picture.Draw(Width, Height, canvas =>
        {
            canvas.DrawImage(backdrops.Get(place, hour, Width, Height), 0, 0, SKSamplingOptions.Default);
            canvas.Wash(SKBlendMode.SoftLight, default, new SKPoint(0, Height), Tone.White.Fade(.5f), Tone.Dusk.Fade(.35f));
            canvas.Wash(SKBlendMode.Multiply, new SKPoint(Width * .56f, 180), 980, Tone.White, near, far);
            canvas.Wash(SKBlendMode.Screen, new SKPoint(Width * .62f, 60), 720, light.Fade(.9f), light.Fade(.3f), light.Fade(0));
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

    /// <summary>Some who stand side by side, equally far away.</summary>
    /// <param name="eyes">how high their eyes are</param>
    void Row(SKCanvas c, (int Hero, int X, string Face)[] heroes, float eyes, float scale, SKColor light)
    {
        foreach (var (hero, x, face) in heroes) Hero(c, hero, "stand", face, new(x, eyes), scale, light);
    }

    void Hero(SKCanvas c, int hero, string pose, string face, SKPoint eyes, float scale, SKColor light)
    {
        using var figure = _studio.Pose(hero, 1, pose, face);
        Put(c, Studio.Shoot(figure, Width, Height, eyes, scale), light);
    }

    /// <summary>Everybody stands in the scene's light, which comes from behind.</summary>
    static void Put(SKCanvas c, SKImage figure, SKColor light)
    {
        var sun = new Lighting(light.Light().Fade(.95f), Tone.Hex("FFF4EC"), Tone.Hex("DCCFEA"), light.Mix(Tone.Pink, .4f).Fade(.75f));
        using (figure)
        using (var lit = sun.On(figure, new(Width * .5f, 190), .62f))
        {
            c.Aura(figure, light.Light().Fade(.8f), 26);
            c.DrawImage(lit, 0, 0, SKSamplingOptions.Default);
        }
    }
}

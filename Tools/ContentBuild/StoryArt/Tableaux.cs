/*
 * Lists the still pictures of a story, each as a Product with a file name, a source text and a
 * function that paints it. Products sends the stills of _scenes through Film, where ScenePainter
 * builds them, and the hand-built ones through Still, whose painting methods place figures by
 * coordinates. Those methods work from back to front with Somebody, Lamp and Wood, and reach their
 * final colours through Print, directly or by way of Scene. Where a counter or cup would cover a
 * person's hands, that person is painted again in the same place with only the hands asked for.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.ContentBuild.Scenery;
using static Pelso.ContentBuild.StoryArt.KnownNumbers;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Stills: the moments at which a story stands and fills the screen with one picture.</summary>
sealed partial class Tableaux(LookBook book, Extras extras, Backdrops backdrops, Scenery.Atlas places)
{
    /// <summary>
    /// In pixels. The hand-built stills are laid out in absolute coordinates for this size, so
    /// changing it does not rescale them.
    /// </summary>
    const int Width = 1334, Height = 750;

    static readonly SKSizeI Whole = new(Width, Height);

    /// <summary>Of the still that blinks and speaks; its template lays them over the same places.</summary>
    static readonly SKRectI EyesPart = SKRectI.Create(506, 236, 240, 136), MouthPart = SKRectI.Create(526, 372, 216, 76);

    /// <summary>Those that scenes.tsv tells, by their names there.</summary>
    static readonly (string Name, int Place, Hour Hour)[] _scenes =
    [
        ("Departure", Platform, Hour.Dawn), ("Beside", Library, Hour.Evening), ("Lunch", Pier, Hour.Day), ("Seats", Arcade, Hour.Night),
        ("Standing", Hall, Hour.Night), ("Yawn", Platform, Hour.Dawn), ("Twice", Flats, Hour.Night), ("Polite", Bulbs, Hour.Evening),
        ("Doors", Roof, Hour.Day), ("Home", Homeward, Hour.Night),
        ("Week1", Pier, Hour.Evening), ("Week2", Counter, Hour.Evening), ("Week3", Counter, Hour.Evening),
        ("Week4", Counter, Hour.Evening), ("Week5", 206, Hour.Night),
    ];

    /// <summary>Who listens before the shelves, from the furthest to the nearest.</summary>
    static readonly (int Hero, float X, float Y, float Size, float Turn, string Words)[] _listening =
    [
        (5, 106, 222, .39f, 5, "clasp sad Tears=0 Turn=.8 Tilt=11 Nod=1 GazeX=1 GlanceX=.5 Mouth=5 MouthOpen=.3"),
        (2, 934, 170, .44f, -13, "behind serious Turn=-.8 Tilt=-6 Nod=1 GazeX=-1 GlanceX=-.5 FrownL=-.4 FrownR=-.4"),
        (4, 278, 150, .4f, 10, "behind serious Turn=.7 Tilt=14 Nod=1 GazeX=1 GlanceX=.5"),
        (3, 1018, 352, .42f, -14, "cares sad Tears=0 Turn=-.9 Nod=.8 GazeX=-1 GlanceX=-.5"),
        (1, 424, 258, .46f, 9, "behind troubled Sweat=0 Turn=.7 Tilt=14 Nod=1 GazeX=1 GlanceX=.5"),
        (Roku, 650, 222, .64f, -3, "serveTea gentle Turn=-.1 Tilt=6 Nod=1 FrownL=-.8 FrownR=-.8"),
    ];

    /// <summary>
    /// Shared by Film and Somebody, so figures in hand-built stills are painted by the same painter
    /// as those in the scenes.
    /// </summary>
    readonly ScenePainter _painter = new(book, new Studio(book), places, extras.Find);

    /// <summary>
    /// Source texts are gathered as soon as this is called, so the sheets must be loaded by then;
    /// painting waits until a Product's function runs. Guide itself has open eyes and a mouth at
    /// .7, while its two parts show the opposite states: eyes at 0 and mouth at 0.
    /// </summary>
    public IEnumerable<Product> Products() =>
    [
        .. _scenes.Select(Film),
        Still("Board", Counter, Board, [], Array.ConvertAll(_listening, static one => one.Hero)),
        .. Finale(),
        Still("Return", Counter, Return, [], Pelka),
        Still("Guide", Counter, c => Guide(c, 1, .7f), [], Pelka),
        Part("Guide_Eyes", EyesPart, 0),
        Part("Guide_Mouth", MouthPart, 1),
    ];

    /// <summary>
    /// The source text joins the scene, its place and the extras in it, found as "someone" layers
    /// without a Who, whose first word names them.
    /// </summary>
    Product Film((string Name, int Place, Hour Hour) still) => new($"{StoryArtMaker.Folder}Still/{still.Name}.png",
        book.SceneSourceOf(still.Name) + backdrops.SourceOf(still.Place)
            + string.Concat(book.SceneOf(still.Name).Where(layer => layer is { What: "someone", Who: null }).Select(layer => extras.SourceOf(layer.Word(0)))),
        () => Picture.Photo(Width, Height, c =>
        {
            // The number before the last is taken from the name's length, 63 for Departure and 35
            // for Week1 to Week5, so renaming a still can change its picture.
            using var picture = _painter.Paint(
                new SceneView(still.Name, Whole, still.Place, still.Hour, new(Width / 2, 280), Tone.Gold, .1f, still.Name.Length * 7, true));
            // What follows is drawn over the finished picture, in this order, so nothing that
            // Paint does to its colours reaches it.
            c.DrawImage(picture, 0, 0, SKSamplingOptions.Default);
            PupilLight.Draw(c, still.Name);
            Tears.Draw(c, still.Name);
            Sleepless.Draw(c, still.Name);
            StillFigures.Draw(c, still.Name);
            StillThings.Draw(c, still.Name);
            Lamps.Draw(c, still.Name);
        }));

    /// <summary>
    /// Place and heroes serve only the source text here; paint has to draw them itself. Somebody
    /// added to a painting must therefore be added to this call too, or the source will not mention
    /// them.
    /// </summary>
    Product Still(string name, int place, Action<SKCanvas> paint, Townsperson[] town, params int[] heroes) =>
        new($"{StoryArtMaker.Folder}Still/{name}.png", SourceOf(place, town, heroes), () => Picture.Photo(Width, Height, paint));

    /// <summary>
    /// Paints the full Guide shifted so that the part's corner lands on 0, and the small canvas
    /// cuts off the rest: for the eyes, (506, 236) becomes (0, 0). Painting it whole keeps light
    /// and colours in step with the still. The eyes end at 236 + 136 = 372, just where the mouth
    /// begins, so the parts never overlap.
    /// </summary>
    Product Part(string name, SKRectI part, float eyes) => new($"{StoryArtMaker.Folder}Still/{name}.png", SourceOf(Counter, [], Pelka),
        () => Picture.Cutout(part.Width, part.Height, c => c.Move(-part.Left, -part.Top, () => Guide(c, eyes, 0))));

    /// <summary>What the sheets say about all that a still shows.</summary>
    string SourceOf(int place, Townsperson[] town, params int[] heroes) =>
        string.Concat([.. town.Select(extras.SourceOf), .. heroes.Select(hero => book.SourceOf(hero, 1)), backdrops.SourceOf(place),
            .. book.Poses.Select(static pose => pose.Source), .. book.Faces.Select(static face => face.Source)]);

    /// <summary>From the chair that nobody has ever seen: the board, two cups, and who has come to listen.</summary>
    void Board(SKCanvas c)
    {
        // Listeners is filmed by Print, but the elbow is drawn afterwards straight on the canvas
        // and so gets neither the stronger colours nor the bloom.
        Print(c, Listeners);
        ForearmOnTable.Elbow(c);
    }

    /// <summary>
    /// Paints from the far wall to the hands round the cup. The nearest listener is painted once
    /// behind the counter and three more times for her hands, with the same place, size, turn and
    /// light, or the arms would not join.
    /// </summary>
    void Listeners(SKCanvas scene)
    {
        const int edge = 540;
        new SceneGround(places).Paint(scene, new("", "place", 0, 0, 1.06f, 0, 1.6f, SKColors.Transparent, ["legible"]),
            new("", Whole, Counter, Hour.Night, new(Width / 2, 280), Tone.Gold, 0, 0, true), Lamp(Hour.Night, Width * .62f, 60, Tone.Gold));
        var light = Lamp(Hour.Evening, 1180, 120, Tone.Gold.Light());
        // One Crowd serves all the figures here, sized by the last entry of _listening. That entry
        // must stay Roku's, because the code for her hands also reads place, size and words from
        // it.
        using var crowd = new Crowd(Whole, _listening[^1].Size);
        Thing(scene, "moonWindow", new(640, 178), .68f);
        foreach (var (hero, x, y, size, turn, words) in _listening)
        {
            // who holds the cup sits in its light
            if (hero == Roku) scene.Spot(x, 300, 760, 520, Tone.Hex("D2CAF2"), .3f, SKBlendMode.Multiply);
            Somebody(scene, light, new(x, y), size, $"{hero}/1 {words} GazeY=1 EyeL=.64 EyeR=.64", turn, crowd: crowd);
        }
        // This side wall covers the picture from 1092 to its right border, over anybody who
        // reaches that far, and throws its shadow to the left.
        using var wall = Geo.Svg($"M1092 0 H{Width} V{Height} H1092Z");
        scene.Shadow(wall, -16, 6);
        scene.Fill(wall, Tone.Hex("4A3860"), Tone.Hex("2A2048"));
        scene.Glow(1214, 260, 420, Tone.Gold.Fade(.2f));
        NightDesk.Signals(scene, new(1124, -60, 1362, 530), 3, 6);
        // Laid over the listeners to hide what is below 540. Whatever rests on the counter has to
        // come after it.
        Wood(scene, edge, 600, Tone.Hex("E0A8D8"));
        scene.Layer(SKBlendMode.Screen, () => scene.Spot(1200, 590, 330, 90, Tone.Gold.Fade(.5f), .1f));
        scene.Layer(SKBlendMode.Multiply, () => scene.Spot(664, 556, 330, 40, Tone.Hex("7A4A88").Fade(.8f), .3f), 4);
        WovenMat.Draw(scene);
        NightDesk.Papers(scene, 50, 590, 40, 160);
        foreach (var (x, y, wide) in new[] { (256, 664, 80), (664, 668, 122) }) scene.Spot(x + 10, y, wide, 16, Tone.Night.Fade(.8f), .5f);
        TeaCup.Draw(scene, 246, 634, 1.35f, Tone.Blue);
        scene.Move(1088, 672, () => NightDesk.Headset(scene, 0, 0), .7f, 6);
        var (_, nearX, nearY, near, lean, how) = _listening[^1];
        // The counter has just covered her hands, so they are painted anew on top of it, with the
        // same edge of 540.
        Somebody(scene, light, new(nearX, nearY), near, $"{Roku}/1 {how} hands Edge={edge}", lean, crowd: crowd);
        PupilLight.Draw(scene, "Board");
        LacquerSaucer.Draw(scene, 662, 648);
        TeaCup.Draw(scene, 662, 606, 1.75f, Tone.Red, "198");
        // only the hands lie before the cup, on which they throw their shadow
        foreach (var (left, right, lying) in new[] { (586, 738, "hands"), (560, 770, "hands free") })
        {
            // Clips can only shrink. Without this pair the second strip would stay cut to the
            // first one's 586 to 738.
            scene.Save();
            scene.ClipRect(new(left, 0, right, Height));
            Somebody(scene, light, new(nearX, nearY), near, $"{Roku}/1 {how} {lying}", lean, crowd: crowd);
            scene.Restore();
        }
        ForearmOnTable.Shade(scene);
    }

    /// <summary>Across the counter, on which she has opened the case with the stones.</summary>
    void Guide(SKCanvas c, float eyes, float mouth) => Scene(c, Counter, Tone.HoloCyan, scene =>
    {
        const int edge = 606;
        // The light stands close to the stone at (932, 364), so she is lit from what she holds.
        // Both later calls that must fit her body reuse face.
        var (light, face, gem) = (Lamp(Hour.Day, 1016, 440, Tone.HoloCyan, .8f), new SKPoint(606, 288), new SKPoint(932, 364));
        // Invariant, because an opening of .7 would become "0,7" in some cultures, and the painter
        // reads these words as data.
        Somebody(scene, light, face, .88f,
            FormattableString.Invariant($"{Pelka}/1 displays normal Turn=.6 GazeX=1 GlanceX=1 GazeY=.7 EyeL={eyes} EyeR={eyes} MouthOpen={mouth}"));
        // Skipped for shut eyes, where the lights would lie on her lids.
        if (eyes > 0) PupilLight.Draw(scene, (593, 329, 12), (674, 312, 9.5f));
        Mouthpiece.Draw(scene, new(538, 431), $"538,431! 572,428 600,411", new(605, 407));
        PinkLock.Shade(scene, "774,200! 789,212 807,250 832,290 859,330 878,370 887,410 888,460 890,500 907,535 914,546!",
            "899,567! 884,556 869,523 856,496 846,440 826,384 796,336 768,296!", "798,280 826,328 850,372 862,430");
        // of the badge on her jacket only a splinter would show above the counter
        using (var badge = Curve.Closed("682,609! 715,578! 727,586! 740,598! 744,609!")) scene.Fill(badge, Tone.Hex("3A4389"));
        // Hides her from 606 down. The patch over the badge has to come before it, since that
        // reaches to 609 and would otherwise lap over the rim.
        Wood(scene, edge, 1120, Tone.HoloCyan);
        scene.Move(1096, 684, () => BrassLoupe.Draw(scene));
        scene.Layer(SKBlendMode.Multiply, () => scene.Stroke($"796,614 850,648 920,664 968,640", 58, Tone.Hex("7A3E70").Fade(.75f), .6f, .3f), 9);
        // Her hands again, now on the counter and over the shadow just stroked there.
        Somebody(scene, light, face, .88f, $"{Pelka}/1 displays normal Turn=.6 hands Edge={edge}");
        scene.Move(244, 706, () => JewelCase.Draw(scene, Attr.Red, Attr.Yellow, Attr.Green));
        // beside her face the stone's light would leave her hand gray
        Palms();
        // The stone goes between two identical paintings of the hand: over the palm, but under the
        // thumb that the clip lets through the second time.
        scene.Move(gem.X, gem.Y, () => CutStones.Draw(scene, Attr.Blue), .49f, -8);
        // her thumb closes round it from before
        scene.Save();
        using (var thumb = Curve.Closed("914,391! 930,392! 940,396! 951,418! 964,440! 962,490! 914,490!"))
            scene.ClipPath(thumb, antialias: true);
        Palms();
        scene.Restore();
        // Added after hand and stone are complete, so the stone's glow tints both.
        scene.Layer(SKBlendMode.Overlay, () => scene.Glow(gem.X, gem.Y, 190, Tone.HoloCyan.Fade(.25f)));

        // Used twice, so that the thumb matches the palm beneath it exactly; different words or
        // light in one call would show as a seam.
        void Palms() => Somebody(scene, Lamp(Hour.Day, 640, 60, Tone.Hex("FFD0B0")), face, .88f,
            $"{Pelka}/1 displays normal Turn=.6 hands palm cuff free");
    });

    /// <summary>
    /// Packs the lamp as a "light" layer, with strength in the slot where other layers carry their
    /// size.
    /// </summary>
    static SceneLight Lamp(Hour hour, float x, float y, SKColor colour, float strength = 1) =>
        SceneLight.Of(hour, new("", "light", x, y, strength, 0, 0, colour, []));

    /// <summary>One that shines by itself, by its name in scenes.tsv.</summary>
    static void Thing(SKCanvas c, string what, SKPoint at, float size) => c.Move(at.X, at.Y,
        () => SetPieces.Draw(c, new("", what, at.X, at.Y, size, 0, 0, SKColors.Transparent, ["lit"])), size * CardPainter.HeadToHips);

    /// <param name="words">as in scenes.tsv</param>
    /// <param name="size">1 shows somebody from head to hips</param>
    void Somebody(SKCanvas c, SceneLight light, SKPoint eyes, float size, string words, float turn = 0, SKSizeI? picture = null, Crowd? crowd = null)
    {
        // Made even when a crowd is passed, and disposed on return; a passed crowd remains the
        // caller's to dispose. A picture of another size than Whole must be named, as Loan does
        // for the phone's screen.
        using var alone = new Crowd(picture ?? Whole, size);
        // Words are split at single spaces, so a doubled space would yield an empty word; strings
        // joined from pieces need exactly one between them.
        _painter.Paint(c, new("", "someone", eyes.X, eyes.Y, size, turn, 0, SKColors.Transparent, words.Split(' ')),
            new("", picture ?? Whole, 0, Hour.Day, eyes, Tone.HoloCyan, 0, 0, true), light, crowd ?? alone);
    }

    void Scene(SKCanvas c, int place, SKColor light, Action<SKCanvas> people, Hour hour = Hour.Day) => Print(c, scene =>
    {
        // Dawn and Evening share the last pair. The colours tint the place away from its bright
        // middle, lightest by day and darkest by night.
        var (near, far) = hour switch
        {
            Hour.Day => (Tone.Hex("EFE2F4"), Tone.Hex("B8A8DC")),
            Hour.Night => (Tone.Hex("9C90D0"), Tone.Hex("4A4290")),
            _ => (Tone.Hex("D8BFE4"), Tone.Hex("8F7CC4")),
        };
        scene.DrawImage(backdrops.Get(place, hour, Width, Height), 0, 0, SKSamplingOptions.Default);
        scene.Wash(SKBlendMode.SoftLight, default, new SKPoint(0, Height), Tone.White.Fade(.5f), Tone.Dusk.Fade(.35f));
        scene.Wash(SKBlendMode.Multiply, new SKPoint(Width * .56f, 180), 980, Tone.White, near, far);
        scene.Wash(SKBlendMode.Screen, new SKPoint(Width * .62f, 60), 720, light.Fade(.9f), light.Fade(.3f), light.Fade(0));
        // Seeded by place, so the same 26 specks return in each painting; otherwise Guide's eyes
        // and mouth would not fit over the still. Adding or reordering draws from dice shifts all
        // later specks.
        var dice = new Random(place);
        for (var i = 0; i < 26; i++)
        {
            var radius = 8 + dice.Next(26);
            scene.Spot(dice.Next(Width), dice.Next(Height), radius, radius, light.Light().Fade(.12f + dice.NextSingle() * .2f), .8f);
        }
        // Only now, so that washes and specks stay behind the people.
        people(scene);
    });

    /// <summary>In the strong colours of the stills that scenes.tsv tells.</summary>
    static void Print(SKCanvas c, Action<SKCanvas> paint)
    {
        // Everything is painted into a buffer first, since the colour filter has to act on the
        // finished picture and not on each stroke.
        using var scene = Picture.Draw(Width, Height, paint);
        using var vivid = SceneFilm.Vivid(1.6f);
        using var film = new SKPaint { ColorFilter = vivid };
        c.DrawImage(scene, 0, 0, SKSamplingOptions.Default, film);
        // Takes its light from the unfiltered buffer and adds it on top of the filtered picture,
        // so it must follow the draw above.
        c.Bloom(scene, .12f);
    }
}

using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Enemies;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;
using Pelso.ServerData;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Somebody of the town, put together from the cast's wardrobe.</summary>
/// <param name="Dress">whose clothes, and which</param>
/// <param name="Head">whose build, face and haircut</param>
/// <param name="Eyes">their colour</param>
/// <param name="Cap">the colour of a uniform's cap</param>
/// <param name="IsKnitted">that cap is a warm one</param>
/// <param name="IsTousled">some locks stand up</param>
/// <param name="Age">gives the lines of many years, and a man whiskers in the colour of the hair</param>
/// <param name="HasKnot">wears the hair in a knot</param>
/// <param name="IsSleek">long hair falls straight, and no tips curl out</param>
/// <param name="Size">beside a grown-up</param>
/// <param name="Body">whose build, if another one than that of the head</param>
sealed record Townsperson(string Name, (int Hero, int Costume) Dress, int Head, string Hair, string Eyes, Mark Marks = Mark.None, string? Cap = null,
    Elder Age = Elder.None, bool IsKnitted = false, bool IsTousled = false, bool HasKnot = false, bool IsSleek = false, float Size = 1,
    int? Body = null)
{
    public bool IsNeat => HasKnot || Cap != null;

    public static readonly Townsperson Stationmaster = new("Stationmaster", (12, 103), 16, "4A4658", "4E62A8", Cap: "3A3468");
    public static readonly Townsperson Driver = new("Driver", (4, 104), 4, "9A98A8", "4C7A66", Cap: "2F6A5A", Age: Elder.Curls);
    public static readonly Townsperson Librarian = new("Librarian", (15, 103), 7, "5A4038", "96622E", Mark.Glasses);
    public static readonly Townsperson Signalman = new("Signalman", (14, 1), 9, "E4E2EA", "3E78A0", Cap: "2E5C8A", Age: Elder.Beard);
    public static readonly Townsperson Craneman = new("Craneman", (15, 104), 8, "6E6A7C", "7A5226", Cap: "2E6A78", Age: Elder.Walrus, IsKnitted: true);
    public static readonly Townsperson Ken = new("Ken", (1, 105), 11, "3A2E2A", "8A4E28", IsTousled: true, Body: 12);
    public static readonly Townsperson Taku = new("Taku", (12, 104), 12, "4A4658", "6A4E9A", Mark.Glasses);
    public static readonly Townsperson Singer = new("Singer", (5, 104), 6, "8E5E50", "9A4A7A");
    public static readonly Townsperson Ritsu = new("Ritsu", (10, 104), 7, "D8A25A", "3E8A8A");
    public static readonly Townsperson Clerk = new("Clerk", (9, 104), 4, "4E4C58", "56688A", IsTousled: true);
    public static readonly Townsperson Toki = new("Toki", (16, 104), 3, "D6D2DC", "5A6AA0", Mark.Glasses, Age: Elder.Woman, HasKnot: true);
    public static readonly Townsperson Kayo = new("Kayo", (6, 103), 2, "6A4A3A", "4A8458");
    public static readonly Townsperson Tetsu = new("Tetsu", (8, 104), 1, "2E2A3A", "7E3E2E", IsTousled: true);
    public static readonly Townsperson Nana = new("Nana", (7, 104), 10, "3A3038", "A0583A", Size: .78f);
    public static readonly Townsperson Mother = new("Mother", (6, 103), 13, "5A4A44", "4A8458");
    public static readonly Townsperson Child = new("Child", (14, 104), 14, "5A4A44", "4A8458", Size: .74f);
    public static readonly Townsperson Caller = new("Caller", (13, 104), 5, "8A5A4E", "4C8A72", Mark.Lips, Body: 13);
    public static readonly Townsperson Boy = new("Boy", (11, 104), 11, "5A4038", "8A5A2E", IsTousled: true, Size: .74f);
    public static readonly Townsperson Daughter = new("Daughter", (2, 104), 3, "3E3850", "5A58B0", IsSleek: true);

    public static readonly Townsperson[] All =
    [
        Stationmaster, Driver, Librarian, Signalman, Craneman, Ken, Taku, Singer, Ritsu, Clerk, Toki, Kayo, Tetsu, Nana, Mother, Child,
        Caller, Boy, Daughter,
    ];
}

/// <summary>Those who appear in stories without a model: townspeople with a few faces, and the silences.</summary>
sealed class Extras(LookBook book)
{
    const int Width = 360, Height = 750;
    const float Scale = .68f, Ground = 640;

    static readonly SKPoint Eyes = new(Width / 2, 188);

    /// <summary>All that one face has otherwise than another, with its comic signs, from the eyes.</summary>
    static readonly SKRectI Features = new(-152, -160, 152, 96);

    /// <summary>In the order of their numbers in scripts.</summary>
    static readonly string[] Faces = ["normal", "troubled", "gentle", "surprised", "closed"];

    readonly Studio _studio = new(book);
    readonly Kept<Townsperson, Rig> _rigs = new(extra => Heroes.Figure.Of(book, LookOf(book, extra), extra.Dress.Costume, Studio.Density));

    public IEnumerable<Product> Products() =>
    [
        .. new[]
        {
            Townsperson.Stationmaster, Townsperson.Driver, Townsperson.Librarian, Townsperson.Signalman, Townsperson.Craneman,
            Townsperson.Ken, Townsperson.Taku, Townsperson.Singer, Townsperson.Ritsu, Townsperson.Clerk, Townsperson.Mother,
            Townsperson.Toki, Townsperson.Kayo, Townsperson.Tetsu, Townsperson.Nana, Townsperson.Child,
        }.Select(extra =>
            Product.Record($"{StoryArtMaker.Folder}SubChr/{extra.Name}.asset", SourceOf(extra), () => Sheet(extra))),
        Silence("Bird", EnemyKind.Bird, Attr.Blue.Color()),
        Silence("BirdWhite", EnemyKind.Bird, Tone.Mist),
        Silence("Golem", EnemyKind.Golem, Attr.Red.Color()),
        Silence("Wisp", EnemyKind.Wisp, Attr.Yellow.Color()),
        Silence("Ball", EnemyKind.Ball, Attr.Green.Color()),
    ];

    public string SourceOf(Townsperson extra) =>
        $"{book.SourceOf(extra.Dress.Hero, extra.Dress.Costume)}{book.Hero(extra.Head).Source}{BuildOf(book, extra)}{book.MotionSource}";

    public string SourceOf(string name) => SourceOf(Named(name));

    static Townsperson Named(string name) => Townsperson.All.FirstOrDefault(one => one.Name == name)
        ?? throw new ContentException($"scenes.tsv: nobody of the town is called '{name}'");

    static Build BuildOf(LookBook book, Townsperson extra) => book.Hero(extra.Body ?? extra.Head).Build;

    /// <param name="at">where the place between the eyes lies</param>
    /// <param name="mouth">how far it is open; none leaves it to the face</param>
    public SKImage Shoot(Townsperson extra, string pose, string face, SKSizeI size, SKPoint at, float scale, float? mouth = null)
    {
        using var player = _studio.Pose(_rigs.Get(extra), pose, face, 0);
        if (mouth is { } opening) player[player.Rig.FindParameter("MouthOpen")] = opening;
        player.Solve(0);
        var (turn, tilt, head) = (new SKPoint(Of("Turn"), Of("Nod")), Of("Tilt") + Of("Neck"), scale * book.Hero(extra.Head).Build.Head);
        using var figure = Studio.Shoot(player, size.Width, size.Height, at, scale);
        return Picture.Draw(size.Width, size.Height, c =>
        {
            if (extra.HasKnot) c.Move(at.X, at.Y, () => Knot(c, Tone.Hex(extra.Hair)), head, tilt);
            c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
            c.Move(at.X, at.Y, () => Put(c, extra, Seen.Front, turn), head, tilt);
        });

        float Of(string parameter) => player[player.Rig.FindParameter(parameter)];
    }

    /// <summary>Somebody of the town by name, for the scenes of stills.</summary>
    public Guest Find(string name)
    {
        var extra = Named(name);
        return new Guest(LookOf(book, extra), book.Wear(extra.Dress.Hero, extra.Dress.Costume), extra.Size,
            (c, seen, turn) => Put(c, extra, seen, turn), extra.HasKnot ? c => Knot(c, Tone.Hex(extra.Hair)) : null);
    }

    AdvFaceSheet Sheet(Townsperson extra)
    {
        // Whoever is smaller stands on the same ground. Pictures are shrunk from larger ones, whose pixels must not move.
        var eyes = new SKPoint(Eyes.X, MathF.Round((Eyes.Y + Ground * (1 - extra.Size)) / 4) * 4);
        using var whole = Shoot(extra, "stand", Faces[0], new(Width, Height), eyes, Scale * extra.Size, 0);
        return new([.. Faces.Select((face, i) =>
            new AdvFaceFrames(i + 1, [.. new[] { 0, .35f, .7f }.Select(mouth => Frame(extra, whole, eyes, face, mouth))]))]);
    }

    byte[] Frame(Townsperson extra, SKImage whole, SKPoint eyes, string face, float mouth)
    {
        using var features = Shoot(extra, "stand", face, Features.Size, new(-Features.Left, -Features.Top), Scale * extra.Size, mouth);
        using var instead = new SKPaint { BlendMode = SKBlendMode.Src };
        return Picture.Photo(Width, Height, c =>
        {
            c.DrawImage(whole, 0, 0, SKSamplingOptions.Default);
            c.DrawImage(features, eyes.X + Features.Left, eyes.Y + Features.Top, SKSamplingOptions.Default, instead);
        });
    }

    Product Silence(string name, EnemyKind kind, SKColor colour) =>
        new($"{StoryArtMaker.Folder}StandChr/{name}.png", book.MotionSource, () => Picture.Cutout(760, Height, c =>
    {
        using var player = new RigPlayer(EnemyRigs.Of(book, kind, colour));
        player.Solve(0);
        c.Move(380, Ground, () => player.Draw(c), 66);
    }));

    static HeroLook LookOf(LookBook book, Townsperson extra)
    {
        var (head, hair, iris, isYoung) = (book.Hero(extra.Head), Tone.Hex(extra.Hair), Tone.Hex(extra.Eyes), extra.Age == Elder.None);
        // They belong to no team, and all share one skin.
        var look = head with
        {
            Id = extra.Dress.Hero, Build = BuildOf(book, extra), Team = Team.Guide, Marks = extra.Marks, BrowColor = hair.Edge(),
            Skin = book.Hero(1).Skin,
            Eyes = head.Eyes with
            {
                Dark = iris.Mix(Tone.Ink, .62f), Mid = Vivid(iris, 42), Glow = Vivid(iris, 66), Tall = head.Eyes.Tall * .86f, Gleam = GleamKind.Half,
                // only the old have lids that droop
                Kind = isYoung && head.Eyes.Kind == EyeKind.Drooping ? EyeKind.Almond : head.Eyes.Kind,
                Tilt = isYoung ? MathF.Max(0, head.Eyes.Tilt) : head.Eyes.Tilt,
            },
            Mouth = head.Mouth == RestingMouth.Cat ? RestingMouth.Gentle : head.Mouth,
            Hair = new(hair, hair.Mix(Tone.White, .14f), hair, Shine.Soft, [.. head.Hair.Parts.Where(IsWorn).Select(Worn)]),
        };
        return isYoung ? look : OldFace.Of(look, extra.Age);

        static SKColor Vivid(SKColor iris, float light)
        {
            iris.ToHsl(out var hue, out var strong, out _);
            return SKColor.FromHsl(hue, MathF.Min(100, strong * 1.5f), light);
        }

        // below a cap it is cut short
        HairPart Worn(HairPart part) => extra.Cap == null || part.Layer != HairLayer.Cap ? part : part with
        {
            Line = string.Join(' ', Curve.Points(part.Line).Select(static p =>
                FormattableString.Invariant($"{Math.Clamp(p.X, -92, 92)},{MathF.Min(p.Y, -46)}"))),
        };

        // what is bound up in a knot does not hang down, and no lock stands off below a cap
        bool IsWorn(HairPart part) => part.Layer switch
        {
            HairLayer.Cap => true,
            HairLayer.Fringe => !extra.IsNeat || (extra.Cap == null || extra.Age == Elder.None) && MathF.Abs(Curve.Points(part.Line)[^1].X) < 85,
            HairLayer.Side => !extra.IsNeat && part.Width > 28 && !(extra.IsSleek && CurlsOut(Curve.Points(part.Line)[^1])),
            HairLayer.Shaven => extra.Cap == null,
            HairLayer.Top => extra.IsTousled,
            _ => !extra.IsNeat,
        };

        static bool CurlsOut(SKPoint tip) => MathF.Abs(tip.X) > 200 && tip.Y > 100;
    }

    /// <summary>What somebody has on the face and the head.</summary>
    static void Put(SKCanvas c, Townsperson extra, Seen seen, SKPoint turn)
    {
        if (extra.Age != Elder.None && seen != Seen.Away) OldFace.Draw(c, Tone.Hex(extra.Hair), turn, extra.Age);
        if (extra is { Cap: { } wool, IsKnitted: true }) Knitted(c, Tone.Hex(wool), turn.X);
        // heavy brows need room below the peak
        else if (extra.Cap is { } cap)
            c.Move(0, extra.Age switch { Elder.None => 0, Elder.Beard => 4, _ => -12 },
                () => UniformCap.Draw(c, Tone.Hex(cap), seen, turn.X, extra.Age != Elder.None));
    }

    static void Knot(SKCanvas c, SKColor hair)
    {
        var tone = Shades.Hair(hair);
        using var shape = Curve.Oval(0, -156, 56, 46);
        c.Rim(shape, tone.Line, 2.4f);
        c.Down(shape, -202, -130, tone.Base.Mix(tone.Light, .3f), tone.Base, tone.Shade);
        c.Inside(shape, () =>
        {
            c.Crescent(shape, new(-14, -8), tone.Shade.Thin(.7f));
            c.Stroke($"-46,-164 -6,-192 40,-172", 3.4f, tone.Shade.Mix(tone.Line, .4f));
            c.Stroke($"-40,-148 0,-176 46,-154", 3, tone.Shade.Mix(tone.Line, .4f));
        });
    }

    static void Knitted(SKCanvas c, SKColor wool, float turn)
    {
        var (tone, front) = (Shades.Of(wool), turn * 26);
        // the back of a turned head stands out on the other side
        c.Translate(turn, 25);
        c.Scale(.93f + .06f * MathF.Abs(turn), .92f, 0, -50);
        Shade(c, $"M-108 -60 Q{front} -76 108 -60 L104 -27 Q{front} -45 -104 -27Z");
        using var dome = Curve.Closed($"-102,-74! -109,-112 -94,-150 -54,-182 {front * .4f},-196 58,-181 96,-148 109,-112 102,-74! {front},-96");
        using var fold = Curve.Closed($"-107,-92! -56,-108 {front},-113 56,-108 107,-92! 110,-68 104,-44! 54,-60 {front},-65 -54,-60 -104,-44! -110,-68");
        c.Part(dome, tone, 2.6f, .9f);
        c.Inside(dome, () => Ribs(-198, -80, .3f));
        c.Part(fold, tone with { Base = tone.Light }, 2.6f, .7f);
        c.Inside(fold, () =>
        {
            Ribs(-116, -40, 1);
            Stitches();
        });

        void Ribs(float top, float bottom, float above)
        {
            for (var i = -7; i <= 7; i++)
            {
                var (x, middle) = (MathF.Sin(i * .2f) * 116 + front * (1 - i * i / 49f), (top + bottom) / 2);
                foreach (var (beside, width, wool) in new[] { (6, 7, tone.Light.Fade(.5f)), (0, 4, tone.Line.Fade(.5f)) })
                {
                    var crown = front * .4f + (x - front * .4f + beside) * above;
                    c.Stroke($"{crown},{top} {x * (.5f + above * .5f) + beside},{middle} {x + beside},{bottom}", width, wool, .6f, .6f);
                }
            }
        }

        // each row lies lower in the middle of the face
        void Stitches()
        {
            for (var row = 0; row < 4; row++)
                for (var i = -7; i < 7; i++)
                {
                    var x = (MathF.Sin(i * .2f) + MathF.Sin((i + 1) * .2f)) * 58 + front * (1 - i * i / 49f);
                    var y = -104 + row * 13 + MathF.Abs(x) * .17f - 8;
                    c.Trace($"{x - 4},{y}! {x},{y + 5}! {x + 4},{y}!", tone.Line.Fade(.42f), 2);
                }
        }
    }

    /// <summary>What the edge of a hat keeps in the dark, of the head alone.</summary>
    public static void Shade(SKCanvas c, string outline)
    {
        using var shadow = Geo.Svg(outline);
        using var paint = new SKPaint { IsAntialias = true, Color = Tone.Hex("DEB2C4"), BlendMode = SKBlendMode.Modulate };
        c.DrawPath(shadow, paint);
    }
}

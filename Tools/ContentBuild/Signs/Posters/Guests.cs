using System.Collections.Concurrent;
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>Heroes on posters, cut out. Each is drawn once and shown in many places.</summary>
sealed class Guests
{
    /// <summary>What a cut-out shows, in units of a figure: the face lies at (0, 0), a head is 230 wide.</summary>
    static readonly SKRect Frame = new(-400, -340, 400, 800);

    /// <summary>In the suit a hero's weapon reaches farther; the head is 250 wide, as on the largest poster.</summary>
    static readonly SKRect GloryFrame = new(-1050, -560, 644, 830);
    const float GloryScale = 1.1f;

    /// <summary>On a head one unit wide; it is as broad on a small figure as on a large one.</summary>
    const float SunWidth = 1270;

    /// <summary>Gives a blurred shape its edge back.</summary>
    static readonly SKColorFilter Steep = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 3.2f, -1.1f]);

    readonly LookBook _book;
    readonly Studio _studio;
    readonly Dictionary<int, TextRow> _poses;
    readonly ConcurrentDictionary<int, Lazy<(SKImage Middle, SKImage Beside, SKImage Close)>> _figures = [];
    readonly ConcurrentDictionary<(SKImage Figure, bool IsSticker), Lazy<SKImage>> _cutouts = [];
    readonly ConcurrentDictionary<int, Lazy<SKImage>> _glories = [];

    public Guests(string root)
    {
        _book = LookBook.Of(root);
        _studio = new Studio(_book);
        var table = TextTable.Load(Path.Combine(root, "World/signs/guests.tsv"));
        _poses = table.Rows.ToDictionary(r => r.Int("hero"));
        Source = string.Concat(table.Rows.Select(r => r.Whole(table)));
    }

    string Source { get; }

    /// <summary>The heroes that a row names, the first one in the middle.</summary>
    public int[] Read(TextRow row) => [.. row.Words("heroes").Select(word =>
        Knows(word, out var hero) ? hero : throw row.Wrong($"'{word}' in column 'heroes' is no hero of signs/guests.tsv"))];

    /// <summary>The one hero that a row names, or 0.</summary>
    public int ReadOne(TextRow row, string column) =>
        row[column] == "" ? 0 : Knows(row[column], out var hero)
            ? hero : throw row.Wrong($"'{row[column]}' in column '{column}' is no hero of signs/guests.tsv");

    public bool Knows(string word, out int hero) => int.TryParse(word, out hero) && _poses.ContainsKey(hero);

    /// <summary>All that these heroes' pictures depend on.</summary>
    public string SourceOf(IEnumerable<int> heroes) => Source + string.Concat(heroes.Select(h => _book.Hero(h).Source));

    public SKColor ColorOf(int hero) => _book.Hero(hero).Team.Color();

    /// <param name="x">where the face is; y the same</param>
    /// <param name="head">width of the head</param>
    public void Stand(SKCanvas c, int hero, float x, float y, float head, bool beside = false, SKColor? shade = null) =>
        Show(c, beside ? Figures(hero).Beside : Figures(hero).Middle, x, y, head, shade);

    /// <summary>All at once, since most of the time goes into dressing the hero.</summary>
    (SKImage Middle, SKImage Beside, SKImage Close) Figures(int hero) => _figures.GetOrAdd(hero, _ => new(() =>
    {
        var row = _poses[hero];
        return (Figure(hero, row["pose"], row["face"]), Figure(hero, row["sidePose"], row["sideFace"]), Figure(hero, "hip", row["face"]));
    })).Value;

    /// <summary>A sticker has a white rim. Who stands in a place has a thin dark one, and keeps the wall behind at a distance by a soft shadow.</summary>
    SKImage Cutout(SKImage figure, bool isSticker) => _cutouts.GetOrAdd((figure, isSticker), _ => new(() => Picture.Draw(figure.Width, figure.Height, c =>
    {
        if (!isSticker)
        {
            using var soft = SKImageFilter.CreateBlur(16, 16);
            using var shadow = new SKPaint { ImageFilter = soft, Color = SKColors.White.Fade(.55f) };
            c.SaveLayer(shadow);
            c.Silhouette(figure, Tone.Ink, 0);
            c.Restore();
        }
        c.Silhouette(figure, isSticker ? Tone.White : Tone.Ink, isSticker ? 3.5f : 1.5f);
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
    }))).Value;

    /// <param name="shade">of the place in which the hero stands, growing towards the feet</param>
    void Show(SKCanvas c, SKImage figure, float x, float y, float head, SKColor? shade = null)
    {
        var scale = head / 230;
        var room = SKRect.Create(x + Frame.Left * scale, y + Frame.Top * scale, Frame.Width * scale, Frame.Height * scale);
        var sampling = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        c.SaveLayer();
        c.DrawImage(Cutout(figure, shade == null), room, sampling);
        if (shade is { } dark) c.Wash(SKBlendMode.SrcATop, new SKPoint(0, y + head * .5f), new SKPoint(0, y + head * 2.4f), dark.Fade(0), dark.Fade(.55f));
        c.Restore();
    }

    /// <summary>In the suit, as on the rarest card.</summary>
    public void Shine(SKCanvas c, int hero, float x, float y, float head)
    {
        using var cutout = Cutout(hero, 2.5f);
        Place(c, cutout, x, y, head);
    }

    /// <summary>Those whom a row lists as its crew, in their suits before a low sun.</summary>
    public void Backlit(SKCanvas c, TextRow row, SKColor sun)
    {
        c.Spot(430, 250, 520, 400, sun.Fade(.8f));
        Backlit(c, row.Words("crew").Select(word => word.Split(',') is [var name, var x, var y, var head] && Knows(name, out var hero)
            ? (hero, float.Parse(x), float.Parse(y), float.Parse(head))
            : throw row.Wrong($"'{word}' in column 'crew' is no hero with a place and a width, as '1,340,272,190'")), new(430, 250), sun);
    }

    /// <summary>Several in their suits, from the back to the front, each with the sun on the edges that face it, and in the shade of the next.</summary>
    /// <param name="crew">hero, place of the face and width of the head</param>
    /// <param name="low">where the sun stands</param>
    public void Backlit(SKCanvas c, IEnumerable<(int Hero, float X, float Y, float Head)> crew, SKPoint low, SKColor sun)
    {
        c.SaveLayer();
        foreach (var (hero, x, y, head) in crew)
        {
            var way = new SKPoint(low.X - x, low.Y - head * 2 - y);
            var far = way.Length;
            using var cutout = Cutout(hero, 525 / head, (new(way.X / far * SunWidth / head, way.Y / far * SunWidth / head), sun));
            using var soft = SKImageFilter.CreateBlur(head * .08f, head * .08f);
            using var dark = SKColorFilter.CreateBlendMode(Tone.Ink.Fade(.5f), SKBlendMode.SrcIn);
            using var shade = new SKPaint { BlendMode = SKBlendMode.SrcATop, ImageFilter = soft, ColorFilter = dark };
            Place(c, cutout, x - way.X / far * head * .1f, y + head * .1f, head, shade);
            Place(c, cutout, x, y, head);
        }
        c.Restore();
    }

    static void Place(SKCanvas c, SKImage cutout, float x, float y, float head, SKPaint? paint = null)
    {
        var scale = head / 230 / GloryScale;
        c.DrawImage(cutout, SKRect.Create(x + GloryFrame.Left * scale, y + GloryFrame.Top * scale, GloryFrame.Width * scale, GloryFrame.Height * scale),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), paint);
    }

    /// <param name="rim">width of the dark line round it</param>
    /// <param name="light">how far the sun reaches over the edges, and its colour</param>
    SKImage Cutout(int hero, float rim, (SKPoint Reach, SKColor Color)? light = null)
    {
        var size = new SKSizeI((int)GloryFrame.Width, (int)GloryFrame.Height);
        var figure = _glories.GetOrAdd(hero, _ => new(() =>
            GloryCutout.Shoot(_book, _studio, GloryCutout.CardOf(_book, hero), size, new(-GloryFrame.Left, -GloryFrame.Top), GloryScale))).Value;
        return Picture.Draw(size.Width, size.Height, sheet =>
        {
            // Round a thin tip the rim would end in bristles.
            using (var smoothing = SKImageFilter.CreateColorFilter(Steep, SKImageFilter.CreateBlur(rim / 3, rim / 3)))
            using (var paint = new SKPaint { ImageFilter = smoothing })
            {
                sheet.SaveLayer(paint);
                sheet.Silhouette(figure, Tone.Ink, rim);
                sheet.Restore();
            }
            sheet.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
            if (light is not var (reach, sun)) return;
            using var bright = SKColorFilter.CreateBlendMode(sun, SKBlendMode.SrcIn);
            // A glow that spills inward, and on it the edge itself.
            Light(2, 6, .2f);
            Light(1, 1.7f, 1);

            void Light(float width, float blur, float strength)
            {
                using var onto = new SKPaint { BlendMode = SKBlendMode.SrcATop, Color = SKColors.White.Fade(strength) };
                using var lit = new SKPaint { ColorFilter = bright };
                using var soft = SKImageFilter.CreateBlur(blur, blur);
                using var rest = new SKPaint { BlendMode = SKBlendMode.DstOut, ImageFilter = soft };
                sheet.SaveLayer(onto);
                sheet.DrawImage(figure, 0, 0, SKSamplingOptions.Default, lit);
                sheet.DrawImage(figure, -reach.X * width, -reach.Y * width, SKSamplingOptions.Default, rest);
                sheet.Restore();
            }
        });
    }

    /// <summary>The first hero, and to the right the second. A hand that the first raised would come out behind the second's face.</summary>
    public void Pair(SKCanvas c, int[] heroes, float x, float y, float head, SKColor? shade = null)
    {
        Show(c, heroes.Length > 1 ? Figures(heroes[0]).Close : Figures(heroes[0]).Middle, x, y, head, shade);
        if (heroes.Length > 1) Stand(c, heroes[1], x + head * 1.3f, y + head * .14f, head * .98f, true, shade);
    }

    /// <summary>Up to three heroes, the first before the others.</summary>
    public void Group(SKCanvas c, int[] heroes, float x, float y, float head)
    {
        if (heroes.Length > 1) Stand(c, heroes[1], x - head * 1.35f, y + head * .34f, head * .8f, true);
        if (heroes.Length > 2) Stand(c, heroes[2], x + head * 1.4f, y + head * .28f, head * .8f, true);
        Stand(c, heroes[0], x, y, head);
    }

    SKImage Figure(int hero, string pose, string face)
    {
        using var player = _studio.Pose(hero, 1, pose, face);
        // they would fly into a neighbour's face
        if (player.Rig.FindParameter("ScarfEnd") is >= 0 and var ends)
        {
            player[ends] = 0;
            player.Solve(0);
        }
        return Picture.Draw((int)Frame.Width, (int)Frame.Height, c =>
        {
            c.Concat(Studio.View(player, new(-Frame.Left, -Frame.Top), 1 / _book.Hero(hero).Build.Head, 0));
            player.Draw(c);
        });
    }
}

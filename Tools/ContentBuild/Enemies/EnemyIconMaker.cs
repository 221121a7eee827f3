/*
 * Gives one product for each enemy on the sheet, whose picture is painted only when its function
 * is called. Paint poses the rig without swaying, draws it on a large stage, cuts it to its solid
 * bounds, fits these into the icon and enlarges the result about the head within a badge. All this
 * happens at double size and is halved at the end.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;
using Pelso.Utility;

namespace Pelso.ContentBuild.Enemies;

/// <summary>Paints the small icons by which lists show who waits in a battle.</summary>
public sealed class EnemyIconMaker : IMaker
{
    const int Size = 288, Stage = 1200;

    /// <summary>Drawn larger and then made smaller, the rim has no steps.</summary>
    const int Drawn = Size * 2;

    /// <summary>How much of the icon the head fills, as against the whole figure.</summary>
    const float Nearness = 1.72f;

    /// <summary>Where the head would be if the whole figure were seen, as shares of the icon.</summary>
    static readonly Dictionary<EnemyKind, SKPoint> _heads = new()
    {
        [EnemyKind.Wisp] = new(.5f, .46f), [EnemyKind.Bird] = new(.6f, .36f), [EnemyKind.Golem] = new(.5f, .4f), [EnemyKind.Ball] = new(.52f, .48f),
    };

    public IReadOnlyList<string> Sources => [.. HeroMaker.Paints, "Tools/ContentBuild/Enemies"];

    public IEnumerable<Product> Products(string root)
    {
        var book = LookBook.Of(root);
        return
        [
            .. from enemy in EnemySheet.Load(root)
               select new Product(PelsoPathGetter.GetSDIcon01Path((int)enemy.Kind), $"{enemy}", () => Paint(book, enemy.Kind, enemy.Colour.Color())),
        ];
    }

    /// <summary>
    /// Each kind needs its place in _heads; the lookup throws for one that is missing.
    /// </summary>
    static byte[] Paint(LookBook book, EnemyKind enemy, SKColor colour)
    {
        using var player = new RigPlayer(EnemyRigs.Of(book, enemy, colour)) { Sways = false };
        player.Solve(0);
        using var figure = Picture.Draw(Stage, Stage, c =>
        {
            c.Translate(Stage / 2f, Stage * .9f);
            c.Scale(1 / player.Rig.Scale);
            player.Draw(c);
        });
        var bounds = BoundsOf(figure);
        var room = SKRect.Create(Drawn * .09f, Drawn * .08f, Drawn * .82f, Drawn * .82f).AspectFit(bounds.Size);
        var sampling = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        using var icon = Picture.Draw(Drawn, Drawn, c =>
        {
            using var badge = Geo.Round(Geo.Box(Drawn * .06f, Drawn * .06f, Drawn * .88f, Drawn * .88f), Drawn * .3f);
            c.Line(badge, Tone.White, Drawn * .10f);
            c.Line(badge, Tone.Night, Drawn * .035f);
            c.Fill(badge, colour.Mix(Tone.Night, .78f), colour.Mix(Tone.Night, .4f));
            using var small = Picture.Draw(Drawn, Drawn, inner => inner.DrawImage(figure, bounds, room, sampling));
            // From here on the figure is cut at the badge, whose rim is already drawn.
            c.ClipPath(badge, SKClipOperation.Intersect, true);
            c.Translate(Drawn / 2f, Drawn / 2f);
            c.Scale(Nearness);
            // The last shift acts first: the head's point goes to 0,0, is enlarged there and lands
            // in the middle. For the golem 288,230.4 comes to 288,288.
            c.Translate(-_heads[enemy].X * Drawn, -_heads[enemy].Y * Drawn);
            c.Silhouette(small, Tone.White, 5);
            c.DrawImage(small, 0, 0, sampling);
        });
        return Picture.Cutout(Size, Size, c => c.DrawImage(icon, SKRect.Create(Size, Size), sampling));
    }

    static SKRect BoundsOf(SKImage image)
    {
        using var bitmap = SKBitmap.FromImage(image);
        // Faint pixels, such as soft edges, do not count. The pixels come row by row, so with a
        // stage 1200 wide the index 2405 is 5,2.
        var solid = bitmap.Pixels.Index().Where(pixel => pixel.Item.Alpha > 128).Select(pixel => (X: pixel.Index % Stage, Y: pixel.Index / Stage)).ToList();
        // The right and lower edges lie past the last pixel, hence the 1. Without a single solid
        // pixel Min throws.
        return new(solid.Min(at => at.X), solid.Min(at => at.Y), solid.Max(at => at.X) + 1, solid.Max(at => at.Y) + 1);
    }
}

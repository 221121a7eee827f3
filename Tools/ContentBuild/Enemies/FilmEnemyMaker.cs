using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Finale;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;
using Pelso.Utility;

namespace Pelso.ContentBuild.Enemies;

/// <summary>Paints each enemy: for the film before its fight, how it waits for the hero and how the blow bends it, as a shadow; and lit, ready for a fight.</summary>
public sealed class FilmEnemyMaker : IMaker
{
    public const string Waiting = "Waiting", Struck = "Struck", Lit = "Lit";

    const int Width = 860, Height = 720;

    /// <summary>Beside the figure, for the light round it.</summary>
    const float Edge = 24;

    /// <summary>Where the eyes are.</summary>
    static readonly SKPoint _eyes = new(430, 300);

    public IReadOnlyList<string> Sources => [.. HeroMaker.Paints, "Tools/ContentBuild/Enemies"];

    public IEnumerable<Product> Products(string root)
    {
        var book = LookBook.Of(root);
        foreach (var (enemy, attribute) in EnemySheet.Load(root))
        {
            var colour = attribute.Color();
            yield return Film(Waiting, () => Paint(book, enemy, colour, Lurk, colour.Mix(Tone.HoloPink, .4f).Fade(.9f), 1, "01_Btlmtn_001_Idol"));
            yield return Film(Struck, () => Paint(book, enemy, colour, Lurk, colour.Mix(Tone.White, .4f), 1, "01_Btlmtn_007_Damage_In"));
            yield return Film(Lit, () => Paint(book, enemy, colour, Glare, colour.Mix(Tone.White, .3f).Fade(.9f), .75f, "01_Btlmtn_009_Pose_Loop"));

            Product Film(string moment, Func<byte[]> paint) =>
                new(PelsoPathGetter.GetFilmEnemyTexturePath((int)enemy, moment), $"{enemy} {attribute}{book.MotionSource}", paint);
        }
    }

    /// <summary>Without the shadow on a ground, since it flies, and as large as the picture allows.</summary>
    /// <param name="eyes">how large their fire is</param>
    static byte[] Paint(LookBook book, EnemyKind enemy, SKColor colour, Action<SKCanvas, SKImage, SKColor> light, SKColor fire, float eyes,
        string motion)
    {
        var rig = EnemyRigs.Of(book, enemy, colour);
        using var player = MotionSheet.Play(rig.Only(i => rig.Parts[i].Name != "shadow"), motion + Motions.Inverted, .6f);
        var small = SKMatrix.CreateScaleTranslation(.5f / player.Rig.Scale, .5f / player.Rig.Scale, Width / 2f, Height * .8f);
        using var likeness = Draw(small);
        var (reach, middle) = (WholeHero.Bounds(likeness), small.MapPoint(player.Place(player.Rig.FindNode("gaze"))));
        var larger = MathF.Min(MathF.Min((_eyes.X - Edge) / (middle.X - reach.Left), (Width - Edge - _eyes.X) / (reach.Right - middle.X)),
            MathF.Min((_eyes.Y - Edge) / (middle.Y - reach.Top), (Height - Edge - _eyes.Y) / (reach.Bottom - middle.Y)));
        var place = small.PostConcat(SKMatrix.CreateScaleTranslation(larger, larger, _eyes.X - middle.X * larger, _eyes.Y - middle.Y * larger));
        return Picture.Photo(Width, Height, c =>
        {
            using var figure = Draw(place);
            light(c, figure, colour);
            Eyes(c, fire, eyes * larger / 2);
        });

        SKImage Draw(SKMatrix view) => Picture.Draw(Width, Height, sheet =>
        {
            sheet.SetMatrix(view);
            player.Draw(sheet);
        });
    }

    /// <summary>A shadow, of which one sees the edges and the burning eyes.</summary>
    static void Lurk(SKCanvas c, SKImage figure, SKColor colour)
    {
        c.Silhouette(figure, colour.Mix(Tone.White, .3f), 3);
        using var dusk = SKColorFilter.CreateLighting(Tone.Hex("241A48"), Tone.Hex("08051A"));
        using var dark = new SKPaint { ColorFilter = dusk };
        using var body = Picture.Draw(Width, Height, sheet => sheet.DrawImage(figure, 0, 0, SKSamplingOptions.Default, dark));
        c.DrawImage(body, 0, 0, SKSamplingOptions.Default);
        Lighting.Rim(c, body, new(.95f, .3f), 9, colour.Mix(Tone.White, .2f));
    }

    /// <summary>In full light, with a shine round it.</summary>
    static void Glare(SKCanvas c, SKImage figure, SKColor colour)
    {
        using var soft = SKImageFilter.CreateBlur(16, 16);
        using var shine = new SKPaint { ImageFilter = soft };
        c.SaveLayer(shine);
        c.Silhouette(figure, colour.Mix(Tone.White, .35f), 12);
        c.Restore();
        c.Silhouette(figure, Tone.Ink, 4);
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
    }

    static void Eyes(SKCanvas c, SKColor fire, float size)
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Spot(_eyes.X + (side * 40 - 14) * size, _eyes.Y, 62 * size, 46 * size, fire);
            c.Spot(_eyes.X + (side * 40 - 14) * size, _eyes.Y, 22 * size, 14 * size, Tone.White, .4f);
        }
    }
}

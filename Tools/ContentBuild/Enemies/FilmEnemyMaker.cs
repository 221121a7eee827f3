using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Finale;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;
using Pelso.Utility;

namespace Pelso.ContentBuild.Enemies;

/// <summary>Paints each enemy for the film before its fight: how it waits for the hero in the dark, how the first blow throws it back, and
/// lit, ready for a fight.</summary>
public sealed class FilmEnemyMaker : IMaker
{
    public const string Waiting = "Waiting", Struck = "Struck", Lit = "Lit";

    const int Width = 860, Height = 720;

    /// <summary>Beside the figure, for the light round it.</summary>
    const float Edge = 24;

    /// <summary>How far the chest is below the eyes, in the rig's units.</summary>
    const float Chest = 84;

    /// <summary>Where the films let the blow meet the chest, and where they let the eyes light up.</summary>
    static readonly SKPoint _met = new(360, 430), _eyes = new(430, 300);

    public IReadOnlyList<string> Sources => [.. HeroMaker.Paints, "Tools/ContentBuild/Enemies"];

    public IEnumerable<Product> Products(string root)
    {
        var book = LookBook.Of(root);
        foreach (var (enemy, attribute) in EnemySheet.Load(root))
        {
            var colour = attribute.Color();
            yield return Film(Waiting, () => Paint(book, enemy, colour, Lurk, colour.Mix(Tone.HoloPink, .4f).Fade(.9f), 1, "01_Btlmtn_001_Idol", _eyes, 0));
            yield return Film(Struck, () => Paint(book, enemy, colour, Glare, default, 0, "01_Btlmtn_007_Damage_In", _met, Chest));
            yield return Film(Lit, () => Paint(book, enemy, colour, Glare, colour.Mix(Tone.White, .3f).Fade(.9f), .75f, "01_Btlmtn_009_Pose_Loop", _eyes, 0));

            Product Film(string moment, Func<byte[]> paint) =>
                new(PelsoPathGetter.GetFilmEnemyTexturePath((int)enemy, moment), $"{enemy} {attribute}{book.MotionSource}", paint);
        }
    }

    /// <summary>Without the shadow on a ground, since it flies, and as large as the picture allows.</summary>
    /// <param name="eyes">how large their fire is; 0 while they are squeezed</param>
    /// <param name="at">where on the picture the place is that is so far below the eyes</param>
    static byte[] Paint(LookBook book, EnemyKind enemy, SKColor colour, Action<SKCanvas, SKImage, SKColor> light, SKColor fire, float eyes,
        string motion, SKPoint at, float below)
    {
        var rig = EnemyRigs.Of(book, enemy, colour);
        using var player = MotionSheet.Play(rig.Only(i => rig.Parts[i].Name != "shadow"), motion + Motions.Inverted, eyes > 0 ? .6f : .16f);
        var small = SKMatrix.CreateScaleTranslation(.5f / player.Rig.Scale, .5f / player.Rig.Scale, Width / 2f, Height * .8f);
        using var likeness = Draw(small);
        var (reach, middle) = (WholeHero.Bounds(likeness), small.MapPoint(player.Place(player.Rig.FindNode("gaze"))) + new SKPoint(0, below / 2));
        var larger = MathF.Min(MathF.Min((at.X - Edge) / (middle.X - reach.Left), (Width - Edge - at.X) / (reach.Right - middle.X)),
            MathF.Min((at.Y - Edge) / (middle.Y - reach.Top), (Height - Edge - at.Y) / (reach.Bottom - middle.Y)));
        var place = small.PostConcat(SKMatrix.CreateScaleTranslation(larger, larger, at.X - middle.X * larger, at.Y - middle.Y * larger));
        return Picture.Photo(Width, Height, c =>
        {
            using var figure = Draw(place);
            light(c, figure, colour);
            var gaze = place.MapPoint(player.Place(player.Rig.FindNode("gaze")));
            if (eyes > 0) Eyes(c, gaze, fire, eyes * larger / 2);
            else Crack(c, gaze, colour, larger / 2);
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

    static void Eyes(SKCanvas c, SKPoint at, SKColor fire, float size)
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Spot(at.X + (side * 40 - 14) * size, at.Y, 62 * size, 46 * size, fire);
            c.Spot(at.X + (side * 40 - 14) * size, at.Y, 22 * size, 14 * size, Tone.White, .4f);
        }
    }

    /// <summary>Where the blow has split the mask, it shines from within.</summary>
    static void Crack(SKCanvas c, SKPoint at, SKColor colour, float size)
    {
        using var split = Geo.Svg("M-58 -104 L-30 -62 L-44 -34 L-4 -8 L-20 24 L22 52 L14 88 L4 54 L-36 28 L-24 -2 L-62 -32 L-44 -62 Z"
            + " M-4 -8 L40 -22 L66 -60 L44 -12 Z M-20 24 L-66 38 L-92 24 L-64 50 Z");
        c.Move(at.X + 38 * size, at.Y + 4 * size, () =>
        {
            c.Layer(SKBlendMode.SrcOver, () => c.Line(split, colour.Mix(Tone.White, .3f), 12), 7);
            c.Line(split, colour.Mix(Tone.White, .5f), 5);
            c.Fill(split, Tone.White);
        }, size * .8f);
    }
}

using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Finale;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;
using Pelso.Utility;

namespace Pelso.ContentBuild.Enemies;

/// <summary>Paints each enemy for the film before its fight: waiting for the hero and bent by the blow, as a shadow; and lit, ready to fight.</summary>
public sealed class FilmEnemyMaker : IMaker
{
    public const string Waiting = "Waiting", Struck = "Struck", Lit = "Lit";

    const int Width = 860, Height = 720;

    /// <summary>Beside the figure, for the light round it.</summary>
    const float Edge = 24;

    /// <summary>Where the eyes of the one ready for a fight are, on what the others stand, and where the blow meets them.</summary>
    static readonly SKPoint _eyes = new(430, 300), _ground = new(430, 590), _chest = new(370, 400);

    public IReadOnlyList<string> Sources => [.. HeroMaker.Paints, "Tools/ContentBuild/Enemies"];

    public IEnumerable<Product> Products(string root)
    {
        var book = LookBook.Of(root);
        foreach (var (enemy, attribute) in EnemySheet.Load(root))
        {
            var colour = attribute.Color();
            yield return Film(Waiting, "01_Btlmtn_001_Idol", Stand, Lurk);
            yield return Film(Struck, "01_Btlmtn_007_Damage_In", Stand, Reel);
            yield return Film(Lit, "01_Btlmtn_009_Pose_Loop", Face, Glare);

            Product Film(string moment, string motion, Func<SKRect, Stance, SKMatrix> place, Action<SKCanvas, SKImage, SKColor, Stance> light) =>
                new(PelsoPathGetter.GetFilmEnemyTexturePath((int)enemy, moment), $"{enemy} {attribute}{book.MotionSource}",
                    () => Paint(EnemyRigs.Of(book, enemy, colour), motion, place, (c, figure, stance) => light(c, figure, colour, stance)));
        }
    }

    /// <param name="place">tells from its bounds and its stance how it fills the picture</param>
    static byte[] Paint(Rig rig, string motion, Func<SKRect, Stance, SKMatrix> place, Action<SKCanvas, SKImage, Stance> light)
    {
        using var player = MotionSheet.Play(rig.Only(i => rig.Parts[i].Name != "shadow"), motion + Motions.Inverted, .6f);
        var small = SKMatrix.CreateScaleTranslation(.5f / player.Rig.Scale, .5f / player.Rig.Scale, Width / 2f, Height * .8f);
        using var likeness = Draw(small);
        var view = small.PostConcat(place(WholeHero.Bounds(likeness), In(small)));
        return Picture.Photo(Width, Height, c =>
        {
            using var figure = Draw(view);
            light(c, figure, In(view));
        });

        Stance In(SKMatrix matrix) => new(On(matrix, "gaze"), On(matrix, "ground"), matrix.ScaleX / small.ScaleX / 2);

        SKPoint On(SKMatrix matrix, string node) => matrix.MapPoint(player.Place(player.Rig.FindNode(node)));

        SKImage Draw(SKMatrix matrix) => Picture.Draw(Width, Height, sheet =>
        {
            sheet.SetMatrix(matrix);
            player.Draw(sheet);
        });
    }

    /// <summary>As large as the picture allows with the eyes in their place.</summary>
    static SKMatrix Face(SKRect reach, Stance stance)
    {
        var eyes = stance.Eyes;
        var larger = MathF.Min(MathF.Min((_eyes.X - Edge) / (eyes.X - reach.Left), (Width - Edge - _eyes.X) / (reach.Right - eyes.X)),
            MathF.Min((_eyes.Y - Edge) / (eyes.Y - reach.Top), (Height - Edge - _eyes.Y) / (reach.Bottom - eyes.Y)));
        return SKMatrix.CreateScaleTranslation(larger, larger, _eyes.X - eyes.X * larger, _eyes.Y - eyes.Y * larger);
    }

    /// <summary>As large as the picture allows with the feet on the ground.</summary>
    static SKMatrix Stand(SKRect reach, Stance stance)
    {
        var larger = MathF.Min((Width - 2 * Edge) / reach.Width,
            MathF.Min((_ground.Y - Edge) / (stance.Feet.Y - reach.Top), (Height - Edge - _ground.Y) / MathF.Max(1, reach.Bottom - stance.Feet.Y)));
        return SKMatrix.CreateScaleTranslation(larger, larger, _ground.X - reach.MidX * larger, _ground.Y - stance.Feet.Y * larger);
    }

    /// <summary>Against the light, so that one sees its edges and its burning eyes; the hero's own shine falls on it from the left.</summary>
    static void Lurk(SKCanvas c, SKImage figure, SKColor colour, Stance stance)
    {
        Shadow(c, figure, stance.Feet);
        Dim(c, figure, Tone.Hex("5E4E98"), Tone.Hex("060314"));
        using var lit = Picture.Draw(Width, Height, sheet =>
        {
            sheet.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
            sheet.Wash(SKBlendMode.DstIn, new SKPoint(0, _chest.Y), new SKPoint(Width * .7f, _chest.Y - 90), Tone.White.Fade(.75f), Tone.White.Fade(0));
        });
        c.DrawImage(lit, 0, 0, SKSamplingOptions.Default);
        Lighting.Rim(c, figure, new(.8f, .6f), 10, colour.Mix(Tone.White, .4f));
        stance.Burn(c, colour.Mix(Tone.HoloPink, .4f).Fade(.9f), 1);
    }

    /// <summary>The blow lights it from where it lands, and leaves the rest in the dark. It will fly, and has no shadow with it.</summary>
    static void Reel(SKCanvas c, SKImage figure, SKColor colour, Stance stance)
    {
        Dim(c, figure, Tone.Hex("7A68B8"), Tone.Hex("060314"));
        using var lit = Picture.Draw(Width, Height, sheet =>
        {
            sheet.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
            sheet.Wash(SKBlendMode.DstIn, _chest, 470, Tone.White, Tone.White, Tone.White.Fade(.6f), Tone.White.Fade(0));
            sheet.Wash(SKBlendMode.SrcATop, _chest, 150, Tone.White.Fade(.4f), colour.Mix(Tone.White, .6f).Fade(.14f), colour.Fade(0));
        });
        c.DrawImage(lit, 0, 0, SKSamplingOptions.Default);
        Lighting.Rim(c, figure, new(.7f, -.7f), 9, colour.Mix(Tone.White, .6f));
    }

    static void Shadow(SKCanvas c, SKImage figure, SKPoint feet)
    {
        var wide = MathF.Min(WholeHero.Bounds(figure).Width * .44f, MathF.Min(feet.X, Width - feet.X));
        c.Spot(feet.X, feet.Y, wide, 44, Tone.Ink.Fade(.75f), .5f);
    }

    static void Dim(SKCanvas c, SKImage figure, SKColor light, SKColor haze)
    {
        using var dusk = SKColorFilter.CreateLighting(light, haze);
        using var dark = new SKPaint { ColorFilter = dusk };
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default, dark);
    }

    /// <summary>In full light, with a shine round it.</summary>
    static void Glare(SKCanvas c, SKImage figure, SKColor colour, Stance stance)
    {
        using var soft = SKImageFilter.CreateBlur(16, 16);
        using var shine = new SKPaint { ImageFilter = soft };
        c.SaveLayer(shine);
        c.Silhouette(figure, colour.Mix(Tone.White, .35f), 12);
        c.Restore();
        c.Silhouette(figure, Tone.Ink, 4);
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
        stance.Burn(c, colour.Mix(Tone.White, .3f).Fade(.9f), .75f);
    }

    /// <summary>Where a figure's eyes and feet are, and how large it is.</summary>
    readonly record struct Stance(SKPoint Eyes, SKPoint Feet, float Size)
    {
        public void Burn(SKCanvas c, SKColor fire, float strength)
        {
            var size = strength * Size;
            foreach (var side in new[] { -1, 1 })
            {
                var x = Eyes.X + (side * 40 - 14) * size;
                c.Spot(x, Eyes.Y, 62 * size, 46 * size, fire);
                c.Spot(x, Eyes.Y, 22 * size, 14 * size, Tone.White, .4f);
            }
        }
    }
}

using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Those who stand together on a still. Whoever comes nearer to us throws a soft shadow on the others, and air lies before who is far.</summary>
/// <param name="nearest">the size of the nearest of them</param>
sealed class Crowd(SKSizeI size, float nearest) : IDisposable
{
    readonly SKSurface _behind = SKSurface.Create(new SKImageInfo(size.Width, size.Height));

    /// <summary>Those who are seen so far.</summary>
    public SKCanvas Behind => _behind.Canvas;

    /// <summary>No shadow falls on who stands behind a thing.</summary>
    /// <param name="thing">paints it on them</param>
    public void Hide(Action thing) => Behind.Layer(SKBlendMode.DstOut, thing);

    /// <param name="left">where the figure's strip begins on the picture</param>
    public void Join(SKCanvas c, SKImage figure, float left, SceneLight light, SKPoint face, float scale)
    {
        using (var others = _behind.Snapshot())
        // on a face it would look like a bruise
        using (var cloth = ClothFilter.Of(others))
        using (var seen = cloth.WithLocalMatrix(SKMatrix.CreateTranslation(-left, 0)))
        using (var within = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = seen })
            c.Layer(SKBlendMode.Multiply, () =>
            {
                var side = light.Aside(face);
                c.Layer(SKBlendMode.SrcOver, () => Shadow(side * 44, 26), 11 * scale);
                c.Layer(SKBlendMode.SrcOver, () => Shadow(side * 16, 11), 3 * scale);
                c.DrawPaint(within);
            });
        Behind.DrawImage(figure, left, 0, SKSamplingOptions.Default);

        void Shadow(float x, float y)
        {
            using var dark = SKColorFilter.CreateBlendMode((light.Reflex ?? light.Shade).Mix(Tone.Dusk, .3f).Fade(.62f), SKBlendMode.SrcIn);
            using var paint = new SKPaint { ColorFilter = dark };
            c.DrawImage(figure, x * scale, y * scale, SKSamplingOptions.Default, paint);
        }
    }

    /// <summary>What lies between us and somebody who stands further off than the nearest.</summary>
    public SKColorFilter Air(SceneLight light, float far)
    {
        var air = light.Far.Mix(light.Key, .5f).Mix(Tone.White, .2f);
        return SKColorFilter.CreateBlendMode(air.Fade(.24f * Math.Clamp(1 - far / nearest, 0, .8f)), SKBlendMode.SrcATop);
    }

    public void Dispose() => _behind.Dispose();
}

using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The parts of a head that take light and shade in their own ways, each in a picture of its own.</summary>
/// <param name="pose">brings some parts of the head into its pose</param>
/// <param name="size">of the pictures</param>
/// <param name="view">from the head to them</param>
/// <param name="scale">pixels per unit of the head</param>
sealed class FaceLayers : IDisposable
{
    readonly SKRect _face;

    public FaceLayers(SKCanvas canvas, Rig rig, Func<Rig, RigPlayer> pose, SKSizeI size, SKMatrix view, float scale)
    {
        Canvas = canvas;
        var firstHair = rig.Parts.Index().Last(part => part.Item.Name.StartsWith("mouth", StringComparison.Ordinal)).Index + 1;
        Chin = Plane(i => rig.Parts[i].Name == "face");
        using var bare = pose(rig.Only(i => rig.Parts[i].Name is "face" or "earL" or "earR" or "earLNear" or "earRNear"));
        Skin = Sheet(bare);
        _face = view.MapRect(bare.Bounds).Grow(40 * scale);
        Hair = Plane(i => i >= firstHair);
        Shorn = Plane(i => rig.Parts[i].Name.StartsWith("shaven", StringComparison.Ordinal));
        Fringe = Plane(i => i >= firstHair && (StatueHead.IsHair(rig.Parts[i].Name) || rig.Parts[i].Name == "hat"));
        Eyes = Plane(i => EyeParts.Looks(rig.Parts[i].Name));

        SKImage Plane(Func<int, bool> shows)
        {
            using var player = pose(rig.Only(shows));
            return Sheet(player);
        }

        SKImage Sheet(RigPlayer player) => Picture.Draw(size.Width, size.Height, sheet =>
        {
            sheet.Concat(view);
            player.Draw(sheet);
        });
    }

    public SKCanvas Canvas { get; }

    /// <summary>Without the ears: they may lie under hair, which throws no shadow of theirs.</summary>
    public SKImage Chin { get; }

    public SKImage Skin { get; }
    public SKImage Hair { get; }
    public SKImage Shorn { get; }

    /// <summary>What throws a shadow on the face.</summary>
    public SKImage Fringe { get; }

    public SKImage Eyes { get; }

    /// <summary>Most of the head's picture is hair.</summary>
    public void OnFace(SKBlendMode mode, Action paint)
    {
        Canvas.Save();
        Canvas.ClipRect(_face);
        Canvas.Layer(mode, paint);
        Canvas.Restore();
    }

    /// <summary>Lays the shape of a layer on the canvas, in one colour.</summary>
    public void Flat(SKImage layer, SKPoint by, SKColor color, SKBlendMode mode, float soft)
    {
        using var tint = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn);
        using var blur = soft > 0 ? SKImageFilter.CreateBlur(soft, soft) : null;
        using var paint = new SKPaint { ColorFilter = tint, ImageFilter = blur, BlendMode = mode };
        Canvas.DrawImage(layer, by, SKSamplingOptions.Default, paint);
    }

    /// <summary>Takes layers out of what has just been laid.</summary>
    public void Spare(params ReadOnlySpan<SKImage> layers)
    {
        foreach (var layer in layers) Flat(layer, default, SKColors.White, SKBlendMode.DstOut, 0);
    }

    public void Dispose()
    {
        foreach (var layer in new[] { Chin, Skin, Hair, Shorn, Fringe, Eyes }) layer.Dispose();
    }
}

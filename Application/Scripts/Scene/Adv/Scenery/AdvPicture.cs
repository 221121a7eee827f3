namespace Pelso.Scene.Adv;

/// <summary>A display object that is one picture.</summary>
public abstract class AdvPicture : AdvItemBase
{
    [Field] protected OskorImage image = null!;

    public virtual void SetImage(Sprite? sprite) => (image.Sprite, image.Enabled) = (sprite, sprite != null);

    public void SetAlpha(float alpha) => image.Color = image.Color.WithAlpha((byte)MathF.Round(255 * Math.Clamp(alpha, 0, 1)));

    public void ImageColorAlphaOff() => SetAlpha(0);

    public override void SetImageColor(SKColor color) => image.Color = color;

    public override void ResetImageColorAlpha() => SetAlpha(1);
}

public sealed class AdvStill : AdvPicture;

/// <summary>A thing that is held up to the reader, as large as its picture is.</summary>
public sealed class AdvObj : AdvPicture
{
    public override void SetImage(Sprite? sprite)
    {
        base.SetImage(sprite);
        image.Rect.SizeDelta = sprite?.Size ?? default;
    }
}

using Pelso.Engine.Drawing;

namespace Pelso.Engine.Interface;

public enum ImageType { Simple, Sliced, Tiled, Filled }

/// <summary>A sprite in its rectangle; without a sprite, the rectangle in its colour.</summary>
public class Image : Graphic
{
    [Field(Optional = true)] Sprite? _sprite;
    [Field] ImageType _type;
    Sprite? _overrideSprite;

    public Sprite? Sprite { get => _sprite; set => Set(ref _sprite, value); }

    /// <summary>Shown in place of the sprite while there is one.</summary>
    public Sprite? OverrideSprite { get => _overrideSprite ?? _sprite; set => Set(ref _overrideSprite, value); }
    public ImageType Type { get => _type; set => Set(ref _type, value); }

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        World.Touch();
    }

    protected internal override void Draw(Pen pen)
    {
        var area = Rect.Area.Down;
        if (OverrideSprite is not { } sprite)
        {
            pen.Canvas.DrawRect(area, pen.Fresh(Color));
            return;
        }
        var paint = pen.Fresh(SKColors.White.WithAlpha(Color.Alpha));
        if (Color.WithAlpha(255) != SKColors.White) paint.ColorFilter = SKColorFilter.CreateBlendMode(Color.WithAlpha(255), SKBlendMode.Modulate);
        if (_type == ImageType.Sliced && sprite.Border != default)
        {
            var border = sprite.Border;
            pen.Canvas.DrawImageNinePatch(sprite.Texture,
                new SKRectI((int)border.X, (int)border.W, sprite.Texture.Width - (int)border.Z, sprite.Texture.Height - (int)border.Y),
                area, SKFilterMode.Linear, paint);
            return;
        }
        pen.Canvas.DrawImage(sprite.Texture, sprite.Source, area, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }
}

using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.Engine.Interface;

/// <summary>A picture, or a part of one, with the borders that keep their size when it is stretched.</summary>
/// <param name="Source">where it lies on the texture, y down</param>
/// <param name="Border">left, bottom, right, top in pixels of the whole picture, padding included</param>
public sealed record Sprite(string Name, SKImage Texture, SKRect Source, Vector4 Border = default, float PixelsPerUnit = 100)
{
    public Sprite(string name, SKImage texture) : this(name, texture, SKRect.Create(texture.Width, texture.Height)) { }

    static readonly SKImage Nothing = SKImage.FromPixelCopy(new SKImageInfo(1, 1), new byte[4]);

    /// <summary>What paints itself, in the colour of its image, at the size at which it is shown.</summary>
    public Surface? Surface { get; private init; }

    public static Sprite Of(Surface surface) => new(surface.Name, Nothing) { Surface = surface };

    /// <summary>Clear margins that were cut off when the picture was packed: left, bottom, right, top.</summary>
    public Vector4 Padding { get; init; }

    public Vector2 Pivot { get; init; } = new(.5f, .5f);

    /// <summary>Whether the texture goes on beyond its edges, as a pattern.</summary>
    public bool Repeats { get; init; }

    /// <summary>Size of the whole picture in pixels.</summary>
    public Vector2 Size => new(Source.Width + Padding.X + Padding.Z, Source.Height + Padding.Y + Padding.W);

    /// <summary>Its part of the texture in fractions from the lower left corner: left, bottom, right, top.</summary>
    public Vector4 Uv => new(Source.Left / Texture.Width, 1 - Source.Bottom / Texture.Height,
        Source.Right / Texture.Width, 1 - Source.Top / Texture.Height);
}

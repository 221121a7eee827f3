using System.Numerics;

namespace Pelso.Engine.Interface;

/// <summary>A picture, or a part of one, with the borders that keep their size when it is stretched.</summary>
/// <param name="Border">left, bottom, right, top in pixels</param>
public sealed record Sprite(string Name, SKImage Texture, SKRect Source, Vector4 Border = default, float PixelsPerUnit = 100)
{
    public Sprite(string name, SKImage texture) : this(name, texture, SKRect.Create(texture.Width, texture.Height)) { }

    public Vector2 Size => new(Source.Width, Source.Height);
    public Vector2 Pivot { get; init; } = new(.5f, .5f);
}

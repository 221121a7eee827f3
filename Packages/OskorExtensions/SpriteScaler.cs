using System.Numerics;
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorExtensions;

/// <summary>Scales the sprite on its object to a size.</summary>
public sealed class SpriteScaler : Component
{
    public static readonly Vector2 DefaultTargetDeltaSize = new(1334, 1000);

    [Field(Word = "size")] Vector2 targetDeltaSize = DefaultTargetDeltaSize;
    /// <summary>Units that the shorter side gets in addition.</summary>
    [Field] int textureMargin;

    Vector2 cachedSizeOfTexture = Vector2.One;

    public SpriteRenderer? spriteRenderer => GetComponent<SpriteRenderer>();
    public Vector2 deltaSize => new Vector2(Transform.LocalScale.X, Transform.LocalScale.Y) * sizeOfTexture;

    /// <summary>The last one known while no sprite is shown.</summary>
    public Vector2 sizeOfTexture => spriteRenderer?.Sprite?.Texture is { } texture
        ? cachedSizeOfTexture = new(texture.Width, texture.Height)
        : cachedSizeOfTexture;

    /// <summary>The depth is flat.</summary>
    public void Apply()
    {
        if (PictureScale.Cover(targetDeltaSize, sizeOfTexture, textureMargin) is { } scale) Transform.LocalScale = new(scale, 0);
    }
}

using System.Numerics;

namespace OskorUI;

partial class OskorAtlas
{
    /// <summary>Whether a sprite's mesh is its rectangle or follows its outline.</summary>
    public enum SpriteMeshType { FullRect, Tight }

    /// <summary>Where a picture lies on the atlas, and what it was before its clear margins were cut off.</summary>
    public readonly record struct SpriteData(
        Vector2 sizeOfSrcTex, Vector4 padding, Vector2 uvMinOnSrcTex, Vector2 uvMaxOnSrcTex, Vector2 uvMinOnAtlas, Vector2 uvMaxOnAtlas,
        Vector2 pivot, float pixelsPerUnit, uint extrude, SpriteMeshType spriteMeshType, Vector4 border, bool genPhysicsShape)
    {
        public SpriteData() : this(default, default, default, default, default, default, default, 0, 0, SpriteMeshType.Tight, default, false) { }

        public Vector4 normalizedBorderOnSrcTex => Normalize(border);
        public Vector4 normalizedPaddingOnSrcTex => Normalize(padding);
        public Vector4 uvOnSrcTex => new(uvMinOnSrcTex, uvMaxOnSrcTex.X, uvMaxOnSrcTex.Y);
        public Vector4 uvOnAtlas => new(uvMinOnAtlas, uvMaxOnAtlas.X, uvMaxOnAtlas.Y);

        /// <param name="place">the kept part on the atlas in pixels, y down</param>
        public static SpriteData FromPixels(SKRect place, Vector2 atlas, Vector4 padding, Vector4 border)
        {
            var size = new Vector2(place.Width + padding.X + padding.Z, place.Height + padding.Y + padding.W);
            return new(size, padding,
                new Vector2(padding.X, padding.Y) / size, (size - new Vector2(padding.Z, padding.W)) / size,
                new(place.Left / atlas.X, 1 - place.Bottom / atlas.Y), new(place.Right / atlas.X, 1 - place.Top / atlas.Y),
                new(.5f, .5f), 100, 0, SpriteMeshType.FullRect, border, false);
        }

        Vector4 Normalize(Vector4 sides) => new(sides.X / sizeOfSrcTex.X, sides.Y / sizeOfSrcTex.Y,
            (sizeOfSrcTex.X - sides.Z) / sizeOfSrcTex.X, (sizeOfSrcTex.Y - sides.W) / sizeOfSrcTex.Y);
    }

    public readonly record struct NameIndexedSpriteData(string name, SpriteData spriteData);
}

/*
 * Turns a list of sprites into two products, a texture and a prefab that tells where each sprite
 * lies on it. Products fixes the layout through Place at once, while painting and describing wait
 * in delegates until the content is asked for. Both use the same places, so picture and list
 * agree.
 */
using System.Security;
using System.Text;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Atlases;

/// <summary>Lays pictures side by side on one texture, and lists their places for the game.</summary>
static class AtlasPacker
{
    // Smooth drawing reaches a pixel beyond a picture's rim, and more where it is shown smaller.
    const int Gap = 4, Widest = 2048;

    /// <param name="name">of the atlas below the resource folder, without ending</param>
    /// <param name="isSeldomSeen">stays packed until it is drawn</param>
    public static IEnumerable<Product> Products(string name, IReadOnlyList<AtlasSprite> sprites, bool isSeldomSeen = false)
    {
        // Names, sizes, own inputs and likenesses go into both products' inputs, so a change in
        // any of them alters both.
        var inputs = string.Join('\n', sprites.Select(static s => $"{s.Name} {s.Width} {s.Height} {s.Inputs} {s.Like}"));
        var texture = $"{name}_Texture";
        // Sprites that are like another are not painted. Tallest first keeps the rows tight, and
        // the ordinal order of names makes the layout independent of the order given for sprites
        // with different names.
        var painted = sprites.Where(static s => s.Like == null).OrderByDescending(static s => s.Height).ThenBy(static s => s.Name, StringComparer.Ordinal)
            .ToList();
        // Wide enough for a single row when that fits: two sprites of 60 give 64 + 64 + 4 = 132.
        // Beyond 2048 they wrap.
        var width = Math.Min(Widest, painted.Sum(static s => s.Width + Gap) + Gap);
        var (places, height) = Place(painted, width);
        yield return new($"{Packing.ContentSources.ResourceFolder}/{texture}.png", inputs, () => Picture.Cutout(width, height, c =>
        {
            foreach (var sprite in painted)
            {
                var place = places[sprite.Name];
                c.Save();
                // Clips before moving the origin, since the place is in atlas coordinates. A
                // sprite that paints past its size thus cannot reach its neighbours.
                c.ClipRect(place);
                c.Translate(place.Left, place.Top);
                sprite.Paint(c);
                c.Restore();
            }
        })) { ClassName = isSeldomSeen ? ClassTypeReference.Texture : null };
        yield return new($"{Packing.ContentSources.ResourceFolder}/{name}.prefab", inputs, () => Encoding.UTF8.GetBytes(Describe(texture, sprites, places)));
    }

    static (Dictionary<string, SKRectI> Places, int Height) Place(IEnumerable<AtlasSprite> sprites, int width)
    {
        var places = new Dictionary<string, SKRectI>();
        int x = Gap, y = Gap, row = 0;
        foreach (var sprite in sprites)
        {
            // Starts a new row when the sprite and its right gap would pass the width. At width
            // 132 a second sprite of 60 begins at 68 and ends with its gap at just 132, so it
            // stays. A sprite must be at most 2040 wide to fit between the gaps.
            if (x + sprite.Width + Gap > width) (x, y, row) = (Gap, y + row + Gap, 0);
            // Add throws on a name used twice, so painted names must be unique.
            places.Add(sprite.Name, SKRectI.Create(x, y, sprite.Width, sprite.Height));
            x += sprite.Width + Gap;
            row = Math.Max(row, sprite.Height);
        }
        return (places, y + row + Gap);
    }

    static string Describe(string texture, IEnumerable<AtlasSprite> sprites, Dictionary<string, SKRectI> places)
    {
        var text = new StringBuilder($"<template><node><OskorAtlas atlasTexture=\"{texture}\">\n");
        foreach (var sprite in sprites)
        {
            // A sprite like another shares that one's place, so Like must name a painted sprite;
            // otherwise the lookup throws.
            var place = places[sprite.Like ?? sprite.Name];
            text.Append($"<sprite name=\"{SecurityElement.Escape(sprite.Name)}\" at=\"{place.Left},{place.Top},{place.Width},{place.Height}\"/>\n");
        }
        return text.Append("</OskorAtlas></node></template>\n").ToString();
    }
}

/*
 * Holds a texture and the records of the pictures on it, set by code or read from a template by
 * ReadContent. TryGetSpriteData builds a dictionary of the records at the first lookup, and
 * TryGetSprite makes sprites from it on demand and keeps them. Both dictionaries stay until Clear,
 * so call it when records or texture are replaced after lookups have begun. Names that the atlas
 * lacks are looked for in Look.
 */
using System.Numerics;
using System.Xml.Linq;
using Pelso.Engine;
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;

namespace OskorUI;

/// <summary>Many small pictures on one texture, found by their names.</summary>
public sealed partial class OskorAtlas : Component, ITemplateContent
{
    public static readonly SpriteData EmptySpriteData = new();

    [Field] SKImage? atlasTexture;
    NameIndexedSpriteData[]? aryNameIndexedSpriteData;
    Dictionary<string, SpriteData>? dictNameIndexedSpriteData;
    Dictionary<string, Sprite?>? dictNameIndexedSprite;

    public int width => atlasTexture?.Width ?? 0;
    public int height => atlasTexture?.Height ?? 0;
    public int countSprite => aryNameIndexedSpriteData?.Length ?? 0;

    public static Sprite CreateSprite(string name, in SpriteData spriteData, SKImage atlasTexture)
    {
        // Padding is the part of the source that takes no room on the atlas: X and Z come off the
        // width, Y and W off the height. A source of 48 by 54 with padding 4,0,4,2 leaves 40 by
        // 52.
        var padding = spriteData.padding;
        var width = spriteData.sizeOfSrcTex.X - padding.X - padding.Z;
        var height = spriteData.sizeOfSrcTex.Y - padding.Y - padding.W;
        var left = spriteData.uvMinOnAtlas.X * atlasTexture.Width;
        // Texture coordinates count from below, the rectangle from above. With an atlas 256 high
        // and a lower edge at .75, bottom is 64.
        var bottom = atlasTexture.Height * (1 - spriteData.uvMinOnAtlas.Y);
        return new(name, atlasTexture, new(left, bottom - height, left + width, bottom), spriteData.border, spriteData.pixelsPerUnit)
        {
            Padding = padding, Pivot = spriteData.pivot,
        };
    }

    public void SetSpriteData(NameIndexedSpriteData[] aryNameIndexedSpriteData) => this.aryNameIndexedSpriteData = aryNameIndexedSpriteData;
    public void SetAtlasTexture(SKImage atlasTexture) => this.atlasTexture = atlasTexture;
    public SKImage? GetAtlasTetxture() => atlasTexture;

    public SpriteData? TryGetSpriteData(string? spriteName)
    {
        // Nothing is built while there are no records, so a lookup that comes too early leaves no
        // empty dictionary behind.
        if (string.IsNullOrEmpty(spriteName) || countSprite == 0) return null;
        if (dictNameIndexedSpriteData == null)
        {
            dictNameIndexedSpriteData = new(countSprite);
            // Of records with the same name the first counts.
            foreach (var (name, data) in aryNameIndexedSpriteData!) dictNameIndexedSpriteData.TryAdd(name, data);
        }
        return dictNameIndexedSpriteData.TryGetValue(spriteName, out var found) ? found : null;
    }

    /// <summary>The same object for the same name, made when it is first asked for.</summary>
    public Sprite? TryGetSprite(string? spriteName)
    {
        // Without a texture not even Look is asked.
        if (string.IsNullOrEmpty(spriteName) || atlasTexture == null) return null;
        dictNameIndexedSprite ??= new(countSprite);
        if (dictNameIndexedSprite.TryGetValue(spriteName, out var sprite)) return sprite;
        // What must not be stretched is no picture here, but a surface of the look.
        if (TryGetSpriteData(spriteName) is not { } data) return Look.FindSprite(spriteName);
        // Only sprites of the atlas are kept; Look is asked anew each time.
        return dictNameIndexedSprite[spriteName] = CreateSprite(spriteName, data, atlasTexture);
    }

    public string GetSpriteNameWithArrayIndex(uint i)
    {
        if (aryNameIndexedSpriteData == null)
            throw new InvalidOperationException("DataOfSpriteInAtlas.GetSpriteNameWithArrayIndex, this.aryNameIndexedSpriteData == null");
        // An unsigned index leaves only the upper end to check.
        if (i >= countSprite) throw new InvalidOperationException("DataOfSpriteInAtlas.GetSpriteNameWithArrayIndex, i >= countSprite");
        return aryNameIndexedSpriteData[i].name;
    }

    public void GetAllSpriteData(out SpriteData[] records, out string[] names)
    {
        // Both arrays keep the order of the records, so one index fits both; without records they
        // are empty.
        records = [.. (aryNameIndexedSpriteData ?? []).Select(static entry => entry.spriteData)];
        names = [.. (aryNameIndexedSpriteData ?? []).Select(static entry => entry.name)];
    }

    /// <summary>Forgets what was made from the records, so that changed ones count.</summary>
    public void Clear()
    {
        dictNameIndexedSpriteData = null;
        dictNameIndexedSprite = null;
    }

    /// <summary>Reads elements such as <c>sprite name="Gem" at="0,0,40,52" padding="4,0,4,2" border="8,8,8,8"</c>.</summary>
    void ITemplateContent.ReadContent(XElement content, TemplateNames names)
    {
        // The texture has to be there first, as its size goes into each record along with the
        // pixel places.
        if (atlasTexture == null) throw names.Wrong(content, "an atlas needs an atlasTexture");
        var entries = new List<NameIndexedSpriteData>();
        foreach (var element in content.Elements())
        {
            var name = element.Attribute("name")?.Value ?? throw names.Wrong(element, "a sprite needs a name");
            var at = Numbers(element, "at") ?? throw names.Wrong(element, $"'{name}' needs its place: at=\"left,top,width,height\"");
            entries.Add(new(name, SpriteData.FromPixels(SKRect.Create(at.X, at.Y, at.Z, at.W), new(width, height),
                Numbers(element, "padding") ?? default, Numbers(element, "border") ?? default)));
        }
        SetSpriteData([.. entries]);

        // A missing attribute gives null, which is refused for 'at' and taken as zeros for the
        // others; a malformed one throws, so a slip does not pass for an absence.
        Vector4? Numbers(XElement element, string word) => element.Attribute(word) is not { } attribute ? null
            : Values.Numbers(attribute.Value, 4) is { } four ? new Vector4(four)
            : throw names.Wrong(attribute, $"'{attribute.Value}' in '{word}' is not 4 numbers");
    }
}

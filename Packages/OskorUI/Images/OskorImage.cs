/*
 * Shows a picture found by name in an atlas, or a plain sprite. Two names are kept: the default
 * one from the field and a dynamic one set by ChangeSprite, which wins while it is not empty. The
 * picture found is put in OverrideSprite, while Sprite holds the plain one. OnEnabled looks up the
 * default name if nothing overrides yet; SetAtlas only exchanges the atlas, so a picture must be
 * chosen or activated afterwards.
 */
using System.Numerics;
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorUI;

/// <summary>An image that takes its pictures from an atlas by name; without an atlas, a plain image.</summary>
public class OskorImage : Image, IOskorCollisonDetectionForUIGraphic
{
    [Field(Word = "atlas", Optional = true)] OskorAtlas? oskorAtlasPrefab;
    [Field(Word = "atlasSprite")] string defaultAtlasSpriteName = "";
    string dynamicAtlasSpriteName = "";

    /// <summary>
    /// True means that the atlas is not null, which the code below relies on where it uses the
    /// atlas without a check. It speaks of names only: the atlas may still lack the picture.
    /// </summary>
    public bool isAtlasSprite => oskorAtlasPrefab != null && (defaultAtlasSpriteName.Length > 0 || dynamicAtlasSpriteName.Length > 0);
    public bool isRequiredActivatingAtlasSprite => OverrideSprite == null && oskorAtlasPrefab != null && hasDefaultAtlasSprite;
    public bool hasDefaultAtlasSprite => defaultAtlasSpriteName.Length > 0;
    public int totalSpritesInAtlas => oskorAtlasPrefab?.countSprite ?? 0;
    public ImageType imageType => Type;
    public float inversePixelPerUnit => InversePixelsPerUnit;

    /// <summary>
    /// With default "a" and dynamic "b" this is "b", and after RemoveDynamicSprite it is "a".
    /// </summary>
    public string? currentSpriteName =>
        !isAtlasSprite ? Sprite?.Name : dynamicAtlasSpriteName.Length > 0 ? dynamicAtlasSpriteName : defaultAtlasSpriteName;

    public bool runCheckCollisionDetectionInDetail { get; set; }
    public Vector2 deltaPositionForCollisionDetection { get; set; }
    public Vector2 deltaSizeForCollisionDetection { get; set; }

    // An atlas image whose name is unknown shows nothing, not a plain rectangle.
    protected override bool IsEmpty => isAtlasSprite;

    /// <summary>None, and no change, when the atlas has no such picture.</summary>
    public Sprite? ChangeSprite(string spriteName, bool setNativeSize = false)
    {
        if (oskorAtlasPrefab?.TryGetSprite(spriteName) is not { } sprite) return null;
        // Stored only once the picture is found, and before SetNativeSize, which reads the size by
        // the current name.
        dynamicAtlasSpriteName = spriteName;
        OverrideSprite = sprite;
        if (setNativeSize) SetNativeSize();
        return sprite;
    }

    public bool SetAtlas(OskorAtlas? oskorAtlasPrefab)
    {
        if (oskorAtlasPrefab == null) return false;
        // Both names and the shown picture belong to the atlas being replaced, so they go, even if
        // the same atlas is set again. A first atlas leaves the default name in place, ready for
        // ActivateAtlasSprite.
        if (this.oskorAtlasPrefab != null) EmptySpriteWithoutDefaultSingleSprite(false);
        this.oskorAtlasPrefab = oskorAtlasPrefab;
        return true;
    }

    public void SetAtlasAndSprite(OskorAtlas? oskorAtlasPrefab, string spriteName)
    {
        if (SetAtlas(oskorAtlasPrefab)) ChangeSprite(spriteName, true);
    }

    /// <summary>Back to the default picture.</summary>
    public void RemoveDynamicSprite()
    {
        // Must come before the dynamic name is emptied, since that name counts in isAtlasSprite.
        OverrideSprite = isAtlasSprite ? oskorAtlasPrefab!.TryGetSprite(defaultAtlasSpriteName) : null;
        dynamicAtlasSpriteName = "";
    }

    public Sprite? ActivateAtlasSprite()
    {
        if (!isAtlasSprite || oskorAtlasPrefab!.TryGetSprite(currentSpriteName) is not { } sprite) return null;
        return OverrideSprite = sprite;
    }

    /// <summary>
    /// Removes the plain sprite as well, which EmptySpriteWithoutDefaultSingleSprite leaves to show
    /// again.
    /// </summary>
    public void EmptySprite(bool doSetSizeDeltaToZero)
    {
        Sprite = null;
        EmptySpriteWithoutDefaultSingleSprite(doSetSizeDeltaToZero);
    }

    public void EmptySpriteWithoutDefaultSingleSprite(bool doSetSizeDeltaToZero)
    {
        OverrideSprite = null;
        defaultAtlasSpriteName = dynamicAtlasSpriteName = "";
        if (doSetSizeDeltaToZero) Rect.SizeDelta = Vector2.Zero;
    }

    public void EmptyCompletely()
    {
        EmptySprite(false);
        oskorAtlasPrefab = null;
    }

    public void ChangeSpriteNotUsingAtlas(Sprite? newSprite, bool setNativeSize)
    {
        OverrideSprite = newSprite;
        if (setNativeSize) SetNativeSize();
    }

    public void SetSpriteNotUsingAtlas(Sprite? newSprite) => ChangeSpriteNotUsingAtlas(newSprite, true);

    public override void SetNativeSize()
    {
        // Goes on only for an overriding sprite that has no surface; with none, or with a surface,
        // the rectangle stays as it is.
        if (OverrideSprite is not { Surface: null }) return;
        Rect.AnchorMax = Rect.AnchorMin;
        // For an atlas picture the size is the one before its margins were cut: 200 by 100 pixels
        // at an inverse of 0.5 give 100 by 50.
        Rect.SizeDelta = GetNativeSize();
    }

    /// <summary>A surface of the look has no size but the one at which it is shown.</summary>
    public Vector2 GetNativeSize() => OverrideSprite?.Surface != null ? Rect.Size :
        (isAtlasSprite ? oskorAtlasPrefab!.TryGetSpriteData(currentSpriteName)?.sizeOfSrcTex ?? default : Sprite?.Size ?? default) *
        inversePixelPerUnit;

    public override bool IsHit(Vector2 world)
    {
        if (!runCheckCollisionDetectionInDetail) return base.IsHit(world);
        var touched = Rect.Area;
        var growth = deltaSizeForCollisionDetection;
        // The offset is in the parent's units, which own scale and angle do not touch.
        var point = Transform.Parent is { } parent
            ? Transform.ToLocal(parent.ToWorld(parent.ToLocal(world) - deltaPositionForCollisionDetection))
            : Transform.ToLocal(world - deltaPositionForCollisionDetection);
        // The growth is shared out by the pivot: with a pivot of 0.5 and a growth of 20, the left
        // edge moves out by 10 and so does the right. A negative growth shrinks the area. Taking
        // the offset from the point has the same effect as moving the area by it.
        return new Area(touched.Min - growth * Rect.Pivot, touched.Size + growth).Contains(point);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // The lookup runs inside the condition, so the order matters: it is tried only when
        // needed, and the warning follows only when it finds nothing.
        if (isRequiredActivatingAtlasSprite && ActivateAtlasSprite() == null) Log.Warning($"{Object.Path}: the atlas has no '{currentSpriteName}'");
    }
}

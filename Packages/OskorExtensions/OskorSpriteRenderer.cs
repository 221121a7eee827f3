/*
 * Turns a raw texture into a sprite, or shows ready-made sprites from a container, and scales its
 * own transform so that the picture reaches the wished size. Building needs a texture that is
 * treated as raw; it puts a new sprite into the sprite renderer and then goes through Rescale,
 * which is told the kind of fitting and asks for the root canvas when that kind needs one. The
 * static Calculate methods hold the arithmetic and touch no state. For named sprites,
 * SetSpriteContainer has to come before ChangeSprite, since it empties the renderer.
 */
using System.Numerics;
using OskorUI;
using OskorUI.Utility;
using Pelso.Engine;
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;

namespace OskorExtensions;

/// <summary>Shows a texture in the world, scaled to a wished size, to the width of the screen or so that all of it is seen.</summary>
public sealed class OskorSpriteRenderer : Component, IScalerForExtremelyWideScreenAsBackground
{
    static readonly float MaxPercentOfAddtion = .1f;

    [Field(Word = "texture")] SKImage? _sourceTexture;
    [Field(Word = "treatment")] SourceTextureTreatment _sourceTextureTreatment = SourceTextureTreatment.RawTexture;
    /// <summary>
    /// Read only by BuildSpriteScalingAutomatically; the other scaling goes by _sizeDelta.
    /// </summary>
    [Field(Word = "originalSize")] Vector2 _originalTextureSize = Vector2.One;
    [Field(Word = "size")] Vector2 _sizeDelta = Vector2.One;
    /// <summary>Units that the shorter side gets in addition.</summary>
    [Field(Word = "addition")] int _additionalSizeDelta;
    [Field(Word = "mode")] Mode _currentMode;
    [Field(Word = "background")] bool _doScalingForExtremelyWideScreenAsBackground;
    [Field(Word = "fitted")] bool _doScalingToBeVisibleCompletely;

    SpriteRenderer? _defaultSpriteRenderer;
    SpriteContainer? _spriteContainer;
    Canvas? _referringCanvasWhenScalingSprite;

    public enum SourceTextureTreatment { Unknown, SpriteTexture, AtlasTexture, RawTexture }

    public enum Mode { Single, Container }

    /// <summary>
    /// Looked up on first use and kept; without a sprite renderer on the object, whatever goes
    /// through here throws.
    /// </summary>
    public SpriteRenderer Renderer => _defaultSpriteRenderer ??= GetComponent<SpriteRenderer>()
        ?? throw new InvalidOperationException($"{Object.Path} has no sprite renderer");

    public Sprite? sprite => Renderer.Sprite;
    public string currentSpriteName => sprite?.Name ?? "";
    public SKColor color { get => Renderer.Color; set => Renderer.Color = value; }
    public Material? material => Renderer.Material;

    public SKColor materialColor
    {
        get => material?.Color ?? SKColors.White;
        set
        {
            if (material != null) material.Color = value;
        }
    }

    public bool flipX { get => Renderer.FlipX; set => Renderer.FlipX = value; }
    public bool flipY { get => Renderer.FlipY; set => Renderer.FlipY = value; }
    public SpriteDrawMode drawMode { get => Renderer.DrawMode; set => Renderer.DrawMode = value; }
    public SpriteTileMode tileMode { get => Renderer.TileMode; set => Renderer.TileMode = value; }
    public Vector2 size { get => Renderer.Size; set => Renderer.Size = value; }
    public float adaptiveModeThreshold { get => Renderer.AdaptiveModeThreshold; set => Renderer.AdaptiveModeThreshold = value; }

    public SpriteContainer? spriteContainer => _spriteContainer;
    public Mode currentMode => _currentMode;
    public bool isContainerMode => _currentMode == Mode.Container;
    public bool isAtalsSprite => _sourceTextureTreatment == SourceTextureTreatment.AtlasTexture;
    public bool isAbleToBuildSprite => _sourceTextureTreatment == SourceTextureTreatment.RawTexture && _sourceTexture != null;
    public int maxAdditionalSizeDelta => CalculateMaxAdditionalSizeDelta(_sizeDelta);
    /// <summary>
    /// One by one without a texture, so that the scales, which divide by this, stay finite.
    /// </summary>
    public Vector2 textureSizeOnEngine => _sourceTexture is { } texture ? new(texture.Width, texture.Height) : Vector2.One;

    public Canvas? referringCanvasWhenScalingSprite
    {
        get => HandyToolForUGUI.KeepRootCanvas(ref _referringCanvasWhenScalingSprite, Transform);
        set => _referringCanvasWhenScalingSprite = value;
    }

    public bool doScalingForExtremelyWideScreenAsBackground
    {
        get => _doScalingForExtremelyWideScreenAsBackground;
        set
        {
            _doScalingForExtremelyWideScreenAsBackground = value;
            // The other flag is cleared through its field, not its property, which would rescale a
            // second time.
            if (value) _doScalingToBeVisibleCompletely = false;
            Rescale(value, false);
        }
    }

    public bool doScalingToBeVisibleCompletely
    {
        get => _doScalingToBeVisibleCompletely;
        set
        {
            _doScalingToBeVisibleCompletely = value;
            if (value) _doScalingForExtremelyWideScreenAsBackground = false;
            Rescale(false, value);
        }
    }

    /// <summary>
    /// A sprite over the whole texture, or null when the texture has no area.
    /// </summary>
    public static Sprite? MakeSpriteFromRawTexture(SKImage texture) => texture.Width < 1 || texture.Height < 1
        ? null
        : new("", texture, SKRect.Create(texture.Width, texture.Height), default, 1);

    /// <summary>
    /// A wished size of 200 x 100 with an addition of 10 grows by 1 + 10 / 100 to 220 x 110, which
    /// over a texture of 100 x 50 gives 2.2 both ways. A wished side below 1 leaves the scale at
    /// one.
    /// </summary>
    public static Vector3 CalculateScale(Vector2 sizeYouWantToLook, Vector2 textureSizeOnEngine, int addition) =>
        PictureScale.Cover(sizeYouWantToLook, textureSizeOnEngine, addition) is { } scale ? new(scale, 1) : Vector3.One;

    /// <summary>Widened to the canvas when it is narrower.</summary>
    public static Vector3 CalculateScaleForDrawingAsBg(Vector2 sizeYouWantToLook, Vector2 textureSizeOnEngine, int addition, Vector2? canvasSize)
    {
        var look = sizeYouWantToLook;
        // Both sides grow by one factor, which keeps the proportions: 1000 x 500 on a canvas 2000
        // wide becomes 2000 x 1000. A size that is wide enough already, or a missing canvas,
        // changes nothing.
        if (look is { X: >= 1, Y: >= 1 } && canvasSize is { } canvas && look.X < canvas.X) look *= canvas.X / look.X;
        return CalculateScale(look, textureSizeOnEngine, addition);
    }

    /// <summary>As large as it can be inside the canvas.</summary>
    public static Vector3 CalculateScaleToBeVisibleCompletely(Vector2 sizeYouWantToLook, Vector2 textureSizeOnEngine, int addition, Vector2 canvasSize)
    {
        var look = sizeYouWantToLook;
        // The tighter side decides: 1000 x 500 on a canvas of 800 x 600 gives the factors 0.8 and
        // 1.2, so it becomes 800 x 400.
        if (look is { X: >= 1, Y: >= 1 }) look *= MathF.Min(canvasSize.X / look.X, canvasSize.Y / look.Y);
        return CalculateScale(look, textureSizeOnEngine, addition);
    }

    /// <summary>
    /// A tenth of the shorter side, cut to a whole number: 300 x 95 gives 9.
    /// </summary>
    public static int CalculateMaxAdditionalSizeDelta(Vector2 sizeDelta) => (int)(MathF.Min(sizeDelta.X, sizeDelta.Y) * MaxPercentOfAddtion);

    public void SetSourceTexture(SKImage? texture)
    {
        _sourceTexture = texture;
        BuildSpriteScalingUsingSizeDelta();
    }

    public void SetSourceTexture(SKImage? texture, SourceTextureTreatment treatment, Vector2 sizeDelta)
    {
        (_sourceTextureTreatment, _sizeDelta) = (treatment, sizeDelta);
        // Treatment and size must be stored before this call, which builds and scales from them at
        // once.
        SetSourceTexture(texture);
    }

    public void BuildSpriteScalingUsingSizeDelta()
    {
        // With no texture or another treatment, the sprite and the scale stay as they were.
        if (!isAbleToBuildSprite) return;
        Renderer.Sprite = MakeSpriteFromRawTexture(_sourceTexture!);
        Rescale(_doScalingForExtremelyWideScreenAsBackground, _doScalingToBeVisibleCompletely);
    }

    public void BuildSpriteScalingAutomatically()
    {
        if (!isAbleToBuildSprite) return;
        Renderer.Sprite = MakeSpriteFromRawTexture(_sourceTexture!);
        // Goes by the original size alone, without addition or canvas: an original of 512 x 512
        // shown by a texture of 256 x 256 gets the scale 2.
        Transform.LocalScale = new(_originalTextureSize / textureSizeOnEngine, 1);
    }

    public void ScaleForExtremelyWideScreenAsBackground()
    {
        if (_doScalingForExtremelyWideScreenAsBackground) Rescale(true, false);
    }

    public void ScaleToBeVisibleCompletely()
    {
        if (_doScalingToBeVisibleCompletely) Rescale(false, true);
    }

    public bool ChangeSprite(string spriteName)
    {
        // Outside container mode, without a container or with an unknown name, the shown sprite
        // stays and the caller gets false.
        if (!isContainerMode || _spriteContainer?[spriteName] is not { } found) return false;
        Renderer.Sprite = found;
        return true;
    }

    public void SetSpriteContainer(SpriteContainer? spriteContainer)
    {
        if (spriteContainer == null) return;
        // The old sprite goes first, so nothing is shown until ChangeSprite picks one from the new
        // container.
        ClearSprite();
        _spriteContainer = spriteContainer;
        _sourceTexture = spriteContainer.atlasTexture;
    }

    public void ClearSprite() => Renderer.Sprite = null;

    protected override void OnEnabled()
    {
        // A sprite that is already there is kept, along with its scale.
        if (sprite == null) BuildSpriteScalingUsingSizeDelta();
        Renderer.Enabled = true;
    }

    protected override void OnStart()
    {
        // Should both flags be set in the fields, both calls run and the second overwrites the
        // scale, in line with the precedence in Rescale.
        ScaleForExtremelyWideScreenAsBackground();
        ScaleToBeVisibleCompletely();
    }

    protected override void OnDisabled() => Renderer.Enabled = false;
    /// <summary>
    /// Asks the field, not the property, so a renderer that was never used is neither looked up nor
    /// missed with an exception.
    /// </summary>
    protected override void OnDestroyed() => _defaultSpriteRenderer?.Destroy();

    /// <summary>What goes by the canvas waits until there is one. Of both, being seen completely counts.</summary>
    void Rescale(bool asBackground, bool completely)
    {
        // The canvas is asked for only when a fitting needs it; null then means that there is none
        // yet, and the old scale stays.
        var canvas = asBackground || completely ? referringCanvasWhenScalingSprite?.Rect.Size : null;
        if (!asBackground && !completely) Transform.LocalScale = CalculateScale(_sizeDelta, textureSizeOnEngine, _additionalSizeDelta);
        else if (canvas is not { } size) return;
        else if (completely) Transform.LocalScale = CalculateScaleToBeVisibleCompletely(_sizeDelta, textureSizeOnEngine, _additionalSizeDelta, size);
        else Transform.LocalScale = CalculateScaleForDrawingAsBg(_sizeDelta, textureSizeOnEngine, _additionalSizeDelta, size);
    }
}

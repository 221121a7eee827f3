/*
 * Shows a person or an animal through a sprite renderer, with a material that HumanLayers sets up
 * for face and cheek. The current state lies in _layers; the face, cheek and body fields are only
 * starting values that OnCreated copies there. Most changes go through Change, which alters the
 * layers and then calls SetupMaterial to bring the material up to date. The material is taken
 * once, by whichever comes first, enabling or a setup, and released on destruction.
 */
using System.Numerics;
using OskorUI;
using Pelso.Engine;
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;

namespace OskorExtensions;

/// <summary>A person in the world, whose face changes by name.</summary>
public class HumanSprite : Component
{
    const float DefaultPixelsPerUnitForMakingSprite = 1;

    [Field] SKImage? wholeBodyTexture;
    [Field(Optional = true)] OskorAtlas? faceOskorAtlas;
    [Field] bool isAnimal;
    [Field(Word = "face")] string _faceName = "";
    [Field(Word = "cheek")] string _cheekName = "";
    [Field(Word = "drawsCheek")] bool _isDrawingCheek;
    [Field(Word = "cheekColor")] SKColor? _cheekColor;
    [Field(Word = "cheekTarget")] SKColor _cheekTarget = SKColors.White;

    readonly HumanLayers _layers = new();
    SpriteRenderer? _spriteRenderer;
    /// <summary>
    /// Starts at one, not zero, because deltaSize divides by it even before the first texture has
    /// come.
    /// </summary>
    Vector2 cachedSizeOfTexture = Vector2.One;
    bool needsInitializing = true;

    public SpriteRenderer spriteRenderer => _spriteRenderer ??= GetComponent<SpriteRenderer>() ?? Object.Add<SpriteRenderer>();
    public Material? material { get => spriteRenderer.Material; set => spriteRenderer.Material = value; }

    public SKColor materialColor
    {
        get => material?.Color ?? SKColors.White;
        set
        {
            if (material != null) material.Color = value;
        }
    }

    public Sprite? sprite => spriteRenderer.Sprite;
    public bool flipX { get => spriteRenderer.FlipX; set => spriteRenderer.FlipX = value; }
    public bool flipY { get => spriteRenderer.FlipY; set => spriteRenderer.FlipY = value; }
    public int sortingOrder { get => spriteRenderer.SortingOrder; set => spriteRenderer.SortingOrder = value; }

    public string faceName => _layers.faceName;
    public string cheekName => _layers.cheekName;
    public bool isDrawingCheek => _layers.isDrawingCheek;
    public SKImage? faceAtlasTexrure => _layers.faceAtlasTexrure;

    /// <summary>Without a texture, that of the last one.</summary>
    public Vector2 sizeOfTexture =>
        _layers.wholeBodyTexture is { } texture ? cachedSizeOfTexture = new(texture.Width, texture.Height) : cachedSizeOfTexture;

    /// <summary>
    /// Texture size times scale: a texture of 200 by 400 at scale 0.5 gives 100 by 200, and setting
    /// 100 by 200 gives scale 0.5 again.
    /// </summary>
    public Vector2 deltaSize
    {
        get => new Vector2(Transform.LocalScale.X, Transform.LocalScale.Y) * sizeOfTexture;
        set => Transform.LocalScale = new(value / sizeOfTexture, 0);
    }

    public void ChangeFace(string faceName) => Change(() => _layers.faceName = faceName);
    public void ChangeCheek(string cheekName) => Change(() => _layers.cheekName = cheekName);
    public void RemoveCheek() => ChangeCheek("");
    public void DrawCheek() => Change(() => _layers.isDrawingCheek = true);
    public void DontDrawCheek() => Change(() => _layers.isDrawingCheek = false);
    public void SetCheekColor(CheekColor? cheekColor) => Change(() => _layers.cheekColor = cheekColor);

    public OskorAtlas? GetFaceOskorAtlas() => _layers.faceOskorAtlas;
    /// <summary>
    /// Null keeps the present atlas; RemoveFaceOskorAtlas takes it away. The material follows only
    /// at the next SetupMaterial.
    /// </summary>
    public void SetFaceOskorAtlas(OskorAtlas? atlas) => _layers.faceOskorAtlas = atlas ?? _layers.faceOskorAtlas;

    public void RemoveFaceOskorAtlas() => Change(() =>
    {
        _layers.faceOskorAtlas?.Clear();
        (_layers.faceOskorAtlas, _layers.faceName) = (null, "");
    });

    public SKImage? GetWholeBodyTexture() => _layers.wholeBodyTexture;
    public void SetWholeBodyTexture(SKImage? texture) => SetWholeBodyTexture(texture, false);

    public void SetWholeBodyTexture(SKImage? texture, bool setNativeSize)
    {
        // Null leaves the present texture in place; RemoveWholeBodyTexture is the way to take it
        // off.
        if (texture == null) return;
        _layers.wholeBodyTexture = texture;
        UpdateWholeBody(setNativeSize);
    }

    public void SetWholeBodyTextureWithDeltaSize(SKImage? texture, Vector2 deltaSize)
    {
        SetWholeBodyTexture(texture, false);
        // Must come after the texture is set, since the scale is worked out from the size of the
        // texture then in place.
        this.deltaSize = deltaSize;
    }

    public void RemoveWholeBodyTexture()
    {
        _layers.wholeBodyTexture = null;
        UpdateWholeBody(false);
    }

    public void UpdateWholeBody(bool setNativeSize)
    {
        // With the texture already on show nothing more happens, so neither the scale nor the
        // material is touched.
        if (sprite != null && sprite.Texture == _layers.wholeBodyTexture) return;
        spriteRenderer.Sprite = _layers.wholeBodyTexture is { } texture
            ? HumanLayers.CreateSpriteFromWholeBodyTexture(texture, DefaultPixelsPerUnitForMakingSprite)
            : null;
        if (sprite != null && setNativeSize) SetNativeSize();
        SetupMaterial();
    }

    public void SetNativeSize() => Transform.LocalScale = new(1, 1, 0);

    public void SetupMaterial()
    {
        // Comes first because a setup may be asked for before the component was ever enabled, when
        // no material has been taken yet.
        Initialize();
        _layers.SetupMaterial(material);
    }

    public void SetHuman() => Renew(false);
    public void SetAnimal() => Renew(true);

    public void EmptySprite()
    {
        // Only the renderer loses its picture; the layers keep the body texture, so a later
        // UpdateWholeBody makes the sprite again.
        spriteRenderer.Sprite = null;
        _layers.faceName = _layers.cheekName = "";
    }

    protected override void OnCreated()
    {
        (_layers.wholeBodyTexture, _layers.faceOskorAtlas, _layers.isDrawingCheek) = (wholeBodyTexture, faceOskorAtlas, _isDrawingCheek);
        (_layers.faceName, _layers.cheekName) = (_faceName, _cheekName);
        if (_cheekColor is { } cheek) _layers.cheekColor = new(_cheekTarget, cheek);
        // Without a body texture no setup happens here; OnEnabled does it through Initialize.
        if (wholeBodyTexture != null) UpdateWholeBody(false);
    }

    protected override void OnEnabled()
    {
        Initialize();
        spriteRenderer.Enabled = true;
    }

    protected override void OnDisabled() => spriteRenderer.Enabled = false;
    protected override void OnDestroyed() => HumanLayers.ReleaseMaterial(material);

    void Initialize()
    {
        if (!needsInitializing) return;
        // Cleared before the work, so disabling and enabling again keeps the material that was
        // taken the first time.
        needsInitializing = false;
        material = HumanLayers.TakeMaterial(material, isAnimal);
        _layers.SetupMaterial(material);
    }

    void Renew(bool animal)
    {
        HumanLayers.ReleaseMaterial(material);
        // Passes null instead of the old material, which has just been released and must not be
        // used as the base of the new one.
        material = HumanLayers.TakeMaterial(null, animal);
    }

    void Change(Action change)
    {
        change();
        SetupMaterial();
    }
}

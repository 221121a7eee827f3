/*
 * Shows a person as a body sprite, with face and cheek settings handed to a material. The current
 * state lives in the layers object: OnCreated copies the field values there, and the face and
 * cheek methods mostly go through Change, which sets a value and then sets the material up again.
 * OnEnabled must take the material before UpdateWholeBody, since that ends by writing the layers
 * to it. Renew and OnDestroyed give the material back.
 */
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorUI;

/// <summary>A person on a canvas, whose face changes by name.</summary>
public class OskorHumanImage : Image
{
    const float DefaultPixelsPerUnitForMakingSprite = 100;

    [Field] SKImage? wholeBodyTexture;
    [Field(Optional = true)] OskorAtlas? faceOskorAtlas;
    [Field] bool isAnimal;
    [Field(Word = "face")] string _faceName = "";
    [Field(Word = "cheek")] string _cheekName = "";
    [Field(Word = "drawsCheek")] bool _isDrawingCheek;
    [Field(Word = "cheekColor")] SKColor? _cheekColor;
    [Field(Word = "cheekTarget")] SKColor _cheekTarget = SKColors.White;

    readonly HumanLayers _layers = new();

    public string faceName => _layers.faceName;
    public string cheekName => _layers.cheekName;
    public bool isDrawingCheek => _layers.isDrawingCheek;
    public SKImage? faceAtlasTexrure => _layers.faceAtlasTexrure;
    public Sprite? sprite => OverrideSprite;

    public void ChangeFace(string faceName) => Change(() => _layers.faceName = faceName);
    public void ChangeCheek(string cheekName) => Change(() => _layers.cheekName = cheekName);
    public void RemoveCheek() => ChangeCheek("");
    public void DrawCheek() => Change(() => _layers.isDrawingCheek = true);
    public void DontDrawCheek() => Change(() => _layers.isDrawingCheek = false);
    public void SetCheekColor(CheekColor? cheekColor) => Change(() => _layers.cheekColor = cheekColor);

    public OskorAtlas? GetFaceOskorAtlas() => _layers.faceOskorAtlas;
    /// <summary>
    /// None keeps the atlas already held; only RemoveFaceOskorAtlas drops it.
    /// </summary>
    public void SetFaceOskorAtlas(OskorAtlas? atlas) => _layers.faceOskorAtlas = atlas ?? _layers.faceOskorAtlas;

    public void RemoveFaceOskorAtlas() => Change(() =>
    {
        // The atlas is cleared while the layers still refer to it. The face name goes with it, as
        // it names a picture there.
        _layers.faceOskorAtlas?.Clear();
        (_layers.faceOskorAtlas, _layers.faceName) = (null, "");
    });

    public SKImage? GetWholeBodyTexture() => _layers.wholeBodyTexture;

    public void SetWholeBodyTexture(SKImage? texture, bool setNativeSize)
    {
        // None is ignored here, so that a missing texture doesn't wipe the body;
        // RemoveWholeBodyTexture does that.
        if (texture == null) return;
        _layers.wholeBodyTexture = texture;
        UpdateWholeBody(setNativeSize);
    }

    public void RemoveWholeBodyTexture()
    {
        _layers.wholeBodyTexture = null;
        UpdateWholeBody(false);
    }

    /// <summary>
    /// Builds the sprite anew from the layers' body texture, or shows none without one. The size is
    /// touched only when there is a sprite and the caller asks for it; the material is set up in
    /// either case.
    /// </summary>
    public void UpdateWholeBody(bool setNativeSize)
    {
        OverrideSprite = _layers.wholeBodyTexture is { } texture
            ? HumanLayers.CreateSpriteFromWholeBodyTexture(texture, DefaultPixelsPerUnitForMakingSprite)
            : null;
        if (OverrideSprite != null && setNativeSize) SetNativeSize();
        SetupMaterial();
    }

    public void SetupMaterial() => _layers.SetupMaterial(Material);

    public void SetHuman() => Renew(false);
    public void SetAnimal() => Renew(true);

    public void EmptySprite()
    {
        OverrideSprite = null;
        // The body texture stays in the layers, so a later UpdateWholeBody brings the body back,
        // but without the two names.
        _layers.faceName = _layers.cheekName = "";
    }

    public override void SetNativeSize()
    {
        // Without a sprite the rectangle keeps its size.
        if (sprite != null) base.SetNativeSize();
    }

    // Without a body there is nothing to see, not a plain rectangle.
    protected override bool IsEmpty => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        (_layers.wholeBodyTexture, _layers.faceOskorAtlas, _layers.isDrawingCheek) = (wholeBodyTexture, faceOskorAtlas, _isDrawingCheek);
        (_layers.faceName, _layers.cheekName) = (_faceName, _cheekName);
        // Without a colour in the field, the layers keep the cheek colour they start with.
        if (_cheekColor is { } cheek) _layers.cheekColor = new(_cheekTarget, cheek);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Material = HumanLayers.TakeMaterial(Material, isAnimal);
        UpdateWholeBody(false);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        HumanLayers.ReleaseMaterial(Material);
    }

    void Renew(bool animal)
    {
        // Released before the property is overwritten, because the reference to the old material
        // is lost after that.
        HumanLayers.ReleaseMaterial(Material);
        Material = HumanLayers.TakeMaterial(null, animal);
        EmptySprite();
    }

    void Change(Action change)
    {
        change();
        SetupMaterial();
    }
}

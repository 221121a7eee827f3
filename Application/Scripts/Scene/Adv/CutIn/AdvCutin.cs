namespace Pelso.Scene.Adv;

/// <summary>A close-up that pops over the scene: a framed picture, a thing by itself, or the picture twisted.</summary>
public sealed class AdvCutin : AdvStatefulItem
{
    [Field] SceneObject _imageObj = null!, _itemObj = null!;
    [Field] OskorImage _cutInImage = null!, _objImage = null!, _distortionImage = null!;
    [Field] AdvAnimator _cutInImageAnim = null!, _cutInItemAnim = null!;
    [Field] AdvParticleSystem _twinkle01 = null!, _twinkle02 = null!, _twinkle03 = null!;

    readonly AdvTicker _fade, _distortion;

    public AdvCutin() => (_fade, _distortion) = (new(this), new(this));

    public string TargetName { get; private set; } = "Square";
    public string PlayAnimName { get; private set; } = "On";

    /// <summary>Of the twisted picture, once its fade has ended; so too the strength.</summary>
    public float Alpha { get; private set; }
    public float Strength { get; private set; }

    public void SetImages(Sprite? square, Sprite? item)
    {
        (_cutInImage.Sprite, _distortionImage.Sprite, _objImage.Sprite) = (square, square, item);
        (_cutInImage.Enabled, _distortionImage.Enabled, _objImage.Enabled) = (square != null, square != null, item != null);
        ShaderFade(1, 0);
    }

    /// <param name="targetName">"Square", "Item" or "Distortion"; anything else changes nothing</param>
    public void ChangeObj(string targetName)
    {
        if (targetName is not ("Square" or "Item" or "Distortion")) return;
        TargetName = targetName;
        _imageObj.SetActive(targetName == "Square");
        _itemObj.SetActive(targetName != "Square");
        _objImage.Object.SetActive(targetName != "Distortion");
        _distortionImage.Object.SetActive(targetName == "Distortion");
    }

    public void CutInAnim(string state) => (_itemObj.ActiveSelf ? _cutInItemAnim : _cutInImageAnim).Play(PlayAnimName = state);

    public SceneObject? Twinkle(string name) =>
        (name switch { "TwinkleColor" => _twinkle01, "TwinkleWhite" => _twinkle02, "TwinkleStone" => _twinkle03, _ => null })?.Object;

    /// <param name="alpha">1 or 0; it comes from the other</param>
    public void ShaderFade(float alpha, float seconds, Action? finishCallback = null)
    {
        Alpha = alpha;
        _fade.Run(seconds, share => _distortionImage.Material?.SetFloat("_Alpha", float.Lerp(1 - alpha, alpha, share)), finishCallback);
    }

    public void DistortionPlay(float seconds, float strength, Action? finishCallback = null)
    {
        Strength = strength;
        _distortion.Run(seconds, share => _distortionImage.Material?.SetFloat("_TwirlStrength", share * strength), finishCallback);
    }
}

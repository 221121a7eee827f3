/*
 * Switches a close-up between three looks and runs their motions, particles and shader values.
 * ChangeObj picks the look; the fade and the twist act on the material of the distortion picture,
 * whichever look is active. TargetName, PlayAnimName, IsShaderFadedOut and Strength record the
 * latest request, so that commands can save them and put them back. The stop methods reuse the
 * timed ones with 0 seconds and no callback.
 */
namespace Pelso.Scene.Adv;

/// <summary>A close-up that pops over the scene: a framed picture, a thing by itself, or the picture twisted.</summary>
public sealed class AdvCutin : AdvStatefulItem
{
    [Field] SceneObject _imageObj = null!, _itemObj = null!;
    [Field] OskorImage _cutInImage = null!, _objImage = null!, _distortionImage = null!;
    [Field] AdvAnimator _cutInImageAnim = null!, _cutInItemAnim = null!;
    [Field] AdvParticleSystem _twinkle01 = null!, _twinkle02 = null!, _twinkle03 = null!;

    /// <summary>
    /// One ticker for each effect, so that a fade and a twist can run side by side.
    /// </summary>
    readonly AdvTicker _fadeDisposable, _distortionDisposable;

    /// <summary>
    /// Made here because a field initialiser cannot use this.
    /// </summary>
    public AdvCutin() => (_fadeDisposable, _distortionDisposable) = (new(this), new(this));

    public string TargetName { get; private set; } = "Square";
    public string PlayAnimName { get; private set; } = "On";
    public bool IsTargetAnimItem => _itemObj.ActiveSelf;
    /// <summary>The twisted picture has been faded out, or is on its way.</summary>
    public bool IsShaderFadedOut { get; private set; }
    /// <summary>Of the twist, once it has ended.</summary>
    public float Strength { get; private set; }

    public override void Init()
    {
        base.Init();
        ShaderStopFadeIn();
    }

    public void SetCutInImage(Sprite? square)
    {
        // Both images share one picture, so a change to "Distortion" twists the same motif.
        _cutInImage.Sprite = _distortionImage.Sprite = square;
        _cutInImage.Enabled = _distortionImage.Enabled = square != null;
    }

    public void SetItemImage(Sprite? item) => (_objImage.Sprite, _objImage.Enabled) = (item, item != null);

    /// <param name="targetName">"Square", "Item" or "Distortion"; anything else changes nothing</param>
    public void ChangeObj(string targetName)
    {
        if (targetName is not ("Square" or "Item" or "Distortion")) return;
        TargetName = targetName;
        // The item object serves two looks, and the last two lines choose between them.
        // "Distortion" gives: framed picture off, item object on, item picture off, twisted
        // picture on.
        _imageObj.SetActive(targetName == "Square");
        _itemObj.SetActive(targetName != "Square");
        _objImage.Object.SetActive(targetName != "Distortion");
        _distortionImage.Object.SetActive(targetName == "Distortion");
    }

    /// <summary>
    /// Records the name while passing it on, so PlayAnimName already holds the new state when the
    /// animation starts.
    /// </summary>
    public void CutInImageAnim(string state, Action? finishCallback = null) => _cutInImageAnim.Play(PlayAnimName = state, finishCallback);

    public void CutInItemAnim(string state, Action? finishCallback = null) => _cutInItemAnim.Play(PlayAnimName = state, finishCallback);

    public bool IsParticlePlaying(string name) => Twinkle(name)?.Object.ActiveSelf == true;

    public void CutInParticlePlay(string name)
    {
        if (Twinkle(name) is not { } twinkle) return;
        // The active flag is what IsParticlePlaying reads and what CutInPartcleStop clears, so it
        // has to be set again here.
        twinkle.Object.SetActive(true);
        twinkle.Simulate(0);
        twinkle.Play();
    }

    public void CutInPartcleStop(string name) => Twinkle(name)?.Object.SetActive(false);

    public void ShaderFadeIn(float seconds, Action? finishCallback) => ShaderFade(false, seconds, finishCallback);

    public void ShaderFadeOut(float seconds, Action? finishCallback) => ShaderFade(true, seconds, finishCallback);

    /// <summary>Is there at once, and calls nobody back; so too the other stops.</summary>
    public void ShaderStopFadeIn() => ShaderFadeIn(0, null);

    public void ShaderStopFadeOut() => ShaderFadeOut(0, null);

    public void DistortionPlay(float seconds, float strength, Action? finishCallback)
    {
        // Set to the end value at once, so a command that saves it during the twist restores the
        // end and not a point between.
        Strength = strength;
        // Strength 4 at a share of 0.5 sets 2. Without a material nothing is set, but the ticker
        // still gets the callback.
        _distortionDisposable.Run(seconds, share => _distortionImage.Material?.SetFloat("_TwirlStrength", share * strength), finishCallback);
    }

    public void DistortionStop(float strength) => DistortionPlay(0, strength, null);

    public void DistortionInit() => DistortionStop(0);

    /// <summary>
    /// An unknown name gives null, which the callers treat as not playing or as nothing to do.
    /// </summary>
    AdvParticleSystem? Twinkle(string name) =>
        name switch { "TwinkleColor" => _twinkle01, "TwinkleWhite" => _twinkle02, "TwinkleStone" => _twinkle03, _ => null };

    void ShaderFade(bool isOut, float seconds, Action? finishCallback)
    {
        IsShaderFadedOut = isOut;
        // Begins at the far end whatever the present alpha is: at a share of 0.25, fading out sets
        // 0.75 and fading in 0.25.
        _fadeDisposable.Run(seconds, share => _distortionImage.Material?.SetFloat("_Alpha", isOut ? 1 - share : share), finishCallback);
    }
}

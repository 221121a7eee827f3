/*
 * Drives what a story's phone shows. SwitchMonitor picks one of three screens, CreateTvBg puts a
 * backdrop behind the caller, and LoadLive2D or SetLive2D chooses the character, whom Live2DView
 * or SetActive then brings up. The last choices stay in properties such as ViewMode, AnimName and
 * TvBg, from which the phone's state can be read back. OnLateUpdate shades the screen for as long
 * as the character has a Speaker.
 */
using System.Numerics;
using Pelso.Engine.Animation;
using Pelso.ServerData;

namespace Pelso.Scene.Adv;

/// <summary>A phone that a story holds up: with a call, the caller's picture or a chat on its screen.</summary>
public sealed partial class AdvMobilePhone : AdvGroupItem
{
    /// <summary>What lies behind the caller.</summary>
    public sealed record Backdrop(AdvTextureData Texture, int ChaosWorldId);

    /// <summary>A phone's character is registered beside the one on the stage, with this ending.</summary>
    public const string CharaEnding = "_S";

    const int Call = 1, Video = 2, Chat = 3;

    [Field] Transform _ctrlRot = null!, _liev2DParent = null!;
    [Field] Animator _callAnim = null!, _callTvAnim = null!, _shade = null!;
    [Field] SceneObject _tvObj = null!, _linkBg = null!, _snsLink = null!;
    [Field] SceneObject _talkSpeakerOn = null!, _talkSpeakerOff = null!, _videoSpeakerOn = null!, _videoSpeakerOff = null!;
    [Field] OskorImage _callIcon = null!;
    [Field] Text _callCharaName = null!;

    AdvBg? _advBg;
    AdvChaosWorldBg? _advChaosBg;
    AdvAnimBg? _animBg;
    bool _isInShade;

    /// <summary>
    /// The tickers take the phone as their owner, and a field initializer could not refer to it.
    /// </summary>
    public AdvMobilePhone() => (_characterFeed, _glide) = (new(this), new(this));

    /// <summary>1 the call, 2 the picture, 3 the chat.</summary>
    public int ViewMode { get; private set; } = Call;
    public string AnimName { get; private set; } = "End_Off";
    public string TvAnimName { get; private set; } = "On";
    public Backdrop? TvBg { get; private set; }
    public AdvLive2dChr? AdvLive2DChr { get; private set; }
    /// <summary>
    /// One mark answers for all four, since ShowSpeaker sets them together.
    /// </summary>
    public bool IsSpeakerOn => _talkSpeakerOn.ActiveSelf;

    public override void Init()
    {
        base.Init();
        SpeakerOn();
    }

    /// <summary>A phone that is put away gives its character's camera to others.</summary>
    public override void SetActive(bool enable)
    {
        base.SetActive(enable);
        // Hiding the phone keeps the character assigned, so that showing it again brings the same
        // one back.
        if (enable) Live2DView();
        else AdvLive2DChr?.Live2dHide(true);
    }

    /// <summary>How far beside the middle it is held.</summary>
    public float GetPosX() => _ctrlRot.LocalPosition.X;

    public void SetPos(float x) => _ctrlRot.LocalPosition = new(x, 0, 0);

    public float GetAngle() => _ctrlRot.Angle;

    public void SetAngle(float z) => _ctrlRot.Angle = z;

    public void SetGroapAlpha(float alpha) => advFade!.SetAlpha(alpha);

    public void SetCallName(string name) => _callCharaName.Value = name;

    public void LoadCallIcon(Sprite? icon) => (_callIcon.Sprite, _callIcon.Enabled) = (icon, icon != null);

    public void SpeakerOn() => ShowSpeaker(true);

    public void SpeakerOff() => ShowSpeaker(false);

    /// <param name="animName">of the call; blank keeps its last</param>
    public void SwitchMonitor(int viewMode, string animName)
    {
        // Other numbers change nothing. The name counts only for the call: SwitchMonitor(3, "A")
        // keeps the earlier AnimName, and a later switch to the call with a blank name plays that
        // one again.
        if (viewMode is < Call or > Chat) return;
        (ViewMode, AnimName) = (viewMode, viewMode == Call ? animName.Or(AnimName) : AnimName);
        _callAnim.Object.SetActive(viewMode == Call);
        _tvObj.SetActive(viewMode == Video);
        _snsLink.SetActive(viewMode == Chat);
        _callAnim.Play(AnimName);
    }

    public void CallTvAnimPlay(string animName) => _callTvAnim.Play(TvAnimName = animName);

    public void CreateTvBg(Backdrop? backdrop)
    {
        // The old backdrop goes first and its fields are emptied, so that at most one of the three
        // is set and the mask and material calls cannot reach a destroyed one. No backdrop, or a
        // type not listed below, leaves the screen without one.
        foreach (var old in (AdvItemBase?[])[_advBg, _advChaosBg, _animBg]) old?.Object.Destroy();
        (TvBg, _advBg, _advChaosBg, _animBg) = (backdrop, null, null, null);
        switch (backdrop?.Texture)
        {
            case { type: "Bg" } picture:
                _advBg = AdvUtil.CreateObject<AdvBg>(AdvSetting.Part("Adv_SmartPhoneBg"), _linkBg);
                _advBg.SetImage(AdvUtil.LoadResource<Sprite>(picture.fileName));
                _advBg.SaveMaterial();
                break;
            case { type: "ChaosBg" or "ChaosBgBlack" } picture:
                _advChaosBg = AdvUtil.CreateObject<AdvChaosWorldBg>(AdvSetting.Part("Adv_SmartPhone_ChaosWorldBg"), _linkBg);
                _advChaosBg.SetChaosWorldTexture(backdrop.ChaosWorldId, picture.fileName);
                BgMaskOn();
                break;
            // Here fileName names the object to create, while the kinds above create a fixed part
            // and give it fileName as its picture.
            case { type: "AnimBg" } motion:
                _animBg = AdvUtil.CreateObject<AdvAnimBg>(motion.fileName, _linkBg);
                break;
        }
    }

    public void BgMaskOn() => _advChaosBg?.SetSmartPhoneMask(true);

    public void BgMaskOff() => _advChaosBg?.SetSmartPhoneMask(false);

    public void RemoveBGMaterial() => _advBg?.RemoveMaterial();

    public void SetBGMaterial() => _advBg?.SetMaterial();

    /// <summary>Becomes the one on the screen, hidden.</summary>
    public void LoadLive2D(AdvCharaData chara)
    {
        // The ending is added only once: "Hero" becomes "Hero_S", and "Hero_S" stays as it is.
        var label = chara.label.EndsWith(CharaEnding, StringComparison.Ordinal) ? chara.label : chara.label + CharaEnding;
        // An item already registered under the label is used again; a new one is made only if
        // there is none or it is not an AdvLive2dChr.
        SetLive2D(AdvView.Instance.GetItemBase(label) as AdvLive2dChr ?? AdvLive2dChr.Create(chara, _liev2DParent.Object, label));
    }

    /// <summary>One at a time is on the screen.</summary>
    public void SetLive2D(AdvLive2dChr? chara)
    {
        // Must come before the assignment, or the former character would stay on the screen with
        // nothing here left to hide it.
        Live2DHide();
        AdvLive2DChr = chara;
    }

    public void Live2DView() => AdvLive2DChr?.Appear();

    public void Live2DHide()
    {
        AdvLive2DChr?.Live2dHide(true);
        AdvLive2DChr?.SetActive(false);
    }

    public void Live2DSetAnim(int motionId, int faceId) => AdvLive2DChr?.SetAnim(motionId, faceId);

    public void Live2DBeginAnimEnd() => AdvLive2DChr?.PlayBeginAnimEnd();

    public Vector2 GetLive2DPos() => _liev2DParent.LocalPosition.AsVector2();

    public void SetLive2DPos(Vector2 position) => _liev2DParent.LocalPosition = new(position, 0);

    /// <summary>Whoever is on the phone steps back as well while somebody on the stage speaks.</summary>
    protected override void OnLateUpdate()
    {
        var isInShade = AdvLive2DChr?.Speaker != null;
        // Plays only on a change; otherwise the animation would be started again in every frame.
        if (isInShade == _isInShade) return;
        _isInShade = isInShade;
        _shade.Play(isInShade ? "On" : "Off");
    }

    /// <summary>
    /// Sets the marks of the call and of the picture together, so that both agree whichever screen
    /// is shown.
    /// </summary>
    void ShowSpeaker(bool isOn)
    {
        foreach (var mark in (SceneObject[])[_talkSpeakerOn, _videoSpeakerOn]) mark.SetActive(isOn);
        foreach (var mark in (SceneObject[])[_talkSpeakerOff, _videoSpeakerOff]) mark.SetActive(!isOn);
    }
}

using System.Numerics;
using Pelso.Engine.Animation;
using Pelso.ServerData;

namespace Pelso.Scene.Adv;

/// <summary>A phone that a story holds up: with a call, the caller's picture or a chat on its screen.</summary>
public sealed partial class AdvMobilePhone : AdvGroupItem
{
    /// <param name="ViewMode">1 the call, 2 the picture, 3 the chat</param>
    public readonly record struct Display(int ViewMode, string AnimName);

    /// <summary>What lies behind the caller.</summary>
    public sealed record Backdrop(AdvTextureData Texture, int ChaosWorldId);

    /// <summary>A phone's character is registered beside the one on the stage, with this ending.</summary>
    public const string CharaEnding = "_S";

    const int Call = 1, Video = 2, Chat = 3;

    [Field] Transform _ctrlRot = null!, _liev2DParent = null!;
    [Field] Animator _callAnim = null!, _callTvAnim = null!;
    [Field] SceneObject _tvObj = null!, _linkBg = null!, _snsLink = null!;
    [Field] SceneObject _talkSpeakerOn = null!, _talkSpeakerOff = null!, _videoSpeakerOn = null!, _videoSpeakerOff = null!;
    [Field] OskorImage _callIcon = null!;
    [Field] Text _callCharaName = null!;

    AdvItemBase? _background;

    public Display Monitor { get; private set; } = new(Call, "End_Off");
    public string TvAnimName { get; private set; } = "On";
    public Backdrop? TvBg { get; private set; }
    public AdvLive2dChr? AdvLive2DChr { get; private set; }

    /// <summary>How far beside the middle it is held, and at which angle.</summary>
    public (float X, float Angle) Hold
    {
        get => (_ctrlRot.LocalPosition.X, _ctrlRot.Angle);
        set => (_ctrlRot.LocalPosition, _ctrlRot.Angle) = (new(value.X, 0, 0), value.Angle);
    }

    public Vector2 Live2DPos
    {
        get => _liev2DParent.LocalPosition.AsVector2();
        set => _liev2DParent.LocalPosition = new(value, 0);
    }

    public bool IsSpeakerOn
    {
        get => _talkSpeakerOn.ActiveSelf;
        set
        {
            foreach (var mark in (SceneObject[])[_talkSpeakerOn, _videoSpeakerOn]) mark.SetActive(value);
            foreach (var mark in (SceneObject[])[_talkSpeakerOff, _videoSpeakerOff]) mark.SetActive(!value);
        }
    }

    public void Init(string targetName, string callName, Sprite? callIcon)
    {
        (_snsTargetName.Value, _callCharaName.Value) = (targetName, callName);
        (_callIcon.Sprite, _callIcon.Enabled) = (callIcon, callIcon != null);
        IsSpeakerOn = true;
    }

    /// <summary>A phone that is put away gives its character's camera to others.</summary>
    public override void SetActive(bool enable)
    {
        base.SetActive(enable);
        if (enable) AdvLive2DChr?.Appear();
        else AdvLive2DChr?.Live2dHide(true);
    }

    public void SwitchMonitor(Display screen)
    {
        if (screen.ViewMode is < Call or > Chat) return;
        Monitor = screen.ViewMode == Call && !screen.AnimName.IsBlank ? screen : Monitor with { ViewMode = screen.ViewMode };
        _callAnim.Object.SetActive(screen.ViewMode == Call);
        _tvObj.SetActive(screen.ViewMode == Video);
        _snsLink.SetActive(screen.ViewMode == Chat);
        _callAnim.Play(Monitor.AnimName);
    }

    public void CallTvAnimPlay(string animName) => _callTvAnim.Play(TvAnimName = animName);

    public void CreateTvBg(Backdrop? backdrop)
    {
        TvBg = backdrop;
        _background?.Object.Destroy();
        _background = null;
        switch (backdrop?.Texture)
        {
            case { type: "Bg" } picture:
                Create<AdvBg>(AdvPaths.Part("Adv_SmartPhoneBg")).SetImage(AdvUtil.LoadResource<Sprite>(picture.fileName));
                break;
            case { type: "ChaosBg" or "ChaosBgBlack" } picture:
                var world = Create<AdvChaosWorldBg>(AdvPaths.Part("Adv_SmartPhone_ChaosWorldBg"));
                world.SetChaosWorldTexture(backdrop.ChaosWorldId, picture.fileName);
                world.SetSmartPhoneMask(true);
                break;
            case { type: "AnimBg" } motion:
                Create<AdvAnimBg>(motion.fileName);
                break;
        }

        T Create<T>(string template) where T : AdvItemBase => (T)(_background = AdvUtil.CreateObject<T>(template, _linkBg));
    }

    public AdvLive2dChr LoadLive2D(AdvCharaData chara)
    {
        var label = chara.label.EndsWith(CharaEnding, StringComparison.Ordinal) ? chara.label : chara.label + CharaEnding;
        return AdvView.Instance.GetItemBase(label) as AdvLive2dChr ?? AdvLive2dChr.Create(chara, _liev2DParent.Object, label);
    }

    /// <summary>One at a time is on the screen.</summary>
    public void SetLive2D(AdvLive2dChr? chara, bool isShown)
    {
        AdvLive2DChr?.Live2dHide(true);
        AdvLive2DChr?.SetActive(false);
        AdvLive2DChr = chara;
        if (isShown) chara?.Appear();
    }
}

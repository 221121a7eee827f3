using System.Numerics;
using Pelso.Live2D;
using Pelso.ServerData;

namespace Pelso.Scene.Adv;

/// <summary>A character of a story who has a model. Its own object stays active; only the picture of the model comes and goes.</summary>
public sealed partial class AdvLive2dChr : AdvItemBase, IAdvCharacter
{
    public readonly record struct EyeState(bool IsAutoEyeBlink, float Left, float Right);

    /// <summary>All that a step back needs to bring the character back as it was.</summary>
    public readonly record struct Bearing(bool IsView, int MotionAnimId, int FaceAnimId, EyeState Eyes, bool Breathes);

    const float CharaFadeTime = .8f, DelayTime = 2;
    const int CloseUp = 2;

    /// <summary>How large those are who have stepped back, and who speaks before a crowd; and how much of that they change in a second.</summary>
    const float Behind = .9f, Ahead = 1.07f, Pace = .4f;

    /// <summary>The same for whoever shouts.</summary>
    const float Loud = 1.36f, LoudPace = 2.4f;

    /// <summary>From the middle of the picture to the hair, which stays below the screen's edge while the rest comes nearer.</summary>
    const float Height = 330;

    [Field] Live2dController Live2DController = null!;
    [Field] OskorRawImage _live2dObj = null!;
    [Field] SceneObject _linkEmo = null!;

    readonly AdvTicker _fadeProcedure;
    Action? _fadeFinish;
    Vector3? _baseLocalPos;
    float _nearness = 1;

    public AdvLive2dChr() =>
        (_fadeProcedure, _animeProcedure, _eyeBlink, _lookAtProcess, _swap, Purification) = (new(this), new(this), new(this), new(this), new(this), new(this));

    public override bool ActiveSelf => _live2dObj.Object.ActiveSelf;
    public override bool ActiveInHierarchy => _live2dObj.Object.IsActive;
    public bool IsView => Live2DController.IsView;

    /// <summary>Whom it listens to, until that one leaves. Who listens steps back into the shade, and turns to who speaks.</summary>
    public AdvLive2dChr? Speaker { get => field is { IsDestroyed: false, ActiveSelf: true } ? field : null; set; }

    /// <summary>Speaks before a crowd, and has stepped out of it.</summary>
    public bool IsAhead { get; set; }
    public bool IsSpeaking { get; set; }

    public int ScaleSettingId { get; private set; } = 1;
    public AdvPurification Purification { get; }

    public EyeState Eyes
    {
        get => new(IsAutoEyeBlink, EyeBlinkTargetValueL, EyeBlinkTargetValueR);
        set
        {
            SetEyeBlink(value.IsAutoEyeBlink);
            SetEyeOpenValue(value.Left, value.Right);
        }
    }

    public Bearing Present
    {
        get => new(IsView, MotionAnimId, FaceAnimId, Eyes, GetHarmonic());
        set
        {
            FadeStop();
            ResetMaterial();
            SetAlpha(1);
            if (value.IsView) Live2dView();
            else Live2dHide(true);
            SetActive(value.IsView);
            SetAnim(value.MotionAnimId, value.FaceAnimId);
            PlayBeginAnimEnd();
            Eyes = value.Eyes;
            SetHarmonic(value.Breathes);
        }
    }

    /// <summary>Hidden and idle, and registered under the label.</summary>
    public static AdvLive2dChr Create(AdvCharaData storyCharaData, SceneObject parent, string label)
    {
        var chara = AdvView.Instance.CreateItem<AdvLive2dChr>(AdvSetting.PathLive2DChr, parent, label);
        chara.Live2DController.IsLit = parent == AdvView.Instance.ParentChr;
        chara.Live2DController.IsTalking = true;
        chara.Init(storyCharaData);
        // The same model may be on a phone or in a panel already, where it goes on with what it does.
        if (!chara.IsView) chara.PlayIdleAnim();
        chara.Live2dHide(false);
        chara.SetActive(false);
        return chara;
    }

    public void Init(AdvCharaData storyCharaData)
    {
        Object.Name = storyCharaData.label;
        Object.SetActive(true);
        Live2DController.Init(AdvUtil.ExtensionReplace(storyCharaData.fileName));
    }

    public void Live2dView()
    {
        Live2DController.Live2DView();
        _live2dObj.Enabled = IsView;
    }

    public void Live2dHide(bool baseLive2DDisable)
    {
        Live2DController.Live2DHide(baseLive2DDisable);
        _live2dObj.Enabled = false;
    }

    public void Appear()
    {
        Live2dView();
        SetActive(true);
    }

    public void Vanish()
    {
        Live2dHide(true);
        PlayIdleAnim();
        SetActive(false);
    }

    public override void SetActive(bool enable)
    {
        _live2dObj.Object.SetActive(enable);
        _linkEmo.SetActive(enable);
    }

    public void SetPartsOn(string partsName) => Live2DController.SetPartsValue(partsName, 1, 0);

    public void SetPartsOff(string partsName) => Live2DController.SetPartsValue(partsName, 0, 0);

    public void ResetPartsAll() => Live2DController.ResetPartsAll();

    public (float Vanish, float Finish) DissolveTimes(float seconds) => (seconds / 2 + CharaFadeTime, seconds + DelayTime);

    public void SetAlpha(float alpha)
    {
        Live2DController.Alpha = alpha;
        Live2DController.Live2DCollarUpdate();
    }

    public override void FadeIn(float fadeTime, Action? finishCallback = null)
    {
        _fadeFinish = (() => SetAlpha(1)) + finishCallback;
        _fadeProcedure.Run(fadeTime, SetAlpha, FadeStop);
    }

    public override void FadeOut(float fadeTime, Action? finishCallback = null)
    {
        _fadeFinish = finishCallback;
        _fadeProcedure.Run(fadeTime, share => SetAlpha(1 - share), FadeStop);
    }

    /// <summary>What was to follow the fade happens now.</summary>
    public override void FadeStop()
    {
        var finish = _fadeFinish;
        _fadeFinish = null;
        _fadeProcedure.Stop();
        finish?.Invoke();
    }

    /// <summary>The second setting is a close-up. All go by where the character stood at the first.</summary>
    public void Live2dScale(int id)
    {
        ScaleSettingId = id;
        SetPosition((_baseLocalPos ??= Transform.LocalPosition) + new Vector3(0, id == CloseUp ? -200 : 0, 0));
        SetScale(id == CloseUp ? new(1.5f, 1.5f, 1) : Vector3.One);
    }

    public override void AdvEndProcess()
    {
        EmotionOff();
        foreach (var ticker in (AdvTicker[])[_fadeProcedure, _animeProcedure, _eyeBlink, _lookAtProcess, _swap]) ticker.Stop();
        Purification.Release();
        (_fadeFinish, _animWait, _chaosFinish, _lipSync.Func, _isWinking) = (null, null, null, null, false);
        Live2dHide(true);
        SetActive(false);
    }

    protected override void OnDestroyed() => Purification.Release();

    protected override void OnLateUpdate()
    {
        if (!Live2DController.HasModel) return;
        Live2DController.IsInShade = Speaker != null;
        var isLoud = IsSpeaking && AdvView.Instance.TextBox.CurrentWindowType == (int)WindowTextType.Shout;
        var aim = isLoud ? Loud : Speaker != null ? Behind : IsAhead ? Ahead : 1;
        var step = (isLoud || _nearness > Ahead ? LoudPace : Pace) * Clock.Delta;
        _nearness += Math.Clamp(aim - _nearness, -step, step);
        _live2dObj.Transform.LocalScale = new(_nearness);
        _live2dObj.Transform.LocalPosition = new(0, Math.Min(1 - _nearness, 0) * Height, 0);
        Heed();
        MoveMouth();
        if (_emotionName != "") Live2DController.HideSigns();
        WatchMotions();
    }
}

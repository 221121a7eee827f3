using System.Numerics;
using Pelso.Engine.Animation;
using Pelso.Live2D;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>A hero up close, with voice and balloon. Every reaction is played here.</summary>
public sealed class RoomHeroView : Component
{
    const double RemarkSeconds = 1.5;
    /// <summary>So much lower in the picture than elsewhere: hair that is thrown back would end at its edge.</summary>
    const float Lowered = 50;

    [Field] Live2dChr _live2d = null!;
    [Field] Animator _balloonAnim = null!;
    [Field] Text _balloonText = null!, _charaName = null!;
    [Field] int _instanceId;
    /// <summary>By so much the balloon goes up while something lies below it.</summary>
    [Field] float _lift;

    bool _hasModel;
    Reaction? _shown;

    /// <summary>The hero's model has been loaded. Whoever stood here before is not heard any more.</summary>
    public void Show(CharaModel hero)
    {
        SoundManager.Stop(SoundManager.PlayType.Voice);
        var path = hero.CostumeLive2DModel.GetLive2DLoadPath();
        if (_hasModel) _live2d.ChangeModel(path, _instanceId);
        else _live2d.Init(path, _instanceId);
        (_hasModel, _charaName.Value) = (true, hero.CharaShortName);
        SetShown(true);
    }

    public void SetShown(bool isShown)
    {
        Object.SetActive(isShown);
        _live2d.SetViewImageEnable(isShown);
        if (!isShown) _live2d.Live2dHide();
        else
        {
            _live2d.Live2dView();
            _live2d.SetPosition(-Lowered);
            _live2d.PlayIdleAnim();
        }
    }

    public void Remove()
    {
        _live2d.StopLipSyncY();
        _live2d.SetViewImageEnable(false);
        _live2d.DestroyLive2DPrefab();
        (_hasModel, _shown) = (false, null);
    }

    /// <summary>The balloon stays until <see cref="Hush"/> or the next reaction. Whoever is being left says nothing more.</summary>
    public void Say(Reaction? reaction, Action? voiceEnded = null)
    {
        if (reaction == null || SceneManager.IsMoving) return;
        (_shown, _balloonText.Value) = (reaction, StringManager.GetString(reaction.Text));
        SoundManager.Stop(SoundManager.PlayType.Voice);
        SoundManager.Play(SoundManager.PlayType.Voice, reaction.CueSheet, reaction.CueName);
        _live2d.SetAnim(reaction.Motion, reaction.Face);
        _live2d.PlayBeginAnim();
        _live2d.StartLipSyncY(voiceEnded);
        _balloonAnim.Play("In");
    }

    /// <summary>A reaction that ends by itself.</summary>
    public async Task Remark(Reaction? reaction)
    {
        Say(reaction);
        await Frames.Delay(RemarkSeconds, Object.Token);
        if (ReferenceEquals(_shown, reaction)) Hush();
    }

    public void LiftBalloon(bool isLifted) => _balloonAnim.Object.Rect.AnchoredPosition += new Vector2(0, isLifted ? _lift : -_lift);

    public void Rest() => _live2d.Rest();

    public void Hush()
    {
        if (_shown == null) return;
        _shown = null;
        Rest();
        _balloonAnim.Play("Out");
    }
}

using Pelso.Engine.Animation;
using Pelso.Live2D;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>The hero in the room, with voice and balloon.</summary>
public sealed class RoomHeroView : Component
{
    const double RemarkSeconds = 1.5;

    [Field] Live2dChr _live2d = null!;
    [Field] Animator _balloonAnim = null!;
    [Field] Text _balloonText = null!, _speaker = null!;

    string? _loadedPath;
    Reaction? _shown;

    public async Task Show(CharaModel hero)
    {
        var (before, path) = (_loadedPath, hero.CostumeLive2DModel.GetLive2DLoadPath());
        if (path == before) return;
        await Live2dController.LoadModel(path, Object.Token);
        (_loadedPath, _speaker.Value) = (path, hero.CharaShortName);
        if (before == null) _live2d.Init(path);
        else _live2d.ChangeModel(path);
        _live2d.PlayIdleAnim();
        _live2d.Live2dView();
        _live2d.SetViewImageEnable(true);
        if (before != null) Live2dController.Release(before);
    }

    /// <summary>The balloon stays until <see cref="Hush"/> or the next reaction.</summary>
    public void Say(Reaction? reaction, bool restsAfterVoice = false)
    {
        if (reaction == null) return;
        (_shown, _balloonText.Value) = (reaction, StringManager.GetString(reaction.Text));
        SoundManager.Stop(SoundManager.PlayType.Voice);
        SoundManager.Play(SoundManager.PlayType.Voice, reaction.CueSheet, reaction.CueName);
        _live2d.SetAnim(reaction.Motion, reaction.Face);
        _live2d.PlayBeginAnim();
        _live2d.StartLipSyncY(restsAfterVoice ? _live2d.PlayEndAnim : null);
        _balloonAnim.Play("In");
    }

    public async Task Remark(Reaction? reaction)
    {
        Say(reaction);
        await Frames.Delay(RemarkSeconds, Object.Token);
        if (ReferenceEquals(_shown, reaction)) Hush();
    }

    public void Hush()
    {
        if (_shown == null) return;
        _shown = null;
        _live2d.PlayEndAnim();
        _balloonAnim.Play("Out");
    }
}

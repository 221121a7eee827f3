/*
 * Replays the given cards through the timeline controller and then moves to the scene that fits
 * the caller. SetArgs and SetSpriteModel must come first, then Init, SetUp and at last
 * TimelinePlay.
 */
using Pelso.Scene.Dearness.DearnessVipRoom;
using Pelso.Scene.Gasha.GashaIngame;
using Pelso.Scene.Home.HomeTop;

namespace Pelso.Scene.Gasha.GashaReplay;

public sealed class GashaReplayView : ViewBase
{
    [Field] OskorButton _skipButton = null!;
    [Field] GashaTimelineController _timelineController = null!;

    GashaReplayScene.SceneArgs _args = null!;
    GashaIngameCardSpriteModel _model = null!;

    public void SetArgs(GashaReplayScene.SceneArgs args) => _args = args;
    public void SetSpriteModel(GashaIngameCardSpriteModel model) => _timelineController.SetCardSpriteModel(_model = model);

    public void Init()
    {
        _skipButton.Clicked += GashaEffectSkipButtonAct;
        _timelineController.Init(_args.TargetCardModelList);
    }

    public Task SetUp(CancellationToken token)
    {
        GashaCommon.PlayEffectBGM();
        // The sprites are loaded ahead because the controller fetches each one without waiting
        // when its card is revealed.
        return _model.CardSpriteLoad(_args.TargetCardModelList, token);
    }

    /// <summary>The screen has no other way out, so it moves on also after a failure.</summary>
    public async Task TimelinePlay()
    {
        var token = Object.Token;
        Action leave = _args.AfterPlaybackScene == SceneType.DearnessVipRoop ? MovieScene : HomeScene;
        try { await _timelineController.ReplayTimeLine(token); }
        finally
        {
            // Runs after success and failure alike, but a cancelled token means that the view is
            // no longer wanted, so no move is made.
            if (!token.IsCancellationRequested) leave();
        }
    }

    void GashaEffectSkipButtonAct()
    {
        SoundManager.PlaySeTap();
        _timelineController.TimeLineSkip();
        // The skip is not taken back during a replay, so one tap is enough. SSR cards still play
        // in full, and the others still wait for their tap.
        _skipButton.Object.SetActive(false);
    }

    /// <summary>
    /// The pattern matches a boxed long alone; null or a boxed int leads to the plain home screen.
    /// </summary>
    void HomeScene() => HomeTopScene.ToNextScene(_args.Obj is long present ? new() { FromGashaReplay = true, PresentBoxContentNo = present } : new());
    /// <summary>
    /// Takes the first card, so the list must hold at least one.
    /// </summary>
    void MovieScene() => DearnessVipRoomScene.ToNextScene(new() { OpenCardDialogModel = _args.TargetCardModelList[0] });
}

using Pelso.Scene.Dearness.DearnessVipRoom;
using Pelso.Scene.Gasha.GashaIngame;
using Pelso.Scene.Home.HomeTop;

namespace Pelso.Scene.Gasha.GashaReplay;

public sealed class GashaReplayPresenterMain(Roles roles, GashaReplayScene.SceneArgs args) : PresenterBase(roles)
{
    readonly GashaReplayView _view = roles.View<GashaReplayView>();
    readonly GashaIngameCardSpriteModel _model = roles.Model<GashaIngameCardSpriteModel>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        _view.TimelineController.Init(args.TargetCardModelList);
        _view.TimelineController.SetCardSpriteModel(_model);
        Bind(_view.OnClickSkipButton, _view.Skip);
        GashaCommon.PlayEffectBGM();
        return _model.CardSpriteLoad(args.TargetCardModelList, cancellationToken);
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        TimelinePlay().Forget("replay");
        return Task.CompletedTask;
    }

    /// <summary>The screen has no other way out, so it moves on also after a failure.</summary>
    async Task TimelinePlay()
    {
        try { await _view.TimelineController.ReplayTimeLine(Token); }
        finally
        {
            if (!Token.IsCancellationRequested) Return();
        }
    }

    void Return()
    {
        if (args.AfterPlaybackScene == SceneType.DearnessVipRoop) DearnessVipRoomScene.ToNextScene(new() { OpenCardDialogModel = args.TargetCardModelList[0] });
        else HomeTopScene.ToNextScene(args.Obj is long present ? new() { FromGashaReplay = true, PresentBoxContentNo = present } : new());
    }
}

public sealed class GashaReplayView : ViewBase
{
    [Field] OskorButton _skipButton = null!;
    [Field] GashaTimelineController _timelineController = null!;

    public GashaTimelineController TimelineController => _timelineController;
    public Observable<Unit> OnClickSkipButton => _skipButton.OnClickAsObservable();

    public void Skip()
    {
        _timelineController.TimeLineSkip();
        _skipButton.Object.SetActive(false);
    }
}

using Pelso.Engine.Templates;
using Pelso.Live2D;
using Pelso.ServerData;
using static Pelso.Scene.ResearchBattle.ResearchBattleDefine;

namespace Pelso.Scene.ResearchBattle;

/// <summary>The player's part in the staging: the hero's first words, and the tap that lets the attack loose.</summary>
public sealed class ResearchBattleMainView : CancellableView
{
    const double AutoPressSeconds = .5;

    [Field] ScreenTouchView _screenTouchView = null!;
    [Field] ResearchBattleSdCutinView sdCutinView = null!;

    public Action<double, Action>? ActionAutoAction { get; set; }

    public void ScreenTouchActiveWithoutNext(bool isActive) => _screenTouchView.ScreenTouchActive(isActive);
    public void SetQuarvelEffectSkipActive(Action action) => _screenTouchView.ActionTouchScreen = action;

    public async Task TaskLoadLive2D(DResearchBattleStart start)
    {
        await Live2dController.LoadModel((int)start.CharaId, start.Live2DVariatioId, start.SuitId, Token);
        sdCutinView.SetLive2D(start);
    }

    /// <summary>Done when the fight may go on.</summary>
    public Task ActionProgress(ProgressStatus status, CancellationToken skip) => status switch
    {
        ProgressStatus.StartCutin => sdCutinView.TaskPlayCutin(skip),
        ProgressStatus.WaitNext => TaskPlayNext(skip),
        _ => Task.CompletedTask,
    };

    async Task TaskPlayNext(CancellationToken skip)
    {
        var isWaiting = true;
        _screenTouchView.ActionTouchScreen = Release;
        _screenTouchView.ScreenTouchActiveWithNext(true);
        ActionAutoAction?.Invoke(AutoPressSeconds, Release);
        await Frames.While(() => isWaiting, skip);
        _screenTouchView.ScreenTouchActiveWithNext(false);

        void Release()
        {
            if (isWaiting) SoundManager.PlaySeTap();
            isWaiting = false;
        }
    }
}

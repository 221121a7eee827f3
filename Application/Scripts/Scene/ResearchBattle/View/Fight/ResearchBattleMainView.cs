/*
 * Answers the two pauses of the fight that need the player's side: the opening cut-in and the wait
 * for a tap. Each runs on its own and ends by calling ActionSpineWaitRelease, which lets the
 * staging go on. The start data must be set before the Live2D model is loaded, since both the
 * loading and the cut-in read it.
 */
using Pelso.Engine.Rigs;
using Pelso.Live2D;
using Pelso.ServerData;
using static Pelso.Scene.ResearchBattle.ResearchBattleDefine;

namespace Pelso.Scene.ResearchBattle;

/// <summary>The player's part in the staging: the hero's first words, and the tap that lets the attack loose.</summary>
public sealed class ResearchBattleMainView : CancellableView
{
    const double AutoPressSeconds = .5;

    [Field] ScreenTouchView _screenTouchView = null!;
    [Field] ResearchBattleMainViewBase[] battleViewBases = null!;
    DResearchBattleStart _dResearchBattleStart = null!;

    public Action ActionSpineWaitRelease { get; set; } = null!;
    public Action<double, Action>? ActionAutoAction { get; set; }

    ResearchBattleSdCutinView SdCutinView => GetView<ResearchBattleSdCutinView>();

    /// <summary>
    /// Takes the first view of that type in the array, and throws if there is none.
    /// </summary>
    public TView GetView<TView>() where TView : ResearchBattleMainViewBase => battleViewBases.OfType<TView>().First();

    public void ScreenTouchOff() => _screenTouchView.ScreenTouchActiveWithNext(false);
    public void ScreenTouchActiveWithoutNext(bool isActive) => _screenTouchView.ScreenTouchActive(isActive);
    public void SetQuarvelEffectSkipActive(Action action) => _screenTouchView.ActionTouchScreen = action;
    public void SetDResearchBattleStart(DResearchBattleStart start) => SdCutinView.SetDResearchBattleStart(_dResearchBattleStart = start);

    public void SetColour(SKColor colour) => SdCutinView.Color = colour;
    public void SetEnemy(Rig rig) => SdCutinView.SetEnemy(rig);

    public async Task TaskLoadLive2D()
    {
        var start = _dResearchBattleStart;
        await Live2dController.LoadModel((int)start.CharaId, start.Live2DVariatioId, start.SuitId, Object.Token);
        // Comes after the loading, because the cut-in sets its figure up from the same three ids.
        SdCutinView.SetLive2D();
    }

    /// <summary>
    /// Any other status is left without an answer here.
    /// </summary>
    public void ActionProgress(ProgressStatus status)
    {
        if (status == ProgressStatus.StartCutin) TaskPlayStartCutin().Forget("cut-in");
        else if (status == ProgressStatus.WaitNext) TaskPlayNext().Forget("tap before the attack");
    }

    /// <summary>The fight goes on also after a cut-in that fails.</summary>
    async Task TaskPlayStartCutin()
    {
        try { await SdCutinView.TaskPlayCutin(Token); }
        finally { ActionSpineWaitRelease(); }
    }

    async Task TaskPlayNext()
    {
        var isWaiting = true;
        // Takes the place of an action set by SetQuarvelEffectSkipActive. It is set before touches
        // are switched on, so that the first tap already counts.
        _screenTouchView.ActionTouchScreen = Release;
        _screenTouchView.ScreenTouchActiveWithNext(true);
        // Without an automatic action, only a tap ends the wait.
        ActionAutoAction?.Invoke(AutoPressSeconds, Release);
        await Frames.While(() => isWaiting, Token);
        ActionSpineWaitRelease();
        ScreenTouchOff();

        void Release()
        {
            // Tap and automatic press share this method, and only the first sounds: after a tap at
            // .2 seconds, the press at .5 finds isWaiting false and stays silent.
            if (isWaiting) SoundManager.PlaySeTap();
            isWaiting = false;
        }
    }
}
